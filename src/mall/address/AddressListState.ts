import { pushNamedRoute } from '#/navigator/stack.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type MallAddress, mallAddressService } from '#/services/mall/MallAddressService.ts'
import { askServer } from '#/ui/askServer.ts'

/** The user's addresses, which load all at once. */
export class AddressListState {
  readonly addresses = new PagedListController(
    async () => ({ items: await mallAddressService.fetchAddressList() }),
    { keyOf: ({ id }) => id },
  )

  start() {
    void this.addresses.refresh()
  }

  /** Opens the form for an address, or for a new one. */
  async edit(form: '/createAddress' | '/mallAddressEditPage', address: Partial<MallAddress> = {}) {
    await this.reloadAfter(await pushNamedRoute(form, address))
  }

  async makeDefault(address: MallAddress) {
    const change = { ...address, defaultStatus: true }
    await this.reloadAfter(await askServer(() => mallAddressService.updateAddress(change)))
  }

  async remove({ id }: MallAddress) {
    await this.reloadAfter(await askServer(() => mallAddressService.deleteAddress(id)))
  }

  private async reloadAfter(isChanged: unknown) {
    const load = () => this.addresses.refresh()
    if (!isChanged) await load()
    // Behind the loading layer: no address can be chosen as it was.
    else if (!(await askServer(load))) await this.addresses.restart()
  }
}

import { listStatus, networkFailure, type PagedListController } from '#/net/PagedListController.ts'

/** Shows the loading view and loads anew; a load that ends without a result counts as failed. */
export async function retryLoad(controller: PagedListController, load: (() => Promise<unknown>) | undefined) {
  controller.flag = listStatus.loading
  try {
    await load?.()
  } catch (error) {
    console.error(error)
  }
  if (controller.flag === listStatus.loading) controller.setListStatus(networkFailure)
}

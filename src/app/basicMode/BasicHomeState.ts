/*
 * Loads the categories through a paged controller, although they arrive in a single reply.
 */
import { PagedListController } from '#/net/PagedListController.ts'
import { channelListApi, type NineCategory } from '#/services/platforms/ChannelListApi.ts'

export class BasicHomeState {
  readonly categories = new PagedListController<NineCategory>()

  start() {
    void this.loadCategories()
  }

  loadCategories = () =>
    this.categories.load(true, async () => {
      const items = await channelListApi.fetchNineCate()
      // A missing reply is passed on as it is. Otherwise total equals the number received: 8
      // categories give a total of 8.
      return items && { items, total: items.length }
    })
}

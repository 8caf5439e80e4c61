/*
 * Holds the chosen tab and the paged comments of one spuId. Choosing a tab stores its index first
 * and then restarts the list, whose loader looks up the type from that index.
 */
import { makeAutoObservable } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import {
  type CommentType,
  commentTypes,
  type ProductComment,
  productCommentService,
} from '#/services/mall/ProductCommentService.ts'

export const commentTabs: { name: string; type: CommentType }[] = [
  { name: '全部', type: commentTypes.all },
  { name: '好评', type: commentTypes.good },
  { name: '中评', type: commentTypes.middling },
  { name: '差评', type: commentTypes.poor },
]

export class MallCommentListPageState {
  selectedTab = 0
  readonly comments: PagedListController<ProductComment>

  constructor(spuId: number) {
    // selectedTab is read at each page request and not once here, so one controller serves all
    // tabs.
    this.comments = new PagedListController((page) =>
      productCommentService.fetchProductCommentPage(spuId, page, commentTabs[this.selectedTab]?.type),
    )
    makeAutoObservable(this)
  }

  start() {
    void this.comments.refresh()
  }

  selectCommentTab(index: number) {
    if (index === this.selectedTab) return
    this.selectedTab = index
    void this.comments.restart()
  }
}

/*
 * Collects scores, text and pictures for one article and turns them into a single request. Both
 * scores start at 5, so they cannot tell whether the buyer has entered something; isFilledIn looks
 * at text and pictures instead.
 */
import { makeAutoObservable } from 'mobx'
import { AddedPictures } from '#/actions/upload/AddedPictures.ts'
import type { OrderItem } from '#/services/mall/MallOrder.ts'
import { productCommentService } from '#/services/mall/ProductCommentService.ts'

/** What the buyer says of one article of an order. */
export class OrderItemCommentForm {
  readonly item: OrderItem
  qualityScore = 5
  serviceScore = 5
  text = ''
  isAnonymous = false
  readonly pictures: AddedPictures

  constructor(item: OrderItem, closed: AbortSignal) {
    this.item = item
    this.pictures = new AddedPictures(closed)
    makeAutoObservable(this, { item: false })
  }

  get content(): string {
    return this.text.trim()
  }

  /**
   * Text made only of spaces does not count, but one added picture is enough.
   */
  get isFilledIn(): boolean {
    return this.content !== '' || this.pictures.all.length > 0
  }

  send() {
    return productCommentService.createOrderItemComment({
      orderItemId: this.item.id,
      descriptionScores: this.qualityScore,
      benefitScores: this.serviceScore,
      content: this.content,
      picUrls: this.pictures.urls,
      anonymous: this.isAnonymous,
    })
  }
}

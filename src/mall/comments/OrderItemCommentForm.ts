import { makeAutoObservable } from 'mobx'
import {
  pickAndUploadPicture,
  pictureUrls,
  type UploadedPicture,
} from '#/actions/upload/pickAndUploadPicture.ts'
import type { OrderItem } from '#/services/mall/MallOrder.ts'
import { productCommentService } from '#/services/mall/ProductCommentService.ts'

/** What the buyer says of one article of an order. */
export class OrderItemCommentForm {
  readonly item: OrderItem
  qualityScore = 5
  serviceScore = 5
  text = ''
  isAnonymous = false
  readonly pictures: UploadedPicture[] = []

  constructor(item: OrderItem) {
    this.item = item
    makeAutoObservable(this, { item: false })
  }

  get content(): string {
    return this.text.trim()
  }

  get isFilledIn(): boolean {
    return this.content !== '' || this.pictures.length > 0
  }

  get isUploading(): boolean {
    return this.pictures.some(({ progress }) => progress !== undefined)
  }

  addPicture(closed: AbortSignal) {
    return pickAndUploadPicture(this.pictures, closed)
  }

  send() {
    return productCommentService.createOrderItemComment({
      orderItemId: this.item.id,
      descriptionScores: this.qualityScore,
      benefitScores: this.serviceScore,
      content: this.content,
      picUrls: pictureUrls(this.pictures),
      anonymous: this.isAnonymous,
    })
  }
}

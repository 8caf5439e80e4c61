import { makeAutoObservable } from 'mobx'
import {
  pickAndUploadPicture,
  pictureUrls,
  type UploadedPicture,
} from '#/actions/upload/pickAndUploadPicture.ts'
import { userTaskApi } from '#/services/account/UserTaskApi.ts'
import { askServer } from '#/ui/askServer.ts'

export const feedbackTypes = ['功能异常', '产品建议', '提现问题', '投诉举报', '知识产权', '其他']

const shortestText = 5

export class FeedbackState {
  type = '其他'
  text = ''
  readonly pictures: UploadedPicture[] = []
  private readonly closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.closed = closed
    makeAutoObservable<this, 'closed'>(this, { closed: false })
  }

  get canSubmit(): boolean {
    const isUploading = this.pictures.some(({ progress }) => progress !== undefined)
    return this.text.trim().length >= shortestText && !isUploading
  }

  addPicture() {
    return pickAndUploadPicture(this.pictures, this.closed)
  }

  /** Answers whether the server has it. After a failure all stays, so that it can be sent again. */
  async submitFeedback(): Promise<boolean> {
    const feedback = { content: this.text.trim(), type: this.type, imageUrls: pictureUrls(this.pictures) }
    const request = () => userTaskApi.createUserFeedback(feedback)
    return (await askServer(request, { text: '提交中...', refusal: '提交失败' })) === true
  }
}

import { makeAutoObservable } from 'mobx'
import { AddedPictures } from '#/actions/upload/AddedPictures.ts'
import { userTaskApi } from '#/services/activities/UserTaskApi.ts'
import { askServer } from '#/ui/askServer.ts'

export const feedbackTypes = ['功能异常', '产品建议', '提现问题', '投诉举报', '知识产权', '其他']

const shortestText = 5

export class FeedbackState {
  type = '其他'
  text = ''
  readonly pictures: AddedPictures

  constructor(closed: AbortSignal) {
    this.pictures = new AddedPictures(closed)
    makeAutoObservable(this)
  }

  get canSubmit(): boolean {
    return this.text.trim().length >= shortestText && !this.pictures.areUploading
  }

  /** Returns whether the server has accepted the feedback. After a failure it is kept, so that it can be sent again. */
  async submitFeedback(): Promise<boolean> {
    const feedback = { content: this.text.trim(), type: this.type, imageUrls: this.pictures.urls }
    const request = () => userTaskApi.createUserFeedback(feedback)
    return (await askServer(request, { text: '提交中...', refusal: '提交失败' })) === true
  }
}

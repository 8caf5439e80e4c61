/*
 * Keeps the progress of the identity check by laying what was typed and uploaded here over what
 * the server holds. The getters derive from both which steps are done. The steps build on one
 * another: the face check needs complete papers and a ticked agreement, and its result arrives by
 * loading the card again. Once the server knows a contract path, texts, photos and the face check
 * are locked.
 */
import { makeAutoObservable } from 'mobx'
import { verifyFace } from '#/bridge/faceCheck.ts'
import { pause } from '#/lib/timers.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { userService } from '#/services/account/UserService.ts'
import type { CardSide } from '#/services/account/userCard.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { contractReading } from '../contract/contractReading.ts'
import { type CardPhoto, chooseCardPhoto } from './chooseCardPhoto.ts'
import { shrinkPicture } from './shrinkPicture.ts'
import { turnPicture } from './turnPicture.ts'

const contractSigned = '合同签署成功，不允许更改'
const wrongPerson = '身份认证失败，请查看信息是否有误'

export type IdentityText = 'name' | 'idNumber' | 'phone'

/** What the server holds of the user's identity, and what the user has changed since the page was opened. */
export class ShopIdentityVerifyState {
  /**
   * Both requests have to succeed, as `Promise.all` fails with the first that does. Only the card
   * is kept here; the phone number in `texts` is read from `appGlobals.currentUser`.
   */
  readonly card = new LoadedValue(async () => {
    const [card] = await Promise.all([userService.fetchUserCard(), userService.loadCurrentUser()])
    return card
  })
  agreementTicked = false
  /**
   * Has just the fields that were set on this page. A missing key lets the server's text through,
   * while an empty string counts as set and hides it, so a user can clear a field.
   */
  private typed: Partial<Record<IdentityText, string>> = {}
  private uploaded: Partial<Record<CardSide, string>> = {}
  /**
   * MobX can't see `#` fields, so a change of this flag draws nothing again.
   */
  #isCheckingFace = false
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
    makeAutoObservable(this)
  }

  start() {
    void this.card.refresh()
    void contractReading.loadSeenStatus()
  }

  get texts(): Record<IdentityText, string> {
    const { cardName = '', cardNo = '' } = this.card.value ?? {}
    const { phone = '', mobile = '' } = appGlobals.currentUser ?? {}
    // The last spread wins: with 'A' from the server and 'B' in `typed.name`, the name is 'B'. An
    // empty `phone` falls back to `mobile`.
    return { name: cardName, idNumber: cardNo, phone: phone || mobile, ...this.typed }
  }

  get photos(): Record<CardSide, string> {
    const { cardFPath = '', cardBPath = '' } = this.card.value ?? {}
    return { portrait: cardFPath, emblem: cardBPath, ...this.uploaded }
  }

  get contractPath(): string {
    return this.card.value?.contractPath ?? ''
  }

  /** Always true once the contract is signed: that needs complete papers, which can't be changed afterwards. */
  get idCardDone(): boolean {
    if (this.contractPath) return true
    // Blanks count as missing: a name of two spaces trims to an empty string, which is falsy.
    return [...Object.values(this.texts), ...Object.values(this.photos)].every((text) => text.trim())
  }

  get faceDone(): boolean {
    // Before the contract is signed, clearing a text after the check makes this false again, even
    // though the face path is still there.
    return this.idCardDone && Boolean(this.card.value?.facePath)
  }

  get agreementDone(): boolean {
    return this.contractPath !== '' || this.agreementTicked
  }

  type(field: IdentityText, text: string) {
    if (this.contractPath) showToast(contractSigned)
    else this.typed[field] = text
  }

  pickIdCardPhoto(side: CardSide) {
    // The signal goes along so that a photo chosen after the page was closed is dropped and not
    // uploaded.
    if (this.contractPath) showToast(contractSigned)
    else chooseCardPhoto((photo) => void this.uploadIdCardPhoto(side, photo), this.#closed)
  }

  private async uploadIdCardPhoto(side: CardSide, { file, angle }: CardPhoto) {
    // The picture is prepared inside the request function, so one that can't be decoded fails
    // within `askServer`, just like a failed upload.
    const send = async () => {
      // The server expects a photo from the camera to lie on its side, and turns it back.
      const photo = await (angle === 0 ? shrinkPicture(file) : turnPicture(file))
      return userService.uploadUserCard(photo, side, angle)
    }
    const read = await askServer(send, { refusal: '上传失败' })
    // Without an answer nothing is stored, and the earlier photo and texts stay.
    if (!read) return
    this.uploaded[side] = read.url
    if (side !== 'portrait') return
    // What can't be read on the photo stays as it was.
    if (read.cardName) this.typed.name = read.cardName
    if (read.cardNo) this.typed.idNumber = read.cardNo
  }

  toggleAgreement() {
    if (contractReading.contractSeen) this.agreementTicked = !this.agreementTicked
    else showToast('请先阅读《加盟服务合同》')
  }

  async openAgreementContract() {
    // A falsy result leaves the tick as it was; it is never taken away here.
    if (await pushNamedRoute('/shopContractPage')) this.agreementTicked = true
  }

  async startFaceCheck() {
    if (this.contractPath) return showToast(contractSigned)
    if (!this.idCardDone) return showToast('请先完成身份认证')
    // The contract path was ruled out above, so the tick alone decides here, as in
    // `agreementDone`.
    if (!this.agreementTicked) return showToast('请先阅读并同意《加盟服务合同》')
    if (this.faceDone) return showToast('人脸核验已完成')
    if (this.#isCheckingFace) return
    // Set before the first `await`, so that a second tap finds it and returns. `finally` clears it
    // after an error too, or else no further check could be started.
    this.#isCheckingFace = true
    await this.checkFace().finally(() => {
      this.#isCheckingFace = false
    })
  }

  private async checkFace() {
    const { name, idNumber, phone } = this.texts
    const person = { certName: name.trim(), certNo: idNumber.trim(), phone: phone.trim() }
    const started = await askServer(() => userService.submitUserFace(person), { refusal: wrongPerson })
    if (!started) return
    if (started.code !== '10000' || !started.certify_id) return showToast(wrongPerson)
    const isRightFace = await verifyFace(started.certify_id)
    // The page may have been closed during the check; then no request and no toast follow.
    if (this.#closed.aborted) return
    // Both `undefined` and `false` end the check, but with different toasts: the first asks to try
    // again later, the second to look over the details.
    if (!isRightFace)
      return showToast(isRightFace === undefined ? '暂时无法进行人脸核验，请稍后再试' : wrongPerson)
    // `false` shows the text of the card's failure. `true` without a face path means that the card
    // was loaded but the result isn't in it yet.
    const hasCome = await askServer(() => this.loadFace())
    if (hasCome === false) showToast(this.card.failure?.text ?? '')
    else if (hasCome && !this.faceDone) showToast('核验结果确认中，请稍后下拉刷新')
  }

  /**
   * The checking service takes a moment to report to the server, so the result is requested several times: the user
   * needn't repeat the check for a late report. What was typed and ticked stays.
   */
  private async loadFace(): Promise<boolean> {
    // Makes at most three requests with two pauses between them. A failed request doesn't end the
    // loop early; the result of the last one counts.
    for (let tries = 1; ; tries++) {
      const hasCome = await this.card.refresh()
      if (this.faceDone || tries === 3) return hasCome
      if (!(await pause(this.#closed, 1000))) return false
    }
  }
}

import { apiPost } from '#/net/http.ts'

/** What a successful login brings. */
export interface LoginData {
  accessToken: string
  expiresTime: number
}

export const authService = {
  /** The token comes from the carrier and stands for the phone's own number. */
  submitOneClickLogin: (token: string) =>
    apiPost<LoginData>('/member/auth/shanyan-login', { token, type: 1 }),
}

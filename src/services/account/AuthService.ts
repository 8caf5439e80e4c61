import { apiPost } from '#/net/http.ts'
import { count, needed, type Read, record, text } from '#/net/schema.ts'

/** What a successful login brings. */
export const loginData = record({ accessToken: needed(text), expiresTime: count })

export type LoginData = Read<typeof loginData>

export const authService = {
  /** The token comes from the carrier and stands for the phone's own number. */
  submitOneClickLogin: (token: string) =>
    apiPost('/member/auth/shanyan-login', { body: { token, type: 1 }, data: loginData }),
}

import { apiPost } from '#/net/http.ts'

interface UserFeedback {
  content: string
  type: string
  /** Where the server keeps the pictures. */
  imageUrls: string[]
}

/** What users do for the operator. */
export const userTaskApi = {
  createUserFeedback: (feedback: UserFeedback) =>
    apiPost('/taokemember/user-feedback/create', { body: feedback }),
}

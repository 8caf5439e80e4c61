/*
 * Checks the length of a signed-in user's feedback and logs it.
 */
import { Hono } from 'hono'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { ok, refuse } from '../../reply.ts'

/** Feedback of users is written to the console. */
export const feedback = new Hono<SignedIn>()

feedback.post('/create', signedIn, async (context) => {
  const { content = '', type, imageUrls } = await context.req.json<Record<string, string>>()
  // Blanks at either end don't count: "  ok  " has 2 characters and is refused, as is missing
  // content.
  if (content.trim().length < 5) return refuse(context, '反馈内容至少 5 个字')
  console.log(`Feedback (${type}, pictures: ${imageUrls?.length ?? 0}): ${content}`)
  return ok(context, true)
})

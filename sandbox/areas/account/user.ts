/*
 * Answers with the list of paid membership levels, without asking for a login.
 */
import { Hono } from 'hono'
import { memberLevels } from '../../data/account/memberLevels.ts'
import { ok } from '../../reply.ts'

/** Paid memberships. */
export const user = new Hono()

user.get('/level/grade', (context) => ok(context, { multiList: memberLevels }))

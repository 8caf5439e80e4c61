import type { AiMessage } from '#/services/assistant/aiMessage.ts'
import { Answer, isEmptyReply } from './Answer.ts'
import { type Message, Question } from './messages.ts'

/**
 * Brings together what stands in a conversation and what the server has kept of it. Each message keeps its place,
 * also one that the server does not hold yet; answers that broke off are completed.
 */
export function mergeKept(messages: readonly Message[], kept: AiMessage[]): Message[] {
  const merged = messages.slice()
  const known = new Set<Message>()
  let place = 0
  let question: Question | undefined
  for (const entry of kept.filter(isLastAttempt)) {
    const own = merged.find((message) => !known.has(message) && isSame(message, entry, question))
    const message = own ?? messageFrom(entry, question)
    if (own?.kind === 'answer') own.complete(entry)
    if (!own) merged.splice(place, 0, message)
    if (message.kind === 'question') question = message
    known.add(message)
    place = merged.indexOf(message) + 1
  }
  return merged
}

/** A question that got no answer and was asked again right away counts once. */
function isLastAttempt(entry: AiMessage, place: number, kept: AiMessage[]) {
  const [question, answer, next] = kept.slice(entry.isQuestion ? place : place - 1)
  if (!question?.isQuestion || !answer || answer.isQuestion || !next?.isQuestion) return true
  return !isEmptyReply(answer) || question.content !== next.content
}

/** An answer that broke off before its id came is the one to the same question. */
function isSame(message: Message, kept: AiMessage, question: Question | undefined) {
  if (kept.isQuestion) return message.kind === 'question' && message.text === kept.content
  if (message.kind !== 'answer') return false
  const { id } = message.reply
  return id === undefined ? message.question === question : id === kept.id
}

function messageFrom(kept: AiMessage, question: Question | undefined): Message {
  if (kept.isQuestion) return new Question(kept.content)
  const answer = new Answer(question)
  answer.breakOff()
  answer.complete(kept)
  return answer
}

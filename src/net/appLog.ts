let sequence = 0

/** The developer's log. Tokens, identity data and whole replies never go into it. */
export function appLog(...values: unknown[]) {
  console.debug('flog', Date.now(), sequence++, ...values)
}

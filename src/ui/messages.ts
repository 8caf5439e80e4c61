/** The few texts that differ by the phone's language. All others stand in the views, in Chinese. */
const messages = {
  en: { aboutUs: '关于我们' },
  zh: { aboutUs: '关于我们' },
}

export function aboutUsText(): string {
  return messages[navigator.language.startsWith('zh') ? 'zh' : 'en'].aboutUs
}

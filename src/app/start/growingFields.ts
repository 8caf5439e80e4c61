/** Text areas grow with their text from Chromium 123 on. In web views before that they do so after each key and tap. */
if (!CSS.supports('field-sizing', 'content')) {
  const mostRows = 8

  const fitTexts = () => {
    for (const field of document.querySelectorAll<HTMLTextAreaElement>('.field-sizing-content')) {
      field.rows = 1
      while (field.rows < mostRows && field.scrollHeight > field.clientHeight) field.rows++
    }
  }
  for (const event of ['input', 'keydown', 'click']) addEventListener(event, () => setTimeout(fitTexts), true)
}

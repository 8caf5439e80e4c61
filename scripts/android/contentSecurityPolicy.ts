import type { Plugin } from 'vite'

/**
 * On the phone the application reaches much that belongs to the user, and shows much that comes from outside. So the
 * page of a build for the phone says what may run and be loaded there. It has connections of its own to the
 * operator's server alone: all other requests are sent by the phone.
 */
export function contentSecurityPolicy(): Plugin {
  let server: string | undefined
  return {
    name: 'content-security-policy',
    apply: 'build',
    configResolved({ env }) {
      server = env.VITE_SERVER_ORIGIN
    },
    transformIndexHtml() {
      if (!server) return []
      const policy = {
        'default-src': `'none'`,
        'script-src': `'self'`,
        'style-src': `'self' 'unsafe-inline'`,
        'img-src': '* data: blob:',
        'media-src': '* blob:',
        'font-src': `'self' data: blob:`,
        'connect-src': `'self' data: blob: ${server} ${server.replace('http', 'ws')}`,
        'worker-src': `'self' blob:`,
        'base-uri': `'none'`,
        'form-action': `'none'`,
        // A picture with an http address is asked for over https.
        'upgrade-insecure-requests': '',
      }
      const content = Object.entries(policy).map((directive) => directive.join(' '))
      const attrs = { 'http-equiv': 'Content-Security-Policy', content: content.join('; ') }
      return [{ tag: 'meta', attrs, injectTo: 'head-prepend' }]
    },
  }
}

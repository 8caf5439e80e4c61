import type { CapacitorConfig } from '@capacitor/cli'

const config: CapacitorConfig = {
  appId: 'app.vantrel.shop',
  appName: 'Vantrel',
  webDir: 'dist',
  // A build for users writes nothing from the console into the phone's log: failed connections stand there with
  // their whole address.
  loggingBehavior: 'debug',
  plugins: {
    // The phone sends the requests: a server may refuse those of a web page from elsewhere, or hide its headers.
    CapacitorHttp: { enabled: true },
    // `main.ts` hides it much earlier, but in a web view that is too old it doesn't run.
    SplashScreen: { launchShowDuration: 5000, backgroundColor: '#ffffff' },
    // The page reaches behind the status bar. Told only by its `viewport-fit`, the start picture would jump there.
    SystemBars: { initialViewportFitValueHint: 'cover' },
  },
}

export default config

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
    SplashScreen: { launchAutoHide: false, backgroundColor: '#ffffff' },
  },
}

export default config

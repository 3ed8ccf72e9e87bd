import type { CapacitorConfig } from '@capacitor/cli';

const config: CapacitorConfig = {
  appId: 'example.zamrin.app',
  appName: 'Zamrin',
  webDir: 'www',
  plugins: {
    // Notices show while the application is open, too.
    PushNotifications: { presentationOptions: ['badge', 'sound', 'alert'] },
    // The application hides it once it runs.
    SplashScreen: { launchAutoHide: false },
  },
};

export default config;

import type {ExpoConfig} from 'expo/config';

import {textFonts} from './plugins/textFonts.ts';

const config: ExpoConfig = {
  name: 'Norvel',
  slug: 'norvel',
  version: '1.0.0',
  scheme: 'norvelapp',
  platforms: ['android', 'web'],
  icon: './assets/icon.png',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  android: {
    package: 'br.norvel.app',
    versionCode: Number(process.env.NORVEL_VERSION_CODE ?? 1),
    // Phones cut the icon to different shapes, so the foreground stays within the inner 61 %.
    adaptiveIcon: {foregroundImage: './assets/icon-foreground.png', backgroundColor: '#005387'},
    // On another phone a backup would bring a session without credentials, and this phone's notifications.
    allowBackup: false,
    permissions: [
      'android.permission.CAMERA',
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.ACCESS_FINE_LOCATION',
    ],
    blockedPermissions: ['android.permission.RECORD_AUDIO', 'android.permission.SYSTEM_ALERT_WINDOW'],
    // The example has made-up values, which are enough to build the project.
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON ?? './google-services.example.json',
  },
  web: {bundler: 'metro', output: 'single'},
  // A library that several screens share is loaded only when one of them opens.
  experiments: {chunking: {mode: 'granular'}},
  plugins: [
    './plugins/withManifest',
    './plugins/withRelease',
    ['./plugins/withPushIcon', {icon: './assets/notify.png', accentColor: '#005387'}],
    '@react-native-firebase/app',
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/perf',
    '@adyen/react-native',
    ['expo-splash-screen', {backgroundColor: '#005387', image: './assets/icon.png', imageWidth: 160}],
    // Light, because the background is dark in both appearances.
    ['expo-status-bar', {style: 'light'}],
    [
      'expo-image-picker',
      {
        photosPermission: 'O Norvel usa suas fotos.',
        cameraPermission: 'O Norvel usa a câmera.',
        microphonePermission: false,
      },
    ],
    ['expo-audio', {microphonePermission: false, recordAudioAndroid: false, enableBackgroundPlayback: false}],
    ['expo-video', {supportsBackgroundPlayback: true, supportsPictureInPicture: false}],
    'expo-secure-store',
    ['expo-font', {android: {fonts: textFonts}}],
    'expo-asset',
  ],
};

export default config;

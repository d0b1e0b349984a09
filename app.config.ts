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
    // Launchers cut the icon to their own form; all of them show the inner 61 %, and the foreground keeps within it.
    adaptiveIcon: {foregroundImage: './assets/icon-foreground.png', backgroundColor: '#005387'},
    // A copy on another phone would hold a session without its credentials, and this phone's push subscription.
    allowBackup: false,
    permissions: [
      'android.permission.CAMERA',
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.ACCESS_FINE_LOCATION',
    ],
    blockedPermissions: ['android.permission.RECORD_AUDIO', 'android.permission.SYSTEM_ALERT_WINDOW'],
    // A release brings the real file; the example only lets the project be built.
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON ?? './google-services.example.json',
  },
  web: {bundler: 'metro', output: 'single'},
  // A library that two screens share waits until one of them opens.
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
    // What lies behind the status bar is dark in both appearances.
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
    // A class goes on to be heard while the student looks something up in another app.
    ['expo-video', {supportsBackgroundPlayback: true, supportsPictureInPicture: false}],
    'expo-secure-store',
    ['expo-font', {android: {fonts: textFonts}}],
    'expo-asset',
  ],
};

export default config;

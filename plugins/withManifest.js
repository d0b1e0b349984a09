const {withAndroidManifest, AndroidConfig} = require('expo/config-plugins');

// Since Android 11 an app learns only for the listed schemes whether another app can open an address.
const SCHEMES = ['https', 'http', 'tel', 'mailto', 'whatsapp'];
// Saving to the public Downloads folder and picking files need them up to Android 12.
const STORAGE = ['android.permission.READ_EXTERNAL_STORAGE', 'android.permission.WRITE_EXTERNAL_STORAGE'];

// Declared as not required: otherwise the store hides the app from tablets without a back camera.
const FEATURES = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

const query = scheme => ({
  action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
  data: [{$: {'android:scheme': scheme}}],
});

module.exports = config =>
  withAndroidManifest(config, mod => {
    const {manifest} = mod.modResults;
    manifest.queries = [...(manifest.queries ?? []), {intent: SCHEMES.map(query)}];

    const features = FEATURES.map(name => ({$: {'android:name': name, 'android:required': 'false'}}));
    manifest['uses-feature'] = [...(manifest['uses-feature'] ?? []), ...features];

    const others = (manifest['uses-permission'] ?? []).filter(({$}) => !STORAGE.includes($['android:name']));
    const storage = STORAGE.map(name => ({$: {'android:name': name, 'android:maxSdkVersion': '32'}}));
    manifest['uses-permission'] = [...others, ...storage];

    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    // Some banners and class files come from servers without HTTPS. The settings refuse back ends without it.
    application.$['android:usesCleartextTraffic'] = 'true';
    // Otherwise Android 10 doesn't let the app write to the Downloads folder as older versions do.
    application.$['android:requestLegacyExternalStorage'] = 'true';
    // Otherwise a phone set to Arabic or Hebrew would mirror every screen. Some libraries set the opposite.
    application.$['android:supportsRtl'] = 'false';
    application.$['tools:replace'] = 'android:supportsRtl';
    // Otherwise Android restarts the screens when the phone's text size changes, and typed text is lost.
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    activity.$['android:configChanges'] += '|fontScale';
    return mod;
  });

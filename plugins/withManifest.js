// What the app needs of Android beyond the declarations of its libraries.
const {withAndroidManifest, AndroidConfig} = require('expo/config-plugins');

// Since Android 11 "can the phone open this?" is answered only for the kinds of address listed here.
const SCHEMES = ['https', 'http', 'tel', 'mailto', 'whatsapp'];
// Up to Android 12 a file in the public Downloads folder needs them; later versions know them no more.
const STORAGE = ['android.permission.READ_EXTERNAL_STORAGE', 'android.permission.WRITE_EXTERNAL_STORAGE'];

// The camera's permission alone would make the store hide the app from tablets without a back camera.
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
    // Banners and class files come from hosts without https; the back ends' addresses are checked to have it.
    application.$['android:usesCleartextTraffic'] = 'true';
    // Android 10 writes to Downloads as the versions before it.
    application.$['android:requestLegacyExternalStorage'] = 'true';
    // All texts are Portuguese: in Arabic or Hebrew the phone would mirror every screen. Libraries may say otherwise.
    application.$['android:supportsRtl'] = 'false';
    application.$['tools:replace'] = 'android:supportsRtl';
    // Another text size would start the screens anew, and lose what is typed in them.
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    activity.$['android:configChanges'] += '|fontScale';
    return mod;
  });

// Adds to the Android manifest what the app needs besides the entries of its libraries.
const {withAndroidManifest, AndroidConfig} = require('expo/config-plugins');

// The kinds of address for which the app asks whether another app can open them. Since Android 11 they must be listed
// in the manifest. For all others Android answers "no".
const SCHEMES = ['https', 'http', 'tel', 'mailto', 'whatsapp'];
// The permissions for saving files to the public Downloads folder. Only versions up to Android 12 need them; later
// ones ignore them.
const STORAGE = ['android.permission.READ_EXTERNAL_STORAGE', 'android.permission.WRITE_EXTERNAL_STORAGE'];

// Parts of the phone that the app can do without. The manifest must say so, because the store otherwise hides the app
// from tablets without a back camera.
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
    // Allows HTTP without encryption, because some banners and class files come from servers without HTTPS. The
    // addresses of the back ends must begin with "https://", which the app's settings check.
    application.$['android:usesCleartextTraffic'] = 'true';
    // Lets the app write to the Downloads folder on Android 10 in the same way as on older versions.
    application.$['android:requestLegacyExternalStorage'] = 'true';
    // Turns off layouts from right to left. All texts are Portuguese, but a phone set to Arabic or Hebrew would
    // mirror every screen. Some libraries turn these layouts on, so that their value must be replaced.
    application.$['android:supportsRtl'] = 'false';
    application.$['tools:replace'] = 'android:supportsRtl';
    // Keeps the screens open when the user changes the phone's text size. Otherwise Android would restart them, and
    // typed text would be lost.
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    activity.$['android:configChanges'] += '|fontScale';
    return mod;
  });

import {type Environment} from './environments';
import {localSettings} from './localSettings';

declare global {
  /** Set by browser tests before the page loads. */
  var norvelEnvironment: Environment | undefined;
}

interface BuildSettings {
  environment: Environment;
  hasGallery: boolean;
  settings: ReturnType<typeof localSettings>;
}

const environment =
  globalThis.norvelEnvironment ??
  (process.env.EXPO_PUBLIC_ENVIRONMENT as Environment | undefined) ??
  'production';
const server = process.env.EXPO_PUBLIC_LOCAL_SERVER ?? globalThis.location?.origin ?? 'http://127.0.0.1';

/** `metro.config.js` replaces this module in a release, which then holds nothing of the local server. */
export const buildSettings: BuildSettings = {
  environment,
  hasGallery: true,
  settings: localSettings(server, environment),
};

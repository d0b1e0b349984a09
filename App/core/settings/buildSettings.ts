import {type Environment} from './environments';
import {localSettings} from './localSettings';

declare global {
  /** A browser test may choose another environment before the page loads. */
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

/**
 * The settings for development and tests, which point to the local server. For a release `metro.config.js` replaces
 * this whole module with the build's own values, so that nothing of the local server gets into the app.
 */
export const buildSettings: BuildSettings = {
  environment,
  hasGallery: true,
  settings: localSettings(server, environment),
};

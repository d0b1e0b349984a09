import {type Environment} from './environments';
import {localSettings} from './localSettings';

declare global {
  /** A browser flow may choose another record before the page loads. */
  var norvelEnvironment: Environment | undefined;
}

interface BuildSettings {
  environment: Environment;
  flGaleria: boolean;
  settings: ReturnType<typeof localSettings>;
}

const environment =
  globalThis.norvelEnvironment ??
  (process.env.EXPO_PUBLIC_ENVIRONMENT as Environment | undefined) ??
  'production';
const server = process.env.EXPO_PUBLIC_LOCAL_SERVER ?? globalThis.location?.origin ?? 'http://127.0.0.1';

/**
 * What development and tests run on. In a release `metro.config.js` puts the build's own values in the place of this
 * module, so that nothing of the local server gets into it.
 */
export const buildSettings: BuildSettings = {
  environment,
  flGaleria: true,
  settings: localSettings(server, environment),
};

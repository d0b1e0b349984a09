import {buildSettings} from './buildSettings';
import {environments} from './environments';

const {environment, hasGallery, settings} = buildSettings;

/** All values that are fixed when the app is built. */
export const EnvironmentConfig = {
  ...settings,
  ...environments[environment],
  /** Whether the build contains the gallery of components. All builds do except a release. */
  hasGallery,
  /** How often an open conversation is reloaded, in milliseconds. */
  mensagemRefreshTime: 600000,
  /** Whether the app talks to the homologation systems, where the university tries out changes. */
  isDevOuHmg: settings.baseURL.includes(settings.hostHomologacao),
} as const;

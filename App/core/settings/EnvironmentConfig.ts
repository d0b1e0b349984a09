import {buildSettings} from './buildSettings';
import {environments} from './environments';

const {environment, hasGallery, settings} = buildSettings;

export const EnvironmentConfig = {
  ...settings,
  ...environments[environment],
  /** True except in a release. */
  hasGallery,
  /** In milliseconds. */
  mensagemRefreshTime: 600000,
  /** Depends on the gateway, not on the environment that the app was built for. */
  isDevOuHmg: settings.baseURL.includes(settings.hostHomologacao),
} as const;

import {buildSettings} from './buildSettings';
import {environments} from './environments';

const {environment, flGaleria, settings} = buildSettings;

/** All that is fixed when the app is built. */
export const EnvironmentConfig = {
  ...settings,
  ...environments[environment],
  /** The gallery of components and the pages of screens that aren't built yet: in every build except a release. */
  flGaleria,
  /** Milliseconds between two refreshes of an open chat with a mediator. */
  mensagemRefreshTime: 600000,
  /** The main gateway is the homologation one. */
  isDevOuHmg: settings.baseURL.includes(settings.hostHomologacao),
} as const;

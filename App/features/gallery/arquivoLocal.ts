import {EnvironmentConfig} from '../../core/settings/EnvironmentConfig';

/** A file of the local server, for examples that load one. */
export const arquivoLocal = (path: string) =>
  EnvironmentConfig.baseURLApp.replace(/\/app$/, `/files/${path}`);

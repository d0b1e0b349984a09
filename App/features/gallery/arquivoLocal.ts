import {EnvironmentConfig} from '../../core/settings/EnvironmentConfig';

/** The address of a file on the local server, for examples that load a file. */
export const arquivoLocal = (path: string) =>
  EnvironmentConfig.baseURLApp.replace(/\/app$/, `/files/${path}`);

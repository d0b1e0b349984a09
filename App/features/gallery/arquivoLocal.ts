import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/**
 * The address of an example file. The gallery runs only during development, with the server in `local-server`, which
 * serves these files.
 */
export const arquivoLocal = (path: string) =>
  EnvironmentConfig.baseURLApp.replace(/\/app$/, `/files/${path}`);

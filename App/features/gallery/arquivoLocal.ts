import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/** The server in `local-server` has these files. */
export const arquivoLocal = (path: string) =>
  EnvironmentConfig.baseURLApp.replace(/\/app$/, `/files/${path}`);

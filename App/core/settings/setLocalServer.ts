import {EnvironmentConfig} from './EnvironmentConfig';
import {localSettings} from './localSettings';

/** Tests only: points the settings to the server that a test has started. Clients made before keep their address. */
export function setLocalServer(url: string) {
  Object.assign(EnvironmentConfig, localSettings(url, 'production'));
}

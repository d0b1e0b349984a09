import {localSettings} from '../App/core/settings/localSettings.ts';

/** The app's settings for this server. Addresses in them have no host, only a path. */
export const settings = localSettings('', 'production');

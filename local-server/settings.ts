import {localSettings} from '../App/core/settings/localSettings.ts';

/** The app's settings for this server. Addresses consist of their path only. */
export const settings = localSettings('', 'production');

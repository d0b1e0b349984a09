import {localSettings} from '../App/core/settings/localSettings.ts';

/** Each address in them is a path that begins with the name of its back end. */
export const settings = localSettings('', 'production');

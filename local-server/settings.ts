import {localSettings} from '../App/core/settings/localSettings.ts';

/** What a build that points to this server sends; addresses are left as paths. */
export const settings = localSettings('', 'production');

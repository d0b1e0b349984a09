/*
 * Holds one setting, a UUID whose letters may be upper or lower case.
 */
import {text} from '../field.ts';

export const push = {
  pushAppId: text('00000000-0000-4000-8000-000000000000', /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i),
};

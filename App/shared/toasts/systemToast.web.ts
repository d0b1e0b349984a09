/*
 * Shows a text for three seconds on the app-wide host, or nothing while none is registered.
 */
import {toast} from './toast';

export const systemToast = (text: string): void => toast?.show(text, {duration: 3000});

import {ToastAndroid} from 'react-native';

/** The phone's own short notice, for what the app's toasts would lie beneath. */
export const systemToast = (text: string): void => ToastAndroid.show(text, ToastAndroid.LONG);

import {ToastAndroid} from 'react-native';

/** Shows a short notice of the phone itself. Use it when something covers the app's own toasts. */
export const systemToast = (text: string): void => ToastAndroid.show(text, ToastAndroid.LONG);

import {ToastAndroid} from 'react-native';

/** Also visible where something covers the app's own toasts. */
export const systemToast = (text: string): void => ToastAndroid.show(text, ToastAndroid.LONG);

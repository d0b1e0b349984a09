import type {RefObject} from 'react';

export type ToastType = 'success' | 'info' | 'error' | 'warning';

export interface ToastConfig {
  type: ToastType;
  animationDuration: number;
  duration: number;
  data: {title: string};
}

/** The settings of a toast without a type, which shows a plain line of text. */
export interface PlainToastConfig {
  duration: number;
  type?: undefined;
  animationDuration?: undefined;
}

export interface ToastHostRef {
  show: (message: string, config?: ToastConfig | PlainToastConfig) => void;
}

/** A ref to a toast host. It is null until the host has mounted. */
export type ToastRef = RefObject<ToastHostRef | null>;

/** The toast host of the whole app, which lies above all screens. Null while it isn't mounted. */
export let toast: ToastHostRef | null = null;

export function registerToast(host: ToastHostRef | null) {
  toast = host;
}

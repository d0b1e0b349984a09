import type {RefObject} from 'react';

export type ToastType = 'success' | 'info' | 'error' | 'warning';

export interface ToastConfig {
  type: ToastType;
  animationDuration: number;
  duration: number;
  data: {title: string};
}

/** A toast without a kind: a line of text. */
export interface PlainToastConfig {
  duration: number;
  type?: undefined;
  animationDuration?: undefined;
}

export interface ToastHostRef {
  show: (message: string, config?: ToastConfig | PlainToastConfig) => void;
}

/** Holds a toast host once that host has been drawn. */
export type ToastRef = RefObject<ToastHostRef | null>;

/** The host above the navigator; null while it is not drawn. */
export let toast: ToastHostRef | null = null;

export function registerToast(host: ToastHostRef | null) {
  toast = host;
}

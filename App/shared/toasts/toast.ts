/*
 * Defines what a toast host accepts and keeps the app-wide host in a module variable, which
 * importers read live but can change only through `registerToast`.
 */
import type {RefObject} from 'react';

export type ToastType = 'success' | 'info' | 'error' | 'warning';

export interface ToastConfig {
  type: ToastType;
  animationDuration: number;
  duration: number;
  data: {title: string};
}

/**
 * The undefined members let a check of `type` tell this from `ToastConfig`.
 */
export interface PlainToastConfig {
  duration: number;
  type?: undefined;
  animationDuration?: undefined;
}

export interface ToastHostRef {
  show: (message: string, config?: ToastConfig | PlainToastConfig) => void;
}

export type ToastRef = RefObject<ToastHostRef | null>;

/** Null while the app's toast host isn't mounted. */
export let toast: ToastHostRef | null = null;

export function registerToast(host: ToastHostRef | null) {
  toast = host;
}

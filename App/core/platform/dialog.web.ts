/*
 * Records each alert and puts it in `dialogQueue`; an empty button list gets an "OK", as a missing
 * one does.
 */
import type {DialogButton, DialogOptions} from './dialog';
import {dialogQueue} from './dialogQueue';
import {record} from './norvelPort';

export const dialog = {
  alert(title: string, message?: string, buttons?: DialogButton[], options?: DialogOptions): void {
    record('dialog', 'alert', title, message);
    dialogQueue.add({title, message, buttons: buttons?.length ? buttons : [{text: 'OK'}], ...options});
  },
};

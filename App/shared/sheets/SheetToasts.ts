import {useContext, useEffect} from 'react';

import type {ToastRef} from '../toasts/toast';
import {addSheetHost} from '../toasts/topHost';
import {SheetWindowOpen} from './SheetWindowOpen';

/**
 * Registers the toast host of this sheet while the sheet is open, so that toasts can appear within the sheet. Toasts
 * of the whole app would be hidden behind it.
 */
export function SheetToasts({host}: {host: ToastRef}) {
  const isOpen = useContext(SheetWindowOpen);
  useEffect(() => (isOpen ? addSheetHost(host) : undefined), [isOpen, host]);
  return null;
}

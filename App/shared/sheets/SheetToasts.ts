import {useContext, useEffect} from 'react';

import type {ToastRef} from '../toasts/toast';
import {addSheetHost} from '../toasts/topHost';
import {SheetWindowOpen} from './SheetWindowOpen';

/**
 * While the sheet is open, `topHost` returns the sheet's toast host. Otherwise toasts would be hidden behind the
 * sheet.
 */
export function SheetToasts({host}: {host: ToastRef}) {
  const isOpen = useContext(SheetWindowOpen);
  useEffect(() => (isOpen ? addSheetHost(host) : undefined), [isOpen, host]);
  return null;
}

import {useContext, useEffect} from 'react';

import type {ToastRef} from '../toasts/toast';
import {addSheetHost} from '../toasts/topHost';
import {SheetWindowOpen} from './SheetWindowOpen';

/**
 * Makes toasts appear in the sheet while it is open. Otherwise they would be hidden behind the sheet. For this it
 * registers the sheet's toast host, which `topHost` then returns.
 */
export function SheetToasts({host}: {host: ToastRef}) {
  const isOpen = useContext(SheetWindowOpen);
  useEffect(() => (isOpen ? addSheetHost(host) : undefined), [isOpen, host]);
  return null;
}

import {useContext, useEffect} from 'react';

import type {ToastRef} from '../toasts/toast';
import {addSheetHost} from '../toasts/topHost';
import {SheetWindowOpen} from './SheetWindowOpen';

/** Offers the sheet's toast host to whoever has none, for as long as the sheet is open. */
export function SheetToasts({host}: {host: ToastRef}) {
  const isOpen = useContext(SheetWindowOpen);
  useEffect(() => (isOpen ? addSheetHost(host) : undefined), [isOpen, host]);
  return null;
}

import {useContext, useEffect} from 'react';

import type {ToastRef} from '../toasts/toast';
import {addSheetHost} from '../toasts/topHost';
import {SheetWindowOpen} from './SheetWindowOpen';

/** Toasts of the whole app would be hidden behind the sheet. */
export function SheetToasts({host}: {host: ToastRef}) {
  const isOpen = useContext(SheetWindowOpen);
  useEffect(() => (isOpen ? addSheetHost(host) : undefined), [isOpen, host]);
  return null;
}

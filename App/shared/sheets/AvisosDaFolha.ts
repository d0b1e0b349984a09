import {useContext, useEffect} from 'react';

import {abriuFolha} from '../toasts/hostNoTopo';
import type {ToastRef} from '../toasts/toast';
import {SheetWindowOpen} from './SheetWindowOpen';

/** Offers the sheet's toast host to whoever has none, for as long as the sheet is open. */
export function AvisosDaFolha({host}: {host: ToastRef}) {
  const flAberta = useContext(SheetWindowOpen);
  useEffect(() => (flAberta ? abriuFolha(host) : undefined), [flAberta, host]);
  return null;
}

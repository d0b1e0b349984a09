import {useEffect} from 'react';

import {segurarTela} from '../navigation/telaSegurada';
import {useHoldBack} from './useHoldBack';

/**
 * Keeps the student on this screen while something runs whose end he has to learn, such as a payment: neither going
 * back nor the menu nor the app bar leads away.
 */
export function useHoldScreen(flSegurar: boolean): void {
  useHoldBack(() => flSegurar);
  useEffect(() => (flSegurar ? segurarTela() : undefined), [flSegurar]);
}

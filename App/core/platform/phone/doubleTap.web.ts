/*
 * The time can be preset in `norvelPort.values`; it is read again at each call, and 400 ms applies
 * if nothing is set.
 */
import {norvelPort} from '../norvelPort';

export const doubleTapMs = (): number => norvelPort.values.doubleTapMs ?? 400;

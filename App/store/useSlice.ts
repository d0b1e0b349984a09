import {useSyncExternalStore} from 'react';

import type {LegacySlice} from './legacySlice';
import {store} from './store';

/** Gives the state of a slice and re-renders the component when that state changes. */
export const useSlice = <State extends object, Operations>(slice: LegacySlice<State, Operations>): State =>
  useSyncExternalStore(store.subscribe, () => store.stateOf(slice));

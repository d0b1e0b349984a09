/*
 * Lets a component read one slice of the shared store and draw again when it changes.
 */
import {useSyncExternalStore} from 'react';

import type {LegacySlice} from './legacySlice';
import {store} from './store';

/**
 * React compares snapshots by identity, so `stateOf` must return the same object until the slice
 * changes; a fresh copy each time would make React render endlessly.
 */
export const useSlice = <State extends object, Operations>(slice: LegacySlice<State, Operations>): State =>
  useSyncExternalStore(store.subscribe, () => store.stateOf(slice));

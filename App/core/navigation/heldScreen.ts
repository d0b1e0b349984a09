import {useSyncExternalStore} from 'react';

import {createValue} from '../basics/createValue';

const state = createValue({holds: 0});

export function holdScreen(): () => void {
  const change = (by: number) => state.change(({holds}) => ({holds: holds + by}));
  change(1);
  return () => change(-1);
}

export const useIsScreenHeld = () => useSyncExternalStore(state.listen, () => state.get().holds > 0);

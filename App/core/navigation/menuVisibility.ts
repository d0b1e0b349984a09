import {useSyncExternalStore} from 'react';

import {createValue} from '../basics/createValue';

// Not in a React context, because each change would then re-render all screens.
const menu = createValue({flExibir: false});

export const useIsMenuShown = () => useSyncExternalStore(menu.listen, () => menu.get().flExibir);

export const setFlExibirMenu = (flExibir: boolean): void => menu.change({flExibir});

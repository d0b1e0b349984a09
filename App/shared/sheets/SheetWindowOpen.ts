import {createContext} from 'react';

/** False as soon as the sheet begins to close. */
export const SheetWindowOpen = createContext(false);

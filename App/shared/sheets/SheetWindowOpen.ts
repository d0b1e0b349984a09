import {createContext} from 'react';

/** Whether the sheet around a component is open. It becomes false as soon as the sheet begins to close. */
export const SheetWindowOpen = createContext(false);

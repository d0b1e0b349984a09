import {createContext} from 'react';

/** Whether the sheet around the content is open, no longer true while it slides out. */
export const SheetWindowOpen = createContext(false);

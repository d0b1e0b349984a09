import {createContext} from 'react';

/** Sheets and other windows lie above all screens and above the menu button. */
export const InWindow = createContext(false);

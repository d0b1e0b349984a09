import {createContext} from 'react';

/** True within a sheet or another window, which lies above all screens and the menu button. */
export const InWindow = createContext(false);

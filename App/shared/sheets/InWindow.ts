import {createContext} from 'react';

/** Whether a component is within a sheet or another window. These lie above all screens and above the menu button. */
export const InWindow = createContext(false);

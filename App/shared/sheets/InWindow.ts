import {createContext} from 'react';

/** True within sheets and other windows, which lie above all screens and above the menu button. */
export const InWindow = createContext(false);

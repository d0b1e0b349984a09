/*
 * Renders the local values as indented JSON. With 'production' no setting is undefined, which
 * `JSON.stringify` would leave out.
 */
import {localSettings} from './localSettings.ts';

export const exampleSettings = () =>
  `${JSON.stringify(localSettings('https://norvel.example', 'production'), null, 2)}\n`;

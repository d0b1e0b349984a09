import {localSettings} from './localSettings.ts';

/** Text of the example file: every setting by its name, with a made-up value of the right form. */
export const exampleSettings = () =>
  `${JSON.stringify(localSettings('https://norvel.example', 'production'), null, 2)}\n`;

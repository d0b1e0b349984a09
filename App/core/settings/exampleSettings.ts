import {localSettings} from './localSettings.ts';

/** The text of `settings.example.json`: all settings, each with a made-up value in the right format. */
export const exampleSettings = () =>
  `${JSON.stringify(localSettings('https://norvel.example', 'production'), null, 2)}\n`;

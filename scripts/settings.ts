/*
 * Writes settings.example.json anew from `exampleSettings`, whatever the file held before.
 */
import {writeFileSync} from 'fs';

import {exampleSettings} from '../App/core/settings/exampleSettings.ts';

writeFileSync('settings.example.json', exampleSettings());

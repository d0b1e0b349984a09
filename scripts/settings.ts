// npm run settings: writes settings.example.json anew from the settings that the app declares.
import {writeFileSync} from 'fs';

import {exampleSettings} from '../App/core/settings/exampleSettings.ts';

writeFileSync('settings.example.json', exampleSettings());

// npm run settings: writes the example file anew from the fields that the app declares.
import {writeFileSync} from 'fs';

import {exampleSettings} from '../App/core/settings/exampleSettings.ts';

writeFileSync('settings.example.json', exampleSettings());

import type {ColorSchemeName} from 'react-native';

import {AparenciaTipos} from './AparenciaTipos';

/** Dark if the phone has no such setting. */
export function resolveAppearance(choice: number, phone: ColorSchemeName | null): number {
  if (choice !== AparenciaTipos.default) return choice;
  return phone === 'light' ? AparenciaTipos.light : AparenciaTipos.dark;
}

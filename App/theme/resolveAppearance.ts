import type {ColorSchemeName} from 'react-native';

import {AparenciaTipos} from './AparenciaTipos';

/**
 * Turns the student's choice into light or dark. With `default` the phone's setting decides. If the phone has no such
 * setting, the app is dark.
 */
export function resolveAppearance(choice: number, phone: ColorSchemeName | null): number {
  if (choice !== AparenciaTipos.default) return choice;
  return phone === 'light' ? AparenciaTipos.light : AparenciaTipos.dark;
}

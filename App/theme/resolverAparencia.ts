import type {ColorSchemeName} from 'react-native';

import {AparenciaTipos} from './AparenciaTipos';

/**
 * Turns the student's choice into light or dark. With `default` the phone's setting decides; a phone without one
 * counts as dark.
 */
export function resolverAparencia(tipoTema: number, phone: ColorSchemeName | null): number {
  if (tipoTema !== AparenciaTipos.default) return tipoTema;
  return phone === 'light' ? AparenciaTipos.light : AparenciaTipos.dark;
}

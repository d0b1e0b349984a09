import type {ColorSchemeName} from 'react-native';

import {AparenciaTipos} from './AparenciaTipos';

/** What a chosen appearance looks like now: `default` becomes the phone's own setting, dark when it has none. */
export function resolverAparencia(tipoTema: number, phone: ColorSchemeName | null): number {
  if (tipoTema !== AparenciaTipos.default) return tipoTema;
  return phone === 'light' ? AparenciaTipos.light : AparenciaTipos.dark;
}

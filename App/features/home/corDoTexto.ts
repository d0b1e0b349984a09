import {Colors} from '../../theme/Colors';
import type {TemaCores} from '../../theme/temaCores';

/** The university's dark blue can't be read on a dark ground. */
export const corDoTexto = (cor: string, {isDarkMode, onSurface}: TemaCores) =>
  isDarkMode && cor === Colors.cello ? onSurface : cor;

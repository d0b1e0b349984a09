import type {Texto} from '../../../api/types';

/**
 * The name under which a downloaded file is kept: subjects share the folder, and titles such as "Unidade 1". Only the
 * first blank of the title goes.
 */
export const nomeDoMaterial = (
  {titulo, tipo}: {titulo?: Texto; tipo?: Texto},
  cdShortname: string | undefined,
): string => `${String(titulo ?? '').replace(' ', '') || 'material_de_estudos'}_${cdShortname}.${tipo ?? ''}`;

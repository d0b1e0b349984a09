import type {Texto} from '../../../api/types';

/** The name under which a downloaded file is kept. Only the first blank of its title goes. */
export const nomeDoMaterial = (
  {titulo, tipo}: {titulo?: Texto; tipo?: Texto},
  cdShortname: string | undefined,
): string => `${String(titulo ?? '').replace(' ', '') || `material_de_estudos_${cdShortname}`}.${tipo ?? ''}`;

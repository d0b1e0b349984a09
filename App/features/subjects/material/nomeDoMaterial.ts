import type {Texto} from '@/api/types';

/** Contains the subject, because the files of all subjects lie in one folder and titles repeat. */
export const nomeDoMaterial = (
  {titulo, tipo}: {titulo?: Texto; tipo?: Texto},
  cdShortname: string | undefined,
): string => `${String(titulo ?? '').replace(' ', '') || 'material_de_estudos'}_${cdShortname}.${tipo ?? ''}`;

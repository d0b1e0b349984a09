import type {Texto} from '@/api/types';

/**
 * The file name for a downloaded file. It ends with the subject's short name, because the files of all subjects lie
 * in one folder and titles such as "Unidade 1" repeat.
 */
export const nomeDoMaterial = (
  {titulo, tipo}: {titulo?: Texto; tipo?: Texto},
  cdShortname: string | undefined,
): string => `${String(titulo ?? '').replace(' ', '') || 'material_de_estudos'}_${cdShortname}.${tipo ?? ''}`;

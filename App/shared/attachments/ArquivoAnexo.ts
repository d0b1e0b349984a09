import type {PickedDocument} from '../../core/platform/files/documentPicker';
import {removerCaracteresEspeciaisEAcentos} from '../../core/texts/accents';
import {Colors} from '../../theme/Colors';

/** A picked file. The form keeps its list, and in `uploaded` what its upload answered. */
export interface ArquivoAnexo<Uploaded = unknown> {
  uri: string;
  /** The cleaned name, as `name`, which goes out with the upload. */
  file: string;
  name: string;
  size?: number;
  type?: string;
  /** Absent while unknown; can pass 100. */
  percent?: number;
  extension: string;
  uploaded?: Uploaded | null;
}

export const AnexoLayout = {REDUZIDO: 0, PADRAO: 1, OFFLINE: 2} as const;

export function createArquivoAnexo({uri, name, size, mimeType}: PickedDocument): ArquivoAnexo<never> {
  const cleanName = removerCaracteresEspeciaisEAcentos(name);
  const extension = name.slice(name.lastIndexOf('.') + 1);
  return {uri, file: cleanName, name: cleanName, size, type: mimeType, percent: 0, extension, uploaded: null};
}

/** The whole part; nothing where the size isn't known. */
export function percentOf(loaded: number, size = 0): number | undefined {
  return size > 0 ? Math.trunc((loaded / size) * 100) : undefined;
}

export function getProgressColor(percent = 0): string {
  if (percent <= 25) return Colors.geraldine;
  return percent <= 96 ? Colors.energyYellow : Colors.yellowGreen;
}

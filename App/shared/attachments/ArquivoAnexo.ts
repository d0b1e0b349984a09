import type {PickedDocument} from '@/core/platform/files/documentPicker';
import {removerCaracteresEspeciaisEAcentos} from '@/core/texts/accents';
import {Colors} from '@/theme/Colors';

/** A file that the student has picked for a form. The form stores the server's answer to the upload in `uploaded`. */
export interface ArquivoAnexo<Uploaded = unknown> {
  uri: string;
  /** The file's name without accents and special characters. `name` has the same value. */
  file: string;
  name: string;
  size?: number;
  type?: string;
  /**
   * How many percent of the file have been uploaded. Undefined if the file's size is unknown. The number can exceed
   * 100, because an upload is a little larger than its file.
   */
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

/**
 * Returns how many percent of a file have been uploaded, without decimals. Returns undefined if the file's size is
 * unknown.
 */
export function percentOf(loaded: number, size = 0): number | undefined {
  return size > 0 ? Math.trunc((loaded / size) * 100) : undefined;
}

export function getProgressColor(percent = 0): string {
  if (percent <= 25) return Colors.geraldine;
  return percent <= 96 ? Colors.energyYellow : Colors.yellowGreen;
}

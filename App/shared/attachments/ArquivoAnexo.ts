import type {PickedDocument} from '@/core/platform/files/documentPicker';
import {removerCaracteresEspeciaisEAcentos} from '@/core/texts/accents';
import {Colors} from '@/theme/Colors';

export interface ArquivoAnexo<Uploaded = unknown> {
  uri: string;
  /** Without accents and special characters, like `name`. */
  file: string;
  name: string;
  size?: number;
  type?: string;
  /** Undefined while a file of unknown size is uploaded. Can exceed 100, because an upload is a little larger than its file. */
  percent?: number;
  extension: string;
  /** The server's answer to the upload. */
  uploaded?: Uploaded | null;
}

export const AnexoLayout = {REDUZIDO: 0, PADRAO: 1, OFFLINE: 2} as const;

export function createArquivoAnexo({uri, name, size, mimeType}: PickedDocument): ArquivoAnexo<never> {
  const cleanName = removerCaracteresEspeciaisEAcentos(name);
  const extension = name.slice(name.lastIndexOf('.') + 1);
  return {uri, file: cleanName, name: cleanName, size, type: mimeType, percent: 0, extension, uploaded: null};
}

export function percentOf(loaded: number, size = 0): number | undefined {
  return size > 0 ? Math.trunc((loaded / size) * 100) : undefined;
}

export function getProgressColor(percent = 0): string {
  if (percent <= 25) return Colors.geraldine;
  return percent <= 96 ? Colors.energyYellow : Colors.yellowGreen;
}

import {useSyncExternalStore} from 'react';

import type {ArquivoAnexo} from './ArquivoAnexo';

const emCurso = new Set<ArquivoAnexo>();
const ouvintes = new Set<() => void>();
const avisar = () => ouvintes.forEach(ouvinte => ouvinte());

function ouvir(ouvinte: () => void) {
  ouvintes.add(ouvinte);
  return () => void ouvintes.delete(ouvinte);
}

/** Counts the file as being sent until that settles; its failure is the form's to report. */
export async function acompanharEnvio(arquivo: ArquivoAnexo, envio: unknown): Promise<void> {
  emCurso.add(arquivo);
  avisar();
  await Promise.resolve(envio).catch(() => undefined);
  emCurso.delete(arquivo);
  avisar();
}

export const useEnviando = (arquivo: ArquivoAnexo | undefined): boolean =>
  useSyncExternalStore(ouvir, () => arquivo !== undefined && emCurso.has(arquivo));

import {useSyncExternalStore} from 'react';

import type {ArquivoAnexo} from './ArquivoAnexo';

const emCurso = new Map<ArquivoAnexo, Promise<unknown>>();
const ouvintes = new Set<() => void>();
const avisar = () => ouvintes.forEach(ouvinte => ouvinte());

function ouvir(ouvinte: () => void) {
  ouvintes.add(ouvinte);
  return () => void ouvintes.delete(ouvinte);
}

/** Counts the file as being sent until that settles; its failure is the form's to report. */
export async function acompanharEnvio(arquivo: ArquivoAnexo, envio: unknown): Promise<void> {
  const fim = Promise.resolve(envio).catch(() => undefined);
  emCurso.set(arquivo, fim);
  avisar();
  await fim;
  emCurso.delete(arquivo);
  avisar();
}

/** For whoever needs the file on the server before he goes on: at once when it isn't on its way. */
export const fimDoEnvio = async (arquivo: ArquivoAnexo): Promise<void> => void (await emCurso.get(arquivo));

export const useEnviando = (arquivo: ArquivoAnexo | undefined): boolean =>
  useSyncExternalStore(ouvir, () => arquivo !== undefined && emCurso.has(arquivo));

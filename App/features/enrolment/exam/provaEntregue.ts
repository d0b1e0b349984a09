import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {keptForStudent} from '@/core/session/keptForStudent';

/** No selection process takes longer. */
const UM_ANO = 365 * 24 * 60 * 60 * 1000;
const entregues = keptForStudent<object>('vestibularesEntregues', UM_ANO);

/** Call `anotar` before the last answer is sent. While this note exists, no new attempt discards the exam. */
export async function provaEntregue({cdCandidato, cdConcurso}: InscricaoCaptacao) {
  const notas = await entregues();
  const chave = `${cdCandidato} ${cdConcurso}`;
  return {
    isAnotada: (): boolean => notas.read(chave) !== undefined,
    anotar: (): Promise<void> => notas.keep(chave, {}),
    esquecer: (): Promise<void> => notas.forget(chave),
  };
}

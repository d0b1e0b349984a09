import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {keptForStudent} from '@/core/session/keptForStudent';

/** How long the phone remembers that an applicant has answered the exam. No selection process takes longer. */
const UM_ANO = 365 * 24 * 60 * 60 * 1000;
const entregues = keptForStudent<object>('vestibularesEntregues', UM_ANO);

/**
 * Gives functions that store, read and delete a note on the phone: that the applicant has answered the whole exam.
 * The note is written before the last answer is sent. As long as it exists, the exam is never discarded for a new
 * attempt, because the applicant may have passed it.
 */
export async function provaEntregue({cdCandidato, cdConcurso}: InscricaoCaptacao) {
  const notas = await entregues();
  const chave = `${cdCandidato} ${cdConcurso}`;
  return {
    isAnotada: (): boolean => notas.read(chave) !== undefined,
    anotar: (): Promise<void> => notas.keep(chave, {}),
    esquecer: (): Promise<void> => notas.forget(chave),
  };
}

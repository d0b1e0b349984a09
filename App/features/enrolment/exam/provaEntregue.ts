import type {InscricaoCaptacao} from '../../../api/gateway/candidatoTypes';
import {keptForStudent} from '../../../core/session/keptForStudent';

/** Longer than any selection process. */
const UM_ANO = 365 * 24 * 60 * 60 * 1000;
const entregues = keptForStudent<object>('vestibularesEntregues', UM_ANO);

/**
 * That the exam of an application is handed in, noted before its last answer goes out. While the note stands the exam
 * is never discarded for a new attempt, whatever became of its result: it may be passed.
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

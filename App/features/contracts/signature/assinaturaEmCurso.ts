import {naSessao} from '../../../core/session/naSessao';

/** Where a signature leads; nothing when it has failed. */
export type Fim = 'DocumentosAssinaturaAguardandoScreen' | 'AssinaturaConcluidaScreen' | undefined;

let emCurso: {isAtual: () => boolean; fim: Promise<Fim>} | undefined;

/**
 * Ends with this student's signature on its way, at once without one. Whoever leaves the screen and comes back meanwhile
 * must not be asked to sign again.
 */
export const fimDaAssinatura = async (): Promise<Fim> => (emCurso?.isAtual() ? emCurso.fim : undefined);

export async function acompanharAssinatura(fim: Promise<Fim>): Promise<Fim> {
  const esta = {isAtual: naSessao(), fim};
  emCurso = esta;
  try {
    return await fim;
  } finally {
    if (emCurso === esta) emCurso = undefined;
  }
}

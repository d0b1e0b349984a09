import {operations} from '@/core/hooks/operations';

/** The screen that opens after a signature: the guardian still has to sign, or the contract is signed. */
export type TelaDoFim = 'DocumentosAssinaturaAguardandoScreen' | 'AssinaturaConcluidaScreen';

/**
 * The result of a signature. If both `tela` and `hasFailed` are missing, the app couldn't find out whether the
 * signature has arrived, and the student has already been told so.
 */
export interface Fim {
  tela?: TelaDoFim;
  hasFailed?: boolean;
}

const NOME = 'assinatura do contrato';

/**
 * The signature that is being sent, together with the steps that follow it. One of these steps tells the server that
 * the student no longer has to sign before using the app. There is at most one such signature in the whole app.
 */
export const assinaturaEmCurso = {
  iniciar: (assinar: () => Promise<Fim>): Promise<Fim> => operations.join(NOME, assinar),
  /**
   * Waits until a running signature has ended and gives the screen to open after it. Gives undefined if no signature
   * is running.
   */
  fim: async () => ((await operations.ended(NOME)) as Fim | undefined)?.tela,
};

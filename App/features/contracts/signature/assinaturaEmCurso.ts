import {operations} from '@/core/hooks/operations';

export type TelaDoFim = 'DocumentosAssinaturaAguardandoScreen' | 'AssinaturaConcluidaScreen';

/** After an uncertain outcome there is neither a screen nor a failure. */
export interface Fim {
  tela?: TelaDoFim;
  hasFailed?: boolean;
}

const NOME = 'assinatura do contrato';

/** Includes the steps after the signature, such as removing the access rule that asked for it. */
export const assinaturaEmCurso = {
  iniciar: (assinar: () => Promise<Fim>): Promise<Fim> => operations.join(NOME, assinar),
  /** Waits for a running signature and gives the screen to open after it. */
  fim: async () => ((await operations.ended(NOME)) as Fim | undefined)?.tela,
};

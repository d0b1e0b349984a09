import {operations} from '../../../core/hooks/operations';

/** Where a signature leads: a guardian still has to sign, or all is done. */
export type TelaDoFim = 'DocumentosAssinaturaAguardandoScreen' | 'AssinaturaConcluidaScreen';

/** What became of a signature. One that neither leads on nor has failed is in doubt, and the student knows. */
export interface Fim {
  tela?: TelaDoFim;
  flFalhou?: boolean;
}

const NOME = 'assinatura do contrato';

/** The student's signature, with all that follows it. */
export const assinaturaEmCurso = {
  iniciar: (assinar: () => Promise<Fim>): Promise<Fim> => operations.join(NOME, assinar),
  /** Ends with the one under way, and tells where it leads. */
  fim: async () => ((await operations.ended(NOME)) as Fim | undefined)?.tela,
};

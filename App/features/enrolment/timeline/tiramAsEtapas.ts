import type {CampanhaAtiva} from '@/api/gateway/captacaoTypes';
import {mensagemDoPagamento} from '../steps/payment/mensagemDoPagamento';
import type {PassoFeito} from './ditoAoCandidato';
import type {SituacaoLida} from './SituacaoLida';

type Leitura = PassoFeito | 'mensalidade' | 'aluno' | 'campanhas';
/**
 * Which requests have failed: "cedo" while the steps were still loading, "tarde" when the steps were already visible.
 */
export type Falhas = Partial<Record<Leitura, 'cedo' | 'tarde' | false>>;

/**
 * Whether the failed requests make it necessary to replace the steps by an error. The applicant then loses the files
 * chosen in the steps, so it happens only if a step needs the missing data.
 */
export const tiramAsEtapas = (
  {aluno, campanhas, ...dosPassos}: Falhas,
  lida: SituacaoLida,
  conhecidas: CampanhaAtiva[] | undefined,
): boolean =>
  Object.values(dosPassos).some(Boolean) ||
  aluno === 'cedo' ||
  // During some campaigns the first fee is free. As long as the app doesn't know the active campaigns, the buttons
  // for paying the fee stay disabled, so the applicant needs the error with its button for loading again.
  (!conhecidas && (campanhas === 'cedo' || (campanhas === 'tarde' && !mensagemDoPagamento(lida))));

import type {CampanhaAtiva} from '@/api/gateway/captacaoTypes';
import {mensagemDoPagamento} from '../steps/payment/mensagemDoPagamento';
import type {PassoFeito} from './ditoAoCandidato';
import type {SituacaoLida} from './SituacaoLida';

type Leitura = PassoFeito | 'mensalidade' | 'aluno' | 'campanhas';
/** "cedo": while the steps were still loading. "tarde": when they were already visible. */
export type Falhas = Partial<Record<Leitura, 'cedo' | 'tarde' | false>>;

/** An error in place of the steps loses the files chosen there, so it must be necessary. */
export const tiramAsEtapas = (
  {aluno, campanhas, ...dosPassos}: Falhas,
  lida: SituacaoLida,
  conhecidas: CampanhaAtiva[] | undefined,
): boolean =>
  Object.values(dosPassos).some(Boolean) ||
  aluno === 'cedo' ||
  // Until the campaigns are known nobody can pay, so the applicant needs the error and its button to retry.
  (!conhecidas && (campanhas === 'cedo' || (campanhas === 'tarde' && !mensagemDoPagamento(lida))));

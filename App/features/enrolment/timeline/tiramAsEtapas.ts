import type {CampanhaAtiva} from '../../../api/gateway/captacaoTypes';
import {mensagemDoPagamento} from '../steps/payment/mensagemDoPagamento';
import type {PassoFeito} from './ditoAoCandidato';
import type {SituacaoLida} from './SituacaoLida';

type Leitura = PassoFeito | 'mensalidade' | 'aluno' | 'campanhas';
/** What failed to be read: while everything was being loaded, or with the steps already there. */
export type Falhas = Partial<Record<Leitura, 'cedo' | 'tarde' | false>>;

/** Whoever is busy with the steps loses them, and the files picked there, only for what a step needs. */
export const tiramAsEtapas = (
  {aluno, campanhas, ...dosPassos}: Falhas,
  lida: SituacaoLida,
  conhecidas: CampanhaAtiva[] | undefined,
): boolean =>
  Object.values(dosPassos).some(Boolean) ||
  aluno === 'cedo' ||
  // The buttons that pay the fee wait for the campaigns.
  (!conhecidas && (campanhas === 'cedo' || (campanhas === 'tarde' && !mensagemDoPagamento(lida))));

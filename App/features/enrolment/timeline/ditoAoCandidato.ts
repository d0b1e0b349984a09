import type {Codigo} from '@/api/types';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import {lerAproveitamento, lerComprovanteVinculo, lerSelfie, lerVestibular} from './lerSituacao';
import type {SituacaoLida} from './SituacaoLida';

/**
 * The things that an applicant can do here, such as passing the exam. The value of each is the data that the server
 * will send once it knows that the applicant has done it.
 */
const feito = {
  vestibular: lerVestibular({'0': {flVestibular: '1', flAprovado: '1'}}, false),
  aproveitamento: lerAproveitamento({'0': {situacao: 'ABERTO'}}),
  comprovante: lerComprovanteVinculo({'0': {stAnalise: 'AGUARDANDO ANALISE'}}),
  selfie: lerSelfie({'0': {stAnalise: 'AGUARDANDO ANALISE'}}),
};
export type PassoFeito = keyof typeof feito;

/** Whether the server's data already shows what the applicant has done: it is under analysis, or it was accepted. */
const isConhecido: Record<PassoFeito, (lida: SituacaoLida) => boolean | undefined> = {
  vestibular: ({flVestibularPendente}) => flVestibularPendente === false,
  aproveitamento: ({flAproveitamentoEmAnalise, flAproveitamentoDeferido}) =>
    flAproveitamentoEmAnalise || flAproveitamentoDeferido,
  comprovante: ({flComprovanteVinculoEmAnalise, flComprovanteVinculoDeferido}) =>
    flComprovanteVinculoEmAnalise || flComprovanteVinculoDeferido,
  selfie: ({flSelfieAguardandoAnalise, flSelfieDeferido}) => flSelfieAguardandoAnalise || flSelfieDeferido,
};

const dito = toldAsDone<SituacaoLida>();

/**
 * Keeps showing as done what the applicant has just done successfully, because the university's systems learn of it
 * only later.
 */
export const ditoAoCandidato = {
  /**
   * Remembers that the applicant has done this step. Gives the fields of the applicant's data that change with it, as
   * the server will send them once it knows.
   */
  contar: (passo: PassoFeito, candidato: Codigo): SituacaoLida => {
    dito.tell(`${passo} ${candidato}`, lida =>
      isConhecido[passo](lida) ? lida : {...lida, ...feito[passo]},
    );
    return feito[passo];
  },
  sobre: (lida: SituacaoLida, passo: PassoFeito, candidato: Codigo): SituacaoLida =>
    dito.over(lida, feito => feito === `${passo} ${candidato}`),
};

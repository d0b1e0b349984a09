import type {Codigo} from '../../../api/types';
import {toldAsDone} from '../../../core/hooks/toldAsDone';
import {lerAproveitamento, lerComprovanteVinculo, lerSelfie, lerVestibular} from './lerSituacao';
import type {SituacaoLida} from './SituacaoLida';

/** The record of each step as it will read once the university knows what the applicant has done. */
const feito = {
  vestibular: lerVestibular({'0': {flVestibular: '1', flAprovado: '1'}}, false),
  aproveitamento: lerAproveitamento({'0': {situacao: 'ABERTO'}}),
  comprovante: lerComprovanteVinculo({'0': {stAnalise: 'AGUARDANDO ANALISE'}}),
  selfie: lerSelfie({'0': {stAnalise: 'AGUARDANDO ANALISE'}}),
};
export type PassoFeito = keyof typeof feito;

/** Sent and under analysis, or decided well already. */
const isConhecido: Record<PassoFeito, (lida: SituacaoLida) => boolean | undefined> = {
  vestibular: ({flVestibularPendente}) => flVestibularPendente === false,
  aproveitamento: ({flAproveitamentoEmAnalise, flAproveitamentoDeferido}) =>
    flAproveitamentoEmAnalise || flAproveitamentoDeferido,
  comprovante: ({flComprovanteVinculoEmAnalise, flComprovanteVinculoDeferido}) =>
    flComprovanteVinculoEmAnalise || flComprovanteVinculoDeferido,
  selfie: ({flSelfieAguardandoAnalise, flSelfieDeferido}) => flSelfieAguardandoAnalise || flSelfieDeferido,
};

const dito = toldAsDone<SituacaoLida>();

/** What an applicant has been told as done stays done in the steps, which learn of it late. */
export const ditoAoCandidato = {
  /** Gives the step's record as it will read. */
  contar: (passo: PassoFeito, candidato: Codigo): SituacaoLida => {
    dito.tell(`${passo} ${candidato}`, lida =>
      isConhecido[passo](lida) ? lida : {...lida, ...feito[passo]},
    );
    return feito[passo];
  },
  sobre: (lida: SituacaoLida, passo: PassoFeito, candidato: Codigo): SituacaoLida =>
    dito.over(lida, feito => feito === `${passo} ${candidato}`),
};

import type {Codigo} from '@/api/types';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import {lerAproveitamento, lerComprovanteVinculo, lerSelfie, lerVestibular} from './lerSituacao';
import type {SituacaoLida} from './SituacaoLida';

/** What the server will send once it knows that the applicant has done a step. */
const feito = {
  vestibular: lerVestibular({'0': {flVestibular: '1', flAprovado: '1'}}, false),
  aproveitamento: lerAproveitamento({'0': {situacao: 'ABERTO'}}),
  comprovante: lerComprovanteVinculo({'0': {stAnalise: 'AGUARDANDO ANALISE'}}),
  selfie: lerSelfie({'0': {stAnalise: 'AGUARDANDO ANALISE'}}),
};
export type PassoFeito = keyof typeof feito;

const isConhecido: Record<PassoFeito, (lida: SituacaoLida) => boolean | undefined> = {
  vestibular: ({flVestibularPendente}) => flVestibularPendente === false,
  aproveitamento: ({flAproveitamentoEmAnalise, flAproveitamentoDeferido}) =>
    flAproveitamentoEmAnalise || flAproveitamentoDeferido,
  comprovante: ({flComprovanteVinculoEmAnalise, flComprovanteVinculoDeferido}) =>
    flComprovanteVinculoEmAnalise || flComprovanteVinculoDeferido,
  selfie: ({flSelfieAguardandoAnalise, flSelfieDeferido}) => flSelfieAguardandoAnalise || flSelfieDeferido,
};

const dito = toldAsDone<SituacaoLida>();

/** The university's systems learn only later of what the applicant has just done. */
export const ditoAoCandidato = {
  contar: (passo: PassoFeito, candidato: Codigo): SituacaoLida => {
    dito.tell(`${passo} ${candidato}`, lida =>
      isConhecido[passo](lida) ? lida : {...lida, ...feito[passo]},
    );
    return feito[passo];
  },
  sobre: (lida: SituacaoLida, passo: PassoFeito, candidato: Codigo): SituacaoLida =>
    dito.over(lida, feito => feito === `${passo} ${candidato}`),
};

import type {Codigo} from '@/api/types';
import {isSame} from '@/core/basics/isSame';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import {session} from '@/core/session/session';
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

const dito = toldAsDone<SituacaoLida>();
const ultimasLidas = new Map<string, SituacaoLida>();
session.onRaise(() => ultimasLidas.clear());

/** The university's systems learn only later of what the applicant has just done. */
export const ditoAoCandidato = {
  contar: (passo: PassoFeito, candidato: Codigo): SituacaoLida => {
    const chave = `${passo} ${candidato}`;
    const antes = ultimasLidas.get(chave);
    dito.tell(chave, lida => (isSame(lida, antes) ? {...lida, ...feito[passo]} : lida));
    return feito[passo];
  },
  sobre: (lida: SituacaoLida, passo: PassoFeito, candidato: Codigo): SituacaoLida => {
    const chave = `${passo} ${candidato}`;
    ultimasLidas.set(chave, lida);
    return dito.over(lida, outra => outra === chave);
  },
};

/*
 * Gathers the log events of the exam booking screen under fixed names. Booking and cancelling each
 * have a success and an error event with the same itemTela, and the error event adds retorno.
 * Callers get nothing back, so they can't wait for the logging.
 */
import type {Codigo} from '@/api/types';
import {screenEvents} from '@/core/log/screenEvents';

const {logEvent, useLogOpening} = screenEvents('AgendamentoAvaliacaoDigitalScreen');

export {useLogOpening as useAcessoTela};

/**
 * Allows a missing code, so callers can pass an optional field as it is.
 */
type Conteudo = Codigo | null | undefined;

export const agendamentoLog = {
  acessouFaq: () => void logEvent('ACESSO', {conteudo: 'ACESSOU O FAQ AGTO'}),
  editar: (conteudo: Conteudo) => void logEvent('EDITAR', {conteudo, itemTela: 'BOTAO - EDITAR AGENDAMENTO'}),
  realizarAvaliacao: (conteudo: Conteudo) =>
    void logEvent('ACESSAR', {conteudo, itemTela: 'ACESSAR A AVALIACAO'}),
  cancelou: (conteudo: Conteudo) =>
    void logEvent('EXCLUIR', {conteudo, itemTela: 'BOTAO - CANCELAR AGENDAMENTO'}),
  erroAoCancelar: (conteudo: Conteudo, retorno: string) =>
    void logEvent('ERRO', {conteudo, retorno, itemTela: 'BOTAO - CANCELAR AGENDAMENTO'}),
  agendou: (conteudo: Conteudo) =>
    void logEvent('AGENDAR', {conteudo, itemTela: 'BOTAO - AGENDAR AVALIACAO'}),
  erroAoAgendar: (conteudo: Conteudo, retorno: string) =>
    void logEvent('ERRO', {conteudo, retorno, itemTela: 'BOTAO - AGENDAR AVALIACAO'}),
};

import type {Codigo} from '../../../api/types';
import {eventosDaTela} from '../../../core/log/eventosDaTela';

const {registrar, useAcessoTela} = eventosDaTela('AgendamentoAvaliacaoDigitalScreen');

export {useAcessoTela};

type Conteudo = Codigo | null | undefined;

/** The usage events of the exam list, its cancellations and the bookings that start from it. */
export const agendamentoLog = {
  acessouFaq: () => void registrar('ACESSO', {conteudo: 'ACESSOU O FAQ AGTO'}),
  editar: (conteudo: Conteudo) =>
    void registrar('EDITAR', {conteudo, itemTela: 'BOTAO - EDITAR AGENDAMENTO'}),
  realizarAvaliacao: (conteudo: Conteudo) =>
    void registrar('ACESSAR', {conteudo, itemTela: 'ACESSAR A AVALIACAO'}),
  cancelou: (conteudo: Conteudo) =>
    void registrar('EXCLUIR', {conteudo, itemTela: 'BOTAO - CANCELAR AGENDAMENTO'}),
  erroAoCancelar: (conteudo: Conteudo, retorno: string) =>
    void registrar('ERRO', {conteudo, retorno, itemTela: 'BOTAO - CANCELAR AGENDAMENTO'}),
  agendou: (conteudo: Conteudo) =>
    void registrar('AGENDAR', {conteudo, itemTela: 'BOTAO - AGENDAR AVALIACAO'}),
  erroAoAgendar: (conteudo: Conteudo, retorno: string) =>
    void registrar('ERRO', {conteudo, retorno, itemTela: 'BOTAO - AGENDAR AVALIACAO'}),
};

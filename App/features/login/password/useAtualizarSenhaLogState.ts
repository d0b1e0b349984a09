/*
 * Builds the usage events of the password screen. Each one passes through `registrar`, which adds
 * the screen and the status, so the entries below state only what differs.
 */
import type {EventoBuilder} from '../../../core/log/eventoBuilder';
import {registrarEvento} from '../../../core/log/registrarEvento';

const registrar = (preencher: (evento: EventoBuilder) => EventoBuilder) =>
  registrarEvento(evento => preencher(evento).tela('AtualizarSenhaScreen').status(1));

/**
 * Returns a function instead of logging at once, so that `atualizou` and `saiu` register only when
 * called.
 */
const clicou = (itemTela: string) => () =>
  registrar(evento => evento.tipoEvento('CLICOU').tipoConteudo('BOTÃO').itemTela(itemTela));

const logInstance = {
  acessoTela: () => registrar(evento => evento.tipoEvento('ACESSO A TELA')),
  atualizou: clicou('BOTÃO ATUALIZAR'),
  erroAoAtualizar: (retorno: string) =>
    registrar(evento => evento.tipoEvento('ERRO').itemTela('BOTÃO ATUALIZAR').retorno(retorno)),
  saiu: clicou('BOTÃO SAIR'),
};

export const useAtualizarSenhaLogState = () => ({logInstance});

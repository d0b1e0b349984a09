/*
 * Gives the actions on a forum topic ready-made log events, so that callers pass at most a number
 * and the wording stays in one place.
 */
import {screenEvents} from '@/core/log/screenEvents';

const {logEvent} = screenEvents('ForumScreen');

/**
 * The first call fixes the type and the item, the second adds the content: `curtiu(42)` logs
 * `CURTIU` with `BOTÃO CURTIR` and 42. The result of `logEvent` is dropped, so the caller doesn't
 * wait for the log.
 */
const evento = (tipo: string, itemTela?: string) => (conteudo?: number) =>
  void logEvent(tipo, {tipoConteudo: 'FÓRUM', itemTela, conteudo});

/** Topics of the social room (`sala do café`) report the same events. */
export const ForumScreenLog = {
  acessoTela: evento('ACESSO AO TÓPICO'),
  marcou: evento('MARCOU', 'BOTÃO MARCAR'),
  desmarcou: evento('DESMARCOU', 'BOTÃO MARCAR'),
  curtiu: evento('CURTIU', 'BOTÃO CURTIR'),
  descurtiu: evento('DESCURTIU', 'BOTÃO CURTIR'),
  removeu: evento('REMOVEU', 'BOTÃO REMOVER'),
  editarIniciou: evento('INICIOU EDIÇÃO', 'BOTÃO EDITAR'),
  editarCancelar: evento('CANCELOU EDIÇÃO', 'BOTÃO EDITAR'),
  editarFinalizou: evento('FINALIZOU EDIÇÃO'),
  limpou: evento('LIMPAR CAMPO RESPOSTA', 'BOTÃO LIMPAR'),
  filtrou: evento('FILTROU MARCADAS', 'BOTÃO FILTRAR'),
  desfiltrou: evento('DESFILTROU MARCADAS', 'BOTÃO FILTRAR'),
  respondeu: evento('RESPONDEU', 'BOTÃO RESPONDER'),
  comentou: evento('COMENTOU'),
};

/*
 * Builds the log events for a student's opinion on a class and for the use of its video link. The
 * kind and short name are taken from the class once, so a caller passes just what differs.
 */
import type {Codigo} from '@/api/types';
import {screenEvents} from '@/core/log/screenEvents';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';

/** These events contain the kind of class in place of a screen's name. */
export function eventosDoPlayer({cdTipo, cdShortName: shortname}: DadosAulaPlayer) {
  const {logEvent} = screenEvents(cdTipo);
  // Shared by both opinions: `itemTela` tells them apart, and a dislike adds its reason as
  // `retorno`.
  const opiniao = {tipoConteudo: 'LIKE/DISLIKE', shortname};
  return {
    like: (conteudo: Codigo) => void logEvent('CLICOU', {...opiniao, itemTela: 'CURTIU', conteudo}),
    dislike: (conteudo: Codigo, retorno: string) =>
      void logEvent('CLICOU', {...opiniao, itemTela: 'NAO CURTIU', conteudo, retorno}),
    copiouLinkDoVideo: (conteudo: string) =>
      void logEvent('COPIOU LINK DO VÍDEO', {tipoConteudo: 'AULA', conteudo, shortname}),
    abriuLinkNavegador: (conteudo: string) =>
      void logEvent('ACESSO LINK EXTERNO', {tipoConteudo: 'AULA', conteudo, shortname}),
  };
}

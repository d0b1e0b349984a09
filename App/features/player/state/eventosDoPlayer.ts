import type {Codigo} from '@/api/types';
import {screenEvents} from '@/core/log/screenEvents';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';

/**
 * Reports what the student does in the player as usage events. In place of a screen's name, these events contain the
 * kind of class (`cdTipo`).
 */
export function eventosDoPlayer({cdTipo, cdShortName: shortname}: DadosAulaPlayer) {
  const {logEvent} = screenEvents(cdTipo);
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

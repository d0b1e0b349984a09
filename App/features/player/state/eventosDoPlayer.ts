import type {Codigo} from '../../../api/types';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';

/** The usage events of the player. They contain the kind of class where other events have the name of a screen. */
export function eventosDoPlayer({cdTipo, cdShortName: shortname}: DadosAulaPlayer) {
  const {registrar} = eventosDaTela(cdTipo);
  const opiniao = {tipoConteudo: 'LIKE/DISLIKE', shortname};
  return {
    like: (conteudo: Codigo) => void registrar('CLICOU', {...opiniao, itemTela: 'CURTIU', conteudo}),
    dislike: (conteudo: Codigo, retorno: string) =>
      void registrar('CLICOU', {...opiniao, itemTela: 'NAO CURTIU', conteudo, retorno}),
    copiouLinkDoVideo: (conteudo: string) =>
      void registrar('COPIOU LINK DO VÍDEO', {tipoConteudo: 'AULA', conteudo, shortname}),
    abriuLinkNavegador: (conteudo: string) =>
      void registrar('ACESSO LINK EXTERNO', {tipoConteudo: 'AULA', conteudo, shortname}),
  };
}

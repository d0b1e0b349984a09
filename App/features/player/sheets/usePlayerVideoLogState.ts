import type {Codigo} from '../../../api/types';
import {eventosDaTela} from '../../../core/log/eventosDaTela';

/** The usage events of the video: full screen and failed playback. */
export function usePlayerVideoLogState(cdTela = '', cdShortName = '', cdTipo = '') {
  const {registrar} = eventosDaTela(cdTela);
  return {
    entrouFullScreen: (id: Codigo) =>
      void registrar('MAXIMIZOU VÍDEO', {tipoConteudo: 'AULA', conteudo: id, shortname: cdShortName}),
    saiuFullScreen: (id: Codigo) =>
      void registrar('RESTAUROU VÍDEO', {tipoConteudo: 'AULA', conteudo: id, shortname: cdShortName}),
    erroReproducao: (endereco: string) =>
      void registrar('ERRO', {tipoConteudo: `AULA ${cdTipo}`, itemTela: endereco, shortname: cdShortName}),
  };
}

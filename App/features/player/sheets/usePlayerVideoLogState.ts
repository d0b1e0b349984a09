/*
 * Builds the log events of the video player for one screen: entering full screen, leaving it, and
 * a playback error. The results are discarded with `void`, so a caller can't wait for the logging.
 */
import type {Codigo} from '@/api/types';
import {screenEvents} from '@/core/log/screenEvents';

export function usePlayerVideoLogState(cdTela = '', cdShortName = '', cdTipo = '') {
  const {logEvent} = screenEvents(cdTela);
  return {
    entrouFullScreen: (id: Codigo) =>
      void logEvent('MAXIMIZOU VÍDEO', {tipoConteudo: 'AULA', conteudo: id, shortname: cdShortName}),
    saiuFullScreen: (id: Codigo) =>
      void logEvent('RESTAUROU VÍDEO', {tipoConteudo: 'AULA', conteudo: id, shortname: cdShortName}),
    erroReproducao: (endereco: string) =>
      void logEvent('ERRO', {tipoConteudo: `AULA ${cdTipo}`, itemTela: endereco, shortname: cdShortName}),
  };
}

/*
 * Gathers the requests for on-demand classes behind names for the player, passing the answers on
 * unchanged; callers have to check `ok` themselves.
 */
import {mainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';
import type {Codigo} from '@/api/types';

/**
 * Sent as the first argument of each request for template links, before the class.
 */
const TIPO_LINKS = 2;

export const useAulasSobDemandaService = once(() => {
  const api = mainApi();
  return {
    buscarTemplateLinksAulasSobDemanda: (aula: Codigo) =>
      api.getTemplateLinksAulasSobDemanda(TIPO_LINKS, aula),
    buscarTransmissao: (aula: Codigo) => api.getTransmissao(aula),
    marcarAulaComoVisualizado: (cdUsuario: string, aula: Codigo) =>
      api.postAulaSobDemandaVisualizado({cdUsuario, aula}),
    gravarLogAulaSobdemandaPortal: api.logAulaSobDemanda,
  };
});

/*
 * Gathers four lists about one structured class, requested one after another, where a failed list
 * doesn't discard the others.
 */
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import type {ApiResponse} from '@/core/http/types';

async function lista<T>(resposta: Promise<ApiResponse<T[]>>): Promise<T[] | undefined> {
  const {ok, data} = await resposta;
  return ok ? (data ?? []) : undefined;
}

export async function buscarDetalheDaAula(idPeConteudo: Codigo) {
  const api = mainApi();
  const data = {
    orientacaoAula: await lista(api.getOrientacaoAulaEstruturada(idPeConteudo)),
    materialEstudo: await lista(api.getMaterialEstudoAulaEstruturada(idPeConteudo)),
    habilidadesCompetencias: await lista(api.getHabilidadesCompetenciasAulaEstruturada(idPeConteudo)),
    livrosReferencias: await lista(api.getLivrosReferenciasEstudoAulaEstruturada(idPeConteudo)),
  };
  // A failed list is undefined but an empty one is [], which is truthy, so a single success with
  // no records still gives ok: true.
  return {ok: Object.values(data).some(Boolean), data};
}

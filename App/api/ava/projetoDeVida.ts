import {asList, asRecord, asReply} from '@/core/http/bodies';
import {path} from '@/core/http/path';
import type {ApiClient, ApiResponse} from '@/core/http/types';
import type {Codigo} from '../types';

export interface FotoPlanoDeEstudo {
  ID_PLANO_DE_ESTUDO_FOTOS?: Codigo | null;
  NM_ARQUIVO?: string | null;
  /** "1" from the start of the course, "2" from its end. */
  TP_FOTO: string;
}

export interface AliadoPlanoDeEstudo {
  /** Null until the server has saved the person. */
  ID_PLANO_DE_ESTUDO_ALIADOS?: Codigo | null;
  NM_ALIADO: string | null;
  TP_GRAU_PARENTESCO: string | null;
  NR_TELEFONE: string | null;
  NM_EMAIL: string | null;
}

export const projetoDeVidaEndpoints = (api: ApiClient) => ({
  /** The answer is a list or a record with the keys "1" and "2". */
  getInfoFotosProjetoDeVida: () =>
    api
      .get(path`/plano-de-estudo-fotos-aluno`)
      .then((answer): ApiResponse<FotoPlanoDeEstudo[] | Record<string, FotoPlanoDeEstudo>> =>
        Array.isArray(answer.data) ? asList(answer) : asRecord(answer),
      ),
  postFotoProjetoDeVida: (foto: FotoPlanoDeEstudo) => api.post(path`/plano-de-estudo-fotos`, foto),
  /** If `msg` is "false", the photo was not removed. */
  deleteFotoProjetoDeVida: ({idPlanoDeEstudoFotos}: {idPlanoDeEstudoFotos: Codigo}) =>
    api.delete(path`/plano-de-estudo-fotos/${idPlanoDeEstudoFotos}`).then(asReply<{msg?: string}>),

  getListAliadosProjetoDeVida: () =>
    api.get(path`/plano-de-estudo-aliados-aluno`).then(asList<AliadoPlanoDeEstudo>),
  postAliadosProjetoDeVida: (aliado: AliadoPlanoDeEstudo) =>
    api.post(path`/plano-de-estudo-aliados`, aliado).then(asRecord<{result?: AliadoPlanoDeEstudo}>),
  deleteAliadosProjetoDeVida: (idAliado: Codigo) =>
    api.delete(path`/plano-de-estudo-aliados-aluno/${idAliado}`),
});

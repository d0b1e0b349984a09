import {asList, asRecord, asReply} from '@/core/http/bodies';
import {path} from '@/core/http/path';
import type {ApiClient, ApiResponse} from '@/core/http/types';
import type {Codigo} from '../types';

export interface FotoPlanoDeEstudo {
  ID_PLANO_DE_ESTUDO_FOTOS?: Codigo | null;
  /** The photo's file name on the server that stores uploaded files. */
  NM_ARQUIVO?: string | null;
  /** Which photo this is: "1" for the one from the start of the course, "2" for the one from its end. */
  TP_FOTO: string;
}

export interface AliadoPlanoDeEstudo {
  /** Missing if the server hasn't saved this person yet. */
  ID_PLANO_DE_ESTUDO_ALIADOS?: Codigo | null;
  NM_ALIADO: string | null;
  TP_GRAU_PARENTESCO: string | null;
  NR_TELEFONE: string | null;
  NM_EMAIL: string | null;
}

/**
 * Endpoints for the subject `Projeto de Vida`, in which students plan their life and career: photos of the student,
 * and the people who support the student ("aliados"). The server calls this plan `plano-de-estudo`.
 */
export const projetoDeVidaEndpoints = (api: ApiClient) => ({
  /** The server sends either a list of photos or a record with the photos under "1" and "2". */
  getInfoFotosProjetoDeVida: () =>
    api
      .get(path`/plano-de-estudo-fotos-aluno`)
      .then((answer): ApiResponse<FotoPlanoDeEstudo[] | Record<string, FotoPlanoDeEstudo>> =>
        Array.isArray(answer.data) ? asList(answer) : asRecord(answer),
      ),
  postFotoProjetoDeVida: (foto: FotoPlanoDeEstudo) => api.post(path`/plano-de-estudo-fotos`, foto),
  /** If the answer's `msg` is "false", the photo was not removed. */
  deleteFotoProjetoDeVida: ({idPlanoDeEstudoFotos}: {idPlanoDeEstudoFotos: Codigo}) =>
    api.delete(path`/plano-de-estudo-fotos/${idPlanoDeEstudoFotos}`).then(asReply<{msg?: string}>),

  getListAliadosProjetoDeVida: () =>
    api.get(path`/plano-de-estudo-aliados-aluno`).then(asList<AliadoPlanoDeEstudo>),
  postAliadosProjetoDeVida: (aliado: AliadoPlanoDeEstudo) =>
    api.post(path`/plano-de-estudo-aliados`, aliado).then(asRecord<{result?: AliadoPlanoDeEstudo}>),
  deleteAliadosProjetoDeVida: (idAliado: Codigo) =>
    api.delete(path`/plano-de-estudo-aliados-aluno/${idAliado}`),
});

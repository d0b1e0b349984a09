/*
 * Loads and saves what a student did in the newcomers' area: videos watched, videos rated and
 * overall satisfaction. `buscarInteracoesEspacoCalouro` returns all of it in one record, and the
 * other requests change one part each. Satisfaction takes two steps, since the comment is added to
 * a score that already has an id.
 */
import {asList, asRecord} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../../types';

/**
 * Section and video together form the key, so both go with each view and each rating.
 */
interface Video {
  cdSecao: string;
  cdVideo: string;
}

export interface InteracaoEspacoCalouro extends Video {
  visualizado?: boolean | null;
  gostou?: boolean | null;
  observacao?: string | null;
}

export interface SatisfacaoEspacoCalouro {
  id: Codigo;
  /** From 1 to 5. */
  valor?: number | null;
  observacao?: string | null;
  podeAvaliarNovamente?: boolean | null;
  podeComentar?: boolean | null;
  mensagemComentario?: string | null;
}

export interface OpcaoSatisfacao {
  valor: number;
  descricao: string;
}

/**
 * All fields are optional here, so a caller can't count on getting an `id` or the new score back
 * and has to check for them.
 */
type RespostaSatisfacao = Partial<SatisfacaoEspacoCalouro> & {mensagem?: string | null};

/**
 * Either part may be missing, as for a student who has done nothing yet.
 */
export interface InteracoesEspacoCalouro {
  videos?: InteracaoEspacoCalouro[];
  satisfacao?: SatisfacaoEspacoCalouro | null;
}

const calouro = path`${raw(ApiPrefixes.objetoEnsinoBaseApi)}/ambientacao-espaco-calouro`;

export const espacoCalouroEndpoints = (api: ApiClient) => ({
  buscarInteracoesEspacoCalouro: () => api.get(path`${calouro}/`).then(asRecord<InteracoesEspacoCalouro>),
  salvarVisualizacaoEspacoCalouro: (visualizacao: Video & {visualizado: boolean}) =>
    api.post(path`${calouro}/visualizacao`, visualizacao),
  // `gostou` has to be given but may be null, which states explicitly that there is no verdict.
  // `observacao` may be left out.
  salvarAvaliacaoEspacoCalouro: (avaliacao: Video & {gostou: boolean | null; observacao?: string | null}) =>
    api.post(path`${calouro}/avaliacao`, avaliacao),

  buscarOpcoesSatisfacaoEspacoCalouro: () =>
    api.get(path`${calouro}/satisfacao/opcoes`).then(asList<OpcaoSatisfacao>),
  /** `dhCliente` is the phone's local time, as "yyyy-MM-ddTHH:mm:ss". */
  salvarSatisfacaoEspacoCalouro: (satisfacao: {valor: number; origem: 'APP'; dhCliente: string}) =>
    api.post(path`${calouro}/satisfacao`, satisfacao).then(asRecord<RespostaSatisfacao>),
  // `id` is that of the saved satisfaction, so the score has to be stored first. The PUT changes
  // its comment and leaves `valor` out.
  salvarComentarioSatisfacaoEspacoCalouro: (id: Codigo, comentario: {observacao: string}) =>
    api.put(path`${calouro}/satisfacao/${id}/observacao`, comentario).then(asRecord<RespostaSatisfacao>),
});

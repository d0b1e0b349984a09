/*
 * Lists the calls for student requests: choosing an area and subject, saving, searching,
 * exchanging files and rating. Each method builds its path, sends it through the given client and
 * passes the answer to asList or asRecord, which also sets the type the caller sees.
 */
import {asList, asRecord} from '@/core/http/bodies';
import {path} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import type {ArquivoSae} from '../main/lyceum/documentosTypes';
import type {Codigo} from '../types';
import type {
  AreaSae,
  AssuntoSae,
  AvaliacaoSolicitacaoSae,
  DownloadSae,
  FiltroSolicitacaoSae,
  ListaSolicitacoesSae,
  NovaSolicitacaoSae,
  StatusSae,
  UploadArquivoSae,
} from './saeTypes';

export const saeEndpoints = (api: ApiClient) => ({
  listaAreaSae: () => api.get(path`/sae/lista-area`).then(asList<AreaSae>),
  listaAssuntoSae: (idArea: Codigo) => api.get(path`/sae/lista-assunto/${idArea}`).then(asList<AssuntoSae>),
  // Takes no area, unlike listaAssuntoSae, so a search can offer subjects before an area is
  // chosen.
  listaAssuntoFiltroSae: () => api.get(path`/sae/lista-assunto-pesquisa`).then(asList<AssuntoSae>),
  listaStatusSae: () => api.get(path`/sae/lista-status`).then(asList<StatusSae>),

  listaSaeAluno: () => api.get(path`/sae/lista-solicitacoes-aluno`).then(asRecord<ListaSolicitacoesSae>),
  // A POST, because the filter travels as the body; the answer has the same type as the unfiltered
  // list.
  listSaeAlunoFiltrado: (filtro: FiltroSolicitacaoSae) =>
    api.post(path`/sae/pesquisa-solicitacao`, filtro).then(asRecord<ListaSolicitacoesSae>),

  salvaSae: (solicitacao: NovaSolicitacaoSae) =>
    api.post(path`/sae/salva-solicitacao`, solicitacao).then(asRecord<{solicitacao?: Codigo}>),
  // The answer's key is typed as `sucess`, with one c at the end, and may be absent.
  uploadArquivoSae: (arquivo: UploadArquivoSae) =>
    api.post(path`/sae/uploadArquivo`, arquivo, {holdsFile: true}).then(asRecord<{sucess?: boolean}>),
  // Here the file is in the answer, not in the body, yet the call carries `holdsFile` just like
  // the upload.
  baixarArquivoSae: (arquivo: ArquivoSae & {idSolicitacao: Codigo}) =>
    api.post(path`/sae/download-arquivo-sae`, arquivo, {holdsFile: true}).then(asRecord<DownloadSae>),

  getIsAvaliado: (idSolicitacao: Codigo) =>
    api.get(path`/sae/isAvaliado/${idSolicitacao}`).then(asRecord<{isAvaliado?: boolean}>),
  /** Without `mensagem` in the answer the rating was not saved. */
  salvaAvaliacaoSae: (avaliacao: AvaliacaoSolicitacaoSae) =>
    api.post(path`/sae/salva-avaliacao`, avaliacao).then(asRecord<{mensagem?: string}>),
});

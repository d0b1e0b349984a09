import {path} from '../../core/http/path';
import type {ApiClient} from '../../core/http/types';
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

/** Tickets of the student-support desk. */
export const saeEndpoints = (api: ApiClient) => ({
  listaAreaSae: () => api.get<AreaSae[]>(path`/sae/lista-area`),
  listaAssuntoSae: (idArea: Codigo) => api.get<AssuntoSae[]>(path`/sae/lista-assunto/${idArea}`),
  listaAssuntoFiltroSae: () => api.get<AssuntoSae[]>(path`/sae/lista-assunto-pesquisa`),
  listaStatusSae: () => api.get<StatusSae[]>(path`/sae/lista-status`),

  listaSaeAluno: () => api.get<ListaSolicitacoesSae>(path`/sae/lista-solicitacoes-aluno`),
  listSaeAlunoFiltrado: (filtro: FiltroSolicitacaoSae) =>
    api.post<ListaSolicitacoesSae>(path`/sae/pesquisa-solicitacao`, filtro),

  /** `solicitacao` is the new ticket's protocol number. */
  salvaSae: (solicitacao: NovaSolicitacaoSae) =>
    api.post<{solicitacao?: Codigo}>(path`/sae/salva-solicitacao`, solicitacao),
  uploadArquivoSae: (arquivo: UploadArquivoSae) =>
    api.post<{sucess?: boolean}>(path`/sae/uploadArquivo`, arquivo),
  baixarArquivoSae: (arquivo: ArquivoSae & {idSolicitacao: Codigo}) =>
    api.post<DownloadSae>(path`/sae/download-arquivo-sae`, arquivo),

  getIsAvaliado: (idSolicitacao: Codigo) =>
    api.get<{isAvaliado?: boolean}>(path`/sae/isAvaliado/${idSolicitacao}`),
  /** Without `mensagem` the rating was not saved. */
  salvaAvaliacaoSae: (avaliacao: AvaliacaoSolicitacaoSae) =>
    api.post<{mensagem?: string}>(path`/sae/salva-avaliacao`, avaliacao),
});

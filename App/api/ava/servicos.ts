import {path} from '../../core/http/path';
import type {ApiClient} from '../../core/http/types';
import type {DadosCadastrais} from '../main/lyceum/cadastroTypes';
import type {Codigo} from '../types';
import type {
  AceiteContrato,
  AcordoGerado,
  AlteracaoSenha,
  AssinaturaContrato,
  AvaliacaoServico,
  CertificadoAtivCompl,
  Contrato,
  ContratoNew,
  LinhaDigitavel,
  ServicoAndamento,
  TemplateLink,
} from './servicosTypes';

/** Service requests, contracts, payments, class links and the password. */
export const servicosEndpoints = (api: ApiClient) => ({
  getServicos: () => api.get<ServicoAndamento[]>(path`/servicos/andamento_servico`),
  avaliarServico: (avaliacao: AvaliacaoServico) => api.post(path`/servicos/satisfacao_servicos`, avaliacao),

  getContratoNew: () => api.get<ContratoNew>(path`/administrativo/contrato-new`),
  /** Signed when the answer is a text that ends in ".pdf". */
  postContratoBry: (assinatura: AssinaturaContrato) =>
    api.post<string>(path`/servicos/post-contrato-bry`, assinatura),
  postContratoBryNew: (assinatura: AssinaturaContrato) =>
    api.post<string>(path`/servicos/post-contrato-bry-new`, assinatura),
  /** The status as a text. */
  consultaContratoAssinado: () =>
    api.post<string>(path`/servicos/contrato_assinado`, {
      tipoArquivo: 'pdf',
      tipoAssinatura: 'Eletronica',
      opAssinatura: 'externa',
      tipoDocumento: 'TBR_ALUNO_CONTRATO',
    }),
  getContrato: () => api.get<Contrato>(path`/administrativo/contrato`),
  postContrato: (aceite: AceiteContrato) => api.post(path`/administrativo/contrato`, aceite),
  postDadosCadastrais: (dados: DadosCadastrais) => api.post(path`/servicos/dados_cadastrais`, dados),

  getIsAcaoInadimplentes: () => api.get<AcordoGerado[]>(path`/administrativo/is_acao_inadimplentes`),
  /** The first row has the invoice's address. */
  getCobrancaNfe: (cobranca: Codigo) =>
    api.get<{LINK_RPS?: string | null}[]>(path`/servicos/busca_nfe/${cobranca}`),
  getLinhaDigitavel: ({boleto}: {boleto: Codigo}) =>
    api.get<LinhaDigitavel>(path`/servicos/recupera_linha_digitavel_boleto/${boleto}`),
  getAllPagamentos: () => api.get(path`/servicos/all_pagamentos`, undefined, {timeout: 30000}),

  getCertificadosAtvCompl: () => api.get<CertificadoAtivCompl[]>(path`/servicos/lista_certificado`),
  getTemplateLinksAulasConceituais: (idAula: string, nmArquivo: string) =>
    api.get<TemplateLink[]>(path`/disciplina/links/conceituais/${idAula}/${nmArquivo}`),

  /** The first element is "SENHA_ATUAL_INVALIDA" when the current password is wrong. */
  postAlterarSenhaFlag: (senha: AlteracaoSenha) => api.post<string[]>(path`/alunos/atualizar_senha`, senha),
  getTipoAluno: () => api.get(path`/tipo_aluno`),
});

import {asList, asRecord, asReply, asText} from '@/core/http/bodies';
import {path} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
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

/**
 * Endpoints for the student's requests to the university, for contracts, payments, links to classes and the change of
 * password.
 */
export const servicosEndpoints = (api: ApiClient) => ({
  getServicos: () => api.get(path`/servicos/andamento_servico`).then(asList<ServicoAndamento>),
  avaliarServico: (avaliacao: AvaliacaoServico) => api.post(path`/servicos/satisfacao_servicos`, avaliacao),

  getContratoNew: () => api.get(path`/administrativo/contrato-new`).then(asRecord<ContratoNew>),
  /**
   * Signs a contract of the older contract system. The next method does the same for the newer system. With both the
   * contract is signed only if the server answers with a text that ends in ".pdf".
   */
  postContratoBry: (assinatura: AssinaturaContrato) =>
    api.post(path`/servicos/post-contrato-bry`, assinatura).then(asText),
  postContratoBryNew: (assinatura: AssinaturaContrato) =>
    api.post(path`/servicos/post-contrato-bry-new`, assinatura).then(asText),
  /**
   * Asks whether the contract is signed. The answer is a text that begins with "Assinado" if it is, or says "O
   * arquivo ainda não foi assinado".
   */
  consultaContratoAssinado: () =>
    api
      .post(path`/servicos/contrato_assinado`, {
        tipoArquivo: 'pdf',
        tipoAssinatura: 'Eletronica',
        opAssinatura: 'externa',
        tipoDocumento: 'TBR_ALUNO_CONTRATO',
      })
      .then(asText),
  getContrato: () => api.get(path`/administrativo/contrato`).then(asRecord<Contrato>),
  postContrato: (aceite: AceiteContrato) => api.post(path`/administrativo/contrato`, aceite),
  postDadosCadastrais: (dados: DadosCadastrais) => api.post(path`/servicos/dados_cadastrais`, dados),

  getIsAcaoInadimplentes: () =>
    api.get(path`/administrativo/is_acao_inadimplentes`).then(asList<AcordoGerado>),
  /** Gets the electronic invoice of a charge. Its address is in the first row of the answer. */
  getCobrancaNfe: (cobranca: Codigo) =>
    api.get(path`/servicos/busca_nfe/${cobranca}`).then(asList<{LINK_RPS?: string | null}>),
  getLinhaDigitavel: ({boleto}: {boleto: Codigo}) =>
    api.get(path`/servicos/recupera_linha_digitavel_boleto/${boleto}`).then(asRecord<LinhaDigitavel>),
  getAllPagamentos: () => api.get(path`/servicos/all_pagamentos`, undefined, {timeout: 30000}),

  getCertificadosAtvCompl: () =>
    api.get(path`/servicos/lista_certificado`).then(asList<CertificadoAtivCompl>),
  getTemplateLinksAulasConceituais: (idAula: string, nmArquivo: string) =>
    api
      .get(path`/disciplina/links/conceituais/${idAula}/${nmArquivo}`, undefined, {timeout: 10_000})
      .then(asList<TemplateLink>),

  /** Changes the password. The answer's first element is "SENHA_ATUAL_INVALIDA" if the current password is wrong. */
  postAlterarSenhaFlag: (senha: AlteracaoSenha) =>
    api.post(path`/alunos/atualizar_senha`, senha).then(asReply<string[]>),
  getTipoAluno: () => api.get(path`/tipo_aluno`),
});

/*
 * Lists the calls for services, contracts, payments, certificates and the password. Most answers
 * go through a converter that fits their form: a list, a record, plain text or a reply. The calls
 * without one hand back the client's answer as it comes, so their callers must check the body
 * themselves.
 */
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

export const servicosEndpoints = (api: ApiClient) => ({
  getServicos: () => api.get(path`/servicos/andamento_servico`).then(asList<ServicoAndamento>),
  avaliarServico: (avaliacao: AvaliacaoServico) => api.post(path`/servicos/satisfacao_servicos`, avaliacao),

  getContratoNew: () => api.get(path`/administrativo/contrato-new`).then(asRecord<ContratoNew>),
  /** For contracts of the older system, the next method for those of the newer (`ContratoNew.marelva`). */
  postContratoBry: (assinatura: AssinaturaContrato) =>
    api.post(path`/servicos/post-contrato-bry`, assinatura).then(asText),
  // Takes the same body as postContratoBry and differs only in its path, so the compiler won't
  // notice if the two are mixed up.
  postContratoBryNew: (assinatura: AssinaturaContrato) =>
    api.post(path`/servicos/post-contrato-bry-new`, assinatura).then(asText),
  /** The answer is "Assinado…", "O arquivo ainda não foi assinado" or an error message. */
  consultaContratoAssinado: () =>
    api
      .post(path`/servicos/contrato_assinado`, {
        tipoArquivo: 'pdf',
        tipoAssinatura: 'Eletronica',
        opAssinatura: 'externa',
        tipoDocumento: 'TBR_ALUNO_CONTRATO',
      })
      .then(asText),
  // Reads from the same path to which postContrato sends the acceptance; only the HTTP method
  // differs.
  getContrato: () => api.get(path`/administrativo/contrato`).then(asRecord<Contrato>),
  postContrato: (aceite: AceiteContrato) => api.post(path`/administrativo/contrato`, aceite),
  postDadosCadastrais: (dados: DadosCadastrais) => api.post(path`/servicos/dados_cadastrais`, dados),

  getIsAcaoInadimplentes: () =>
    api.get(path`/administrativo/is_acao_inadimplentes`).then(asList<AcordoGerado>),
  // The list may be empty and the link missing or null, so a caller must handle both before
  // opening it.
  getCobrancaNfe: (cobranca: Codigo) =>
    api.get(path`/servicos/busca_nfe/${cobranca}`).then(asList<{LINK_RPS?: string | null}>),
  // Expects an object with `boleto`, whereas getCobrancaNfe takes the bare code.
  getLinhaDigitavel: ({boleto}: {boleto: Codigo}) =>
    api.get(path`/servicos/recupera_linha_digitavel_boleto/${boleto}`).then(asRecord<LinhaDigitavel>),
  // `undefined` fills the second place so that the options land in the third. The timeout is three
  // times that of getTemplateLinksAulasConceituais.
  getAllPagamentos: () => api.get(path`/servicos/all_pagamentos`, undefined, {timeout: 30000}),

  getCertificadosAtvCompl: () =>
    api.get(path`/servicos/lista_certificado`).then(asList<CertificadoAtivCompl>),
  // Both values become parts of the path, the lesson first and the file name after it.
  getTemplateLinksAulasConceituais: (idAula: string, nmArquivo: string) =>
    api
      .get(path`/disciplina/links/conceituais/${idAula}/${nmArquivo}`, undefined, {timeout: 10_000})
      .then(asList<TemplateLink>),

  /** The answer's first element is "SENHA_ATUAL_INVALIDA" if the current password is wrong. */
  postAlterarSenhaFlag: (senha: AlteracaoSenha) =>
    api.post(path`/alunos/atualizar_senha`, senha).then(asReply<string[]>),
  // Has no converter and no declared type for the body, so the caller has to narrow it.
  getTipoAluno: () => api.get(path`/tipo_aluno`),
});

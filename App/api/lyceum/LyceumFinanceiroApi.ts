import {isRecord} from '@/core/basics/recordsOf';
import {BaseApi} from '@/core/http/BaseApi';
import {asList, asRecord} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiResponse, CallConfig} from '@/core/http/types';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import type {LinhaDigitavel} from '../ava/servicosTypes';
import {once} from '../once';
import type {Codigo} from '../types';
import type {
  AutorizacaoDebitoCartao,
  CartaoSalvoLyceum,
  CobrancaParaTotal,
  ConfiguracaoCartao,
  ConsultaLinhaDigitavel,
  EnderecoDoCep,
  Municipio,
  PagamentoComCartao,
  Pais,
  PedidoDePagamento,
  PixLyceum,
  ResponsavelFinanceiro,
  SolicitacaoPix,
  StatusPedidoCartao,
  TotaisPagamento,
  Uf,
} from './financeiroTypes';

const {baseURLLyceum, baseURLLyceumPix, tokenLyceumApi} = EnvironmentConfig;

/** Opens the bank slips of all students, so it must not appear in a log or a trace. */
const defaultHeader: Record<string, string> = tokenLyceumApi ? {Authorization: tokenLyceumApi} : {};
const config: CallConfig = {headers: defaultHeader};

function asDados<T extends object>(answer: ApiResponse): ApiResponse<T[]> {
  if (!answer.ok) return answer;
  const {data} = answer;
  return asList<T>({...answer, data: isRecord(data) ? (data as {dados?: unknown}).dados : data});
}

function create() {
  const api = BaseApi(baseURLLyceum, '', '', true);
  const pix = BaseApi(baseURLLyceumPix ?? '', '', '', true);
  const get = (address: Parameters<typeof api.get>[0]) => api.get(address, undefined, config);
  const calcularTotais = (cobrancas: CobrancaParaTotal[]) =>
    api
      .post(path`/api/financeiro/calculaValoresTotaisPagamento`, cobrancas, config)
      .then(asRecord<TotaisPagamento>);

  return {
    defaultHeader,
    getLinhaDigitavelBoleto: ({cdBoleto, cdPessoa}: ConsultaLinhaDigitavel) =>
      get(
        path`/api/financeiro/cod_boleto/${cdBoleto}/codPessoa/${cdPessoa}/obtem_dados_impressao_boleto`,
      ).then(asRecord<LinhaDigitavel>),
    getPdfBoleto: ({cdAluno, cdBoleto}: {cdAluno: string; cdBoleto: Codigo}) =>
      api.get(
        path`/api/financeiro/cod_aluno/${cdAluno}/cod_boleto/${cdBoleto}/exibir_arquivo/false/download_boleto`,
        {redirect: false},
        {headers: {...defaultHeader, Accept: 'application/octet-stream'}},
      ),
    /** The download has to send the headers in `defaultHeader`. */
    getPdfFinanceiroLink: ({cdAluno, cdBoleto}: {cdAluno: string; cdBoleto: Codigo}) =>
      path`${raw(baseURLLyceum)}/api/financeiro/cod_aluno/${cdAluno}/cod_boleto/${cdBoleto}/exibir_arquivo/false/download_boleto`,
    postCalcularValoresTotaisPagamento: calcularTotais,
    postCalculaValoresTotaisPagamento: calcularTotais,
    postGerarPix: (body: SolicitacaoPix) =>
      pix.post(path`/api/pix/gerarPix`, body, config).then(asRecord<PixLyceum>),

    postListaAutorizacoesDebito: (body: {aluno: string}) =>
      api
        .post(path`/api/financeiro/lista_autorizacoes_debito`, body, config)
        .then(asList<AutorizacaoDebitoCartao>),
    getListaConfiguracoesCartao: (cdAluno: string) =>
      get(path`/api/financeiro/cod_aluno/${cdAluno}/obtem_config_cartao_de_credito`).then(
        asRecord<ConfiguracaoCartao>,
      ),
    listaDadosAlunoFinanceiro: (code: Codigo) =>
      get(path`/api/financeiro/responsavel/${code}/obter_dados_resp_finan`).then(
        asRecord<ResponsavelFinanceiro>,
      ),
    getListaCartoesSalvos: (cdPessoa: Codigo) =>
      get(path`/api/financeiro/codPessoa/${cdPessoa}/lista_cartoes_salvos`).then(asList<CartaoSalvoLyceum>),
    postPagarComCartaoCredito: (body: PagamentoComCartao) =>
      api.post(path`/api/financeiro/pagarComCartaoCredito`, body, config).then(asRecord<PedidoDePagamento>),
    getStatusPedido: (aluno: string, numPedido: Codigo) =>
      get(path`/api/financeiro/aluno/${aluno}/numPedido/${numPedido}/listarStatusPedido`).then(
        asRecord<StatusPedidoCartao>,
      ),
    putCancelarCreditoAutorizado: (id: Codigo) =>
      api.put(path`/api/financeiro/id_autorizacao_deb_cartao/${id}/desativa_autorizacao`, undefined, config),
    putDesativarCartaoSalvo: (id: Codigo) =>
      api.put(path`/api/financeiro/id_cartao/${id}/desativa_cartao_salvo`, undefined, config),

    listarCidades: (body: {uf: string}) =>
      api.post(path`/api/pessoas/lista_municipios`, body, config).then(asList<Municipio>),
    listarBairros: (cdMunicipio: Codigo) =>
      get(path`/api/pessoas/cod_municipio/${cdMunicipio}/lista_bairros`),
    listarEnderecoPais: () => get(path`/api/pessoas/listarPaises`).then(asDados<Pais>),
    listarEnderecoUf: () => get(path`/api/pessoas/listarUfs`).then(asDados<Uf>),
    obterEnderecoComCep: (cep: string) =>
      get(path`/api/pessoas/cep/${cep}/obterEndereco`).then(asRecord<EnderecoDoCep>),
  };
}

export type LyceumFinanceiroApiClient = ReturnType<typeof create>;

export const lyceumFinanceiroApi = once(create);

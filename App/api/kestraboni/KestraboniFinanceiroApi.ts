import {asList, asRecord, asReply} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {once} from '../once';
import type {Codigo} from '../types';
import type {
  BancoPixAutomatico,
  CabecalhoSede,
  CadastroPixAutomatico,
  CartaoRecorrente,
  ChecagemAntecipacao,
  CofrePixAutomatico,
  CondicaoPagamentoNuPay,
  ConsultaCondicoesNuPay,
  DadosCartaoRecorrente,
  EdicaoCartaoRecorrente,
  ErrosPixAutomatico,
  LinhaKestraboni,
  OfertasPagamento,
  PagamentoNuPay,
  PedidoAntecipacao,
  PedidoSessaoCartao,
  PixKestraboni,
  RespostaAntecipacao,
  RespostaDoCofre,
  RespostaPagamentoNuPay,
  RespostaSolicitacaoNuPay,
  SessaoPagamentoCartao,
  SolicitacaoNuPay,
  StatusNuPay,
  TipoTitulo,
} from './financeiroTypes';
import {KestraboniApiBase} from './KestraboniApiBase';

export const paymentBaseApi = '/api/rest';
const rest = raw(paymentBaseApi);

function create() {
  const api = KestraboniApiBase(EnvironmentConfig.baseApiFinanceiroKestraboni);
  return {
    getDadosPix: (boleto: Codigo, body: object = {}) =>
      api.post(path`${rest}/payment/pix/${boleto}`, body).then(asRecord<PixKestraboni>),
    getLinhaDigitavel: (boleto: Codigo) =>
      api.get(path`${rest}/billing/billet/line/norvel/${boleto}`).then(asRecord<LinhaKestraboni>),
    getPdfBoletoKestraboni: (boleto: Codigo, cdUsuario: string) =>
      api.get(path`${rest}/billing/billet/norvel/norvel/${cdUsuario}/${boleto}`),
    getTipoFinanceiroUsar: (curso: string, cdUsuario: string) =>
      api
        .get(path`${rest}/billing/method/renegotiation/${cdUsuario}/${curso}`)
        .then(asRecord<{type?: string}>),
    buscarCobrancasFuturas: (student: string) =>
      api.get(path`${rest}/billing/norvel/future-billings/${student}`),

    getSessaoAdyen: (pedido: PedidoSessaoCartao) =>
      api
        .post(path`${rest}/payment/with/card/${pedido.codAluno}`, pedido)
        .then(asRecord<SessaoPagamentoCartao>),

    postVerificarAcessoValidoPagamentoLormi: (body: {student: string; service: 1}) =>
      api.post(path`${rest}/payment/digital/valid`, body).then(asRecord<{status?: string}>),
    postVerificarStatusAutorizacaoNuPay: (body: {student: string; service: '1'}) =>
      api.post(path`${rest}/payment/digital/authorize/status`, body).then(asRecord<StatusNuPay>),
    postSolicitarAutorizacaoNupayKestraboni: (body: SolicitacaoNuPay) =>
      api.post(path`${rest}/payment/digital/authorize`, body).then(asRecord<RespostaSolicitacaoNuPay>),
    postPaymentConditions: (body: ConsultaCondicoesNuPay) =>
      api
        .post(path`${rest}/payment/digital/paymentConditions`, body)
        .then(asRecord<{conditions?: CondicaoPagamentoNuPay[] | null}>),
    postRealizarPagamentoNuPay: (body: PagamentoNuPay) =>
      api.post(path`${rest}/payment/digital`, body).then(asReply<RespostaPagamentoNuPay>),
    postVerificarStatusAutorizacaoDoPagamentoNuPay: (body: {student: string; service: '1'; code: Codigo}) =>
      api.post(path`${rest}/payment/digital/status`, body).then(asRecord<StatusNuPay>),
    postExcluirNuPay: (body: {student: string; service: '1'}) =>
      api.post(path`${rest}/payment/digital/deleteToken`, body),

    consultarFlagPixAutomatico: (student: string) =>
      api
        .get(path`${rest}/pix-automatic/cofre/valid?student=${student}`)
        .then(asRecord<{valid?: boolean | null}>),
    buscarDadosCofresPixAutomatico: (student: string) =>
      api.get(path`${rest}/pix-automatic/cofre?student=${student}`).then(asList<CofrePixAutomatico>),
    buscarBancosPixAutomatico: () =>
      api.get(path`${rest}/pix-automatic/bank`).then(asList<BancoPixAutomatico>),
    cadastrarBancoPixAutomatico: (body: CadastroPixAutomatico) =>
      api.post(path`${rest}/pix-automatic/cofre`, body).then(asReply<ErrosPixAutomatico>),
    atualizarBancoPixAutomatico: (body: {id: Codigo; student: string; charge: TipoTitulo[]}) =>
      api.post(path`${rest}/pix-automatic/cofre/charge`, body).then(asReply<ErrosPixAutomatico>),
    removerBancoPixAutomatico: (id: Codigo) => api.delete(path`${rest}/pix-automatic/cofre/${id}`),

    postSessaoCartaoRecorrente: (body: {student: string; headquarter?: string; origin: string}) =>
      api.post(path`${rest}/card/vault/session`, body).then(asRecord<SessaoPagamentoCartao>),
    postSalvarCartaoRecorrente: (body: {student: string}, headers: CabecalhoSede) =>
      api
        .post(path`${rest}/card/vault`, body, {headers})
        .then(asRecord<DadosCartaoRecorrente & {error?: unknown}>),
    getCartoesRecorrentes: (student: string, headers: CabecalhoSede) =>
      api.get(path`${rest}/card/vault/list/${student}`, undefined, {headers}).then(asList<CartaoRecorrente>),
    postEditarCartoesRecorrentes: (body: EdicaoCartaoRecorrente) =>
      api.post(path`${rest}/card/vault/charge`, body).then(asRecord<RespostaDoCofre>),
    deleteCartoesRecorrentes: (cardCode: Codigo, student: string, headers: CabecalhoSede) =>
      api
        .delete(path`${rest}/card/vault/delete/${cardCode}/${student}`, undefined, {headers})
        .then(asRecord<RespostaDoCofre>),

    checarAntecipacao: (studentCode: string) =>
      api
        .get(path`${rest}/payment-offers/check-antecipation?studentCode=${studentCode}`)
        .then(asRecord<ChecagemAntecipacao>),
    listarOfertasPagamento: (
      studentCode: string,
      modalityId?: Codigo,
      courseId?: Codigo,
      parcelsToAdvance?: number,
    ) =>
      api
        .get(path`${rest}/payment-offers/list`, {
          studentCode,
          type: 'ANTE',
          companyId: 21,
          modalityId,
          courseId,
          parcelsToAdvance,
        })
        .then(asRecord<OfertasPagamento>),
    gerarFinanceiroAntecipacao: (body: PedidoAntecipacao) =>
      api.post(path`${rest}/payment-offers/generate-payment`, body).then(asRecord<RespostaAntecipacao>),
  };
}

export type KestraboniFinanceiroApiClient = ReturnType<typeof create>;

export const kestraboniFinanceiroApi = once(create);

/*
 * Gathers the requests of the finance screens from four API clients into one object. Most entries
 * hand on a client's method under another name; a few reshape the arguments, choose between two
 * clients or build a URL. It keeps no state of its own, and plain functions such as `buscarPix`
 * take the object as a parameter.
 */
import {avaApi} from '@/api/ava/AvaApi';
import {kestraboniFinanceiroApi} from '@/api/kestraboni/KestraboniFinanceiroApi';
import type {ConsultaLinhaDigitavel} from '@/api/lyceum/financeiroTypes';
import {lyceumFinanceiroApi} from '@/api/lyceum/LyceumFinanceiroApi';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {StatusCobranca} from './StatusCobranca';

/**
 * Read once, when the module loads, so a later change to the configuration does not reach the URLs
 * below.
 */
const {baseAlunoPresencialURL, baseAlunoEadURL} = EnvironmentConfig;
/**
 * Ends in `t=` because the caller's value is appended directly to it.
 */
const PAGAMENTO = 'middle_logon.asp?faculdade=TEMBRIO&link=Pagamento_Cobrancas.asp?t=';

/**
 * Each call returns a new object, so the object itself is a poor dependency for an effect or a
 * memo.
 */
export function useFinanceiroService() {
  const main = mainApi();
  const ava = avaApi();
  const lyceum = lyceumFinanceiroApi();
  const irma = kestraboniFinanceiroApi();
  // The methods are taken off their clients here, so a client's method must not rely on `this`
  // being that client.
  return {
    status: StatusCobranca,
    getCobrancasEmAberto: main.getCobrancasEmAberto,
    getExtratos: main.getExtratoPagamentos,
    realizarArrasto: main.fazerArrasto,
    getRescueKey: main.getRescueKey,
    buscaNfe: ava.getCobrancaNfe,
    buscarPagamentos: ava.getAllPagamentos,

    headerLyceumApi: lyceum.defaultHeader,
    getPdfFinanceiroLink: (cdBoleto: Codigo, cdAluno: string) =>
      lyceum.getPdfFinanceiroLink({cdBoleto, cdAluno}),
    // With `flAntigo`, only the slip number is sent and the other fields of `consulta` are
    // dropped.
    buscarLinhaDigitavel: (consulta: ConsultaLinhaDigitavel, flAntigo = false) =>
      flAntigo
        ? ava.getLinhaDigitavel({boleto: consulta.cdBoleto})
        : lyceum.getLinhaDigitavelBoleto(consulta),
    calculaValoresTotaisPagamento: lyceum.postCalcularValoresTotaisPagamento,
    gerarPix: lyceum.postGerarPix,
    // `t` is inserted as it is, so it must already be fit for a query string: 'abc' gives an
    // address that ends in `t=abc`.
    montarUrlPagamentoPresencial: (t: string) => `${baseAlunoPresencialURL}/lyceump/AOnline/${PAGAMENTO}${t}`,
    montarUrlPagamentoEad: (t: string) => `${baseAlunoEadURL}/lyceump/AOnlineEad/${PAGAMENTO}${t}`,

    buscarPaisesLyceum: lyceum.listarEnderecoPais,
    buscarUfs: lyceum.listarEnderecoUf,
    buscarCidades: lyceum.listarCidades,
    buscarBairros: lyceum.listarBairros,
    buscarDadosComCep: lyceum.obterEnderecoComCep,
    listaAutorizacoesDebito: (aluno: string) => lyceum.postListaAutorizacoesDebito({aluno}),
    // Uses `postCalculaValoresTotaisPagamento`, not the similarly named
    // `postCalcularValoresTotaisPagamento` above. Keep the order of the arguments: the charge and
    // the person responsible are both a `Codigo`, so the compiler would not notice a swap.
    calcularValoresTotaisPagamentoCartaoCredito: (
      cobranca: Codigo,
      valorDiferenca: number,
      codResponsavelFinanceiro: Codigo,
      codAluno: string,
    ) =>
      lyceum.postCalculaValoresTotaisPagamento([
        {cobranca, valorDiferenca, descricaoCobranca: 'Mensalidade', codResponsavelFinanceiro, codAluno},
      ]),
    buscarListaConfiguracaoCartao: lyceum.getListaConfiguracoesCartao,
    buscarListaCartoesSalvos: lyceum.getListaCartoesSalvos,
    pagarComCartaoCredito: lyceum.postPagarComCartaoCredito,
    buscarDadosAlunoFinanceiro: lyceum.listaDadosAlunoFinanceiro,
    buscarStatusPedido: lyceum.getStatusPedido,
    cancelarCreditoAutorizado: lyceum.putCancelarCreditoAutorizado,
    removerCartaoSalvo: lyceum.putDesativarCartaoSalvo,

    // `buscarPix` calls this with the number of the slip, not that of the charge.
    buscarFinanceiroPixKestraboni: (boleto: Codigo) => irma.getDadosPix(boleto),
    buscarLinhaDigitavelKestraboni: irma.getLinhaDigitavel,
    getPdfBoletoKestraboni: irma.getPdfBoletoKestraboni,
    getSessaoAdyenKestraboni: irma.getSessaoAdyen,
    buscarQualFinanceiroUsar: irma.getTipoFinanceiroUsar,
    gerarCondicoesPagamentoKestraboni: irma.postPaymentConditions,
    solicitarAutorizacaoNupayKestraboni: irma.postSolicitarAutorizacaoNupayKestraboni,
    verificarStatusAutorizacaoNuPay: irma.postVerificarStatusAutorizacaoNuPay,
    realizarPagamento: irma.postRealizarPagamentoNuPay,
    verificarStatusAutorizacaoDoPagamentoNuPay: irma.postVerificarStatusAutorizacaoDoPagamentoNuPay,
    excluirNuPay: irma.postExcluirNuPay,
    verificarAcessoValidoPagamentoLormi: irma.postVerificarAcessoValidoPagamentoLormi,
    criarSessaoCartaoRecorrente: irma.postSessaoCartaoRecorrente,
    cadastrarDadosBancariosCartaoRecorrente: irma.postSalvarCartaoRecorrente,
  };
}

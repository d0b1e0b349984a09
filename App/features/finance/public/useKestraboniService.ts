/*
 * Offers the Kestraboni client's finance requests under the names that the screens use: automatic
 * Pix, NuPay, recurring cards and early payment. The NuPay entries and some of those for recurring
 * cards are also in `useFinanceiroService` and lead to the same client methods, so a change in the
 * client reaches the callers of both.
 */
import {kestraboniFinanceiroApi} from '@/api/kestraboni/KestraboniFinanceiroApi';

/** Kestraboni is the university's sister institution. */
export function useKestraboniService() {
  const api = kestraboniFinanceiroApi();
  // A new object on each call, with methods that are detached from `api` and so must not need it
  // as `this`.
  return {
    buscarCofresPixAutomatico: api.buscarDadosCofresPixAutomatico,
    buscarBancosPixAutomatico: api.buscarBancosPixAutomatico,
    cadastrarBancoPixAutomatico: api.cadastrarBancoPixAutomatico,
    atualizarBancoPixAutomatico: api.atualizarBancoPixAutomatico,
    removerBancoPixAutomatico: api.removerBancoPixAutomatico,
    consultarFlagPixAutomatico: api.consultarFlagPixAutomatico,
    buscarCobrancasFuturas: api.buscarCobrancasFuturas,
    listarOfertasPagamento: api.listarOfertasPagamento,
    gerarCondicoesPagamentoKestraboni: api.postPaymentConditions,
    verificarStatusAutorizacaoDoPagamentoNuPay: api.postVerificarStatusAutorizacaoDoPagamentoNuPay,
    solicitarAutorizacaoNupayKestraboni: api.postSolicitarAutorizacaoNupayKestraboni,
    verificarStatusAutorizacaoNuPay: api.postVerificarStatusAutorizacaoNuPay,
    realizarPagamento: api.postRealizarPagamentoNuPay,
    excluirNuPay: api.postExcluirNuPay,
    verificarAcessoValidoPagamentoLormi: api.postVerificarAcessoValidoPagamentoLormi,
    criarSessaoCartaoRecorrente: api.postSessaoCartaoRecorrente,
    cadastrarDadosBancariosCartaoRecorrente: api.postSalvarCartaoRecorrente,
    buscarCartoesRecorrentes: api.getCartoesRecorrentes,
    editarCartoesRecorrentes: api.postEditarCartoesRecorrentes,
    removerCartoesRecorrentes: api.deleteCartoesRecorrentes,
    gerarFinanceiroAntecipacao: api.gerarFinanceiroAntecipacao,
    // The wrapper lets only the student's code through, whatever else a caller passes.
    checarAntecipacao: (studentCode: string) => api.checarAntecipacao(studentCode),
  };
}

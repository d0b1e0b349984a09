/*
 * Loads what the card form needs to know about one charge: its totals, the responsible person's
 * address data, the debit authorisations, the configuration and the active saved cards. Four loads
 * are independent; the one for the responsible person waits for the totals, which contain the code
 * to ask for. The loading flag covers all five, but the error flag leaves that dependent load out.
 */
import {useEffect} from 'react';

import type {ConfiguracaoCartao} from '@/api/lyceum/financeiroTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {useLoad} from '@/core/hooks/useLoad';
import {dataOf} from '@/core/http/dataOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {semRessalva} from './autorizacoes';
import {mensagemDetalhada} from './pagamento';

export function useDadosDoPagamento({cobranca, valorMultaJuros, resp, pessoaResp}: Cobranca) {
  const service = useFinanceiroService();
  const {cdUsuario = ''} = useGlobalContextService();
  const aluno = String(resp ?? '');

  const totais = useLoad(async () => {
    const answer = await service.calcularValoresTotaisPagamentoCartaoCredito(
      cobranca ?? '',
      valorMultaJuros ?? 0,
      resp ?? '',
      aluno,
    );
    // The student can't agree to an unknown amount.
    const flValor = Number.isFinite(parseFloat(String(dataOf(answer)?.cartaoValorDocumento)));
    // Even a successful answer becomes a failure if its amount doesn't start with a number. The
    // server's detailed message, if there is one, then ends up in mensagemErro.
    return flValor ? answer : {ok: false, failureText: mensagemDetalhada(answer)};
  });
  const responsavel = useLoad((codigo: Codigo) => service.buscarDadosAlunoFinanceiro(codigo), {manual: true});
  const {fetch: buscarResponsavel} = responsavel;
  useEffect(() => {
    // With ||, an empty or zero code also falls through to the next, and finally to cdUsuario.
    const {cartaoCodRespFinan, cartaoCodAluno} = totais.data ?? {};
    if (totais.data) void buscarResponsavel(cartaoCodRespFinan || cartaoCodAluno || cdUsuario);
  }, [totais.data, cdUsuario, buscarResponsavel]);

  const autorizacoes = useLoad(() => service.listaAutorizacoesDebito(aluno));
  const configuracao = useLoad<ConfiguracaoCartao>(async () => {
    const answer = await service.buscarListaConfiguracaoCartao(aluno);
    // Without the text for the monthly fee the whole configuration counts as failed, which sets
    // flPossuiErro.
    const texto = dataOf(answer)?.textoDebAutMensalidade;
    return texto
      ? {ok: true, data: {...dataOf(answer), textoDebAutMensalidade: semRessalva(texto)}}
      : {ok: false};
  });
  const salvos = useLoad(async () => {
    const answer = await service.buscarListaCartoesSalvos(pessoaResp ?? '');
    return answer.ok ? {ok: true, data: answer.data?.filter(({ativo}) => ativo === 'S')} : answer;
  });

  const cargas = [totais, autorizacoes, configuracao, salvos];
  return {
    totais: totais.data,
    responsavel: responsavel.data,
    autorizacoes: autorizacoes.data ?? [],
    configuracao: configuracao.data ?? {},
    salvos: salvos.data ?? [],
    flFetching:
      cargas.some(({flFetching}) => flFetching) ||
      responsavel.flFetching ||
      // The request for the address starts only after the render that follows the amount.
      (totais.data !== undefined && !responsavel.data && !responsavel.hasFailed),
    flPossuiErro: cargas.some(({hasFailed}) => hasFailed),
    mensagemErro: totais.failureText ?? 'Ocorreu um erro ao buscar os detalhes do cartão.',
    // Leaves out the responsible person, because the effect above fetches that data again when
    // totals.data changes.
    buscarDados: () => cargas.forEach(({fetch}) => void fetch()),
  };
}

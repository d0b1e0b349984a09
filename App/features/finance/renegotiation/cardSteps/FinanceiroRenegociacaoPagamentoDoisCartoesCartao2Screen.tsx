/*
 * Takes the second of two card payments for an agreement, charging `valorCartao2` to the
 * agreement's `marelva2` number, and then shows the success screen. It is reached after the first
 * card was paid, so a failure here can leave the agreement half paid.
 */
import {reset} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {ACORDO, eventosDoPasso, FALHA_DE_UM_DOS_CARTOES, PassoDoCartao} from './PassoDoCartao';

const eventos = eventosDoPasso('FinanceiroRenegociacaoPagamentoDoisCartoesCartao2Screen', 'CARTAO 2');

export default function FinanceiroRenegociacaoPagamentoDoisCartoesCartao2Screen({
  route,
}: ScreenProps<'FinanceiroRenegociacaoPagamentoDoisCartoesCartao2Screen'>) {
  // These are the first screen's parameters, so a configured number of instalments applies to both
  // cards.
  const {atendimento, valorCartao2, qtParcelaConfig} = route.params;
  return (
    <PassoDoCartao
      eventos={eventos}
      titulo="Tudo certo, agora, vamos informar os dados do 2° cartão"
      labelBotao="Ok, informar dados do 2° cartão"
      boleto={atendimento.marelva2}
      tipoCobranca={ACORDO}
      valor={valorCartao2}
      tipoPagamentoEscolhido="CARTAO_CREDITO"
      // By default the back end expects 10 instalments for the second card, but 1 for the first.
      numberOfParcels={qtParcelaConfig || 10}
      dsMensagemErro={FALHA_DE_UM_DOS_CARTOES}
      onPago={() => reset('FinanceiroRenegociacaoPagamentoDoisCartoesCartaoSucessoScreen')}
    />
  );
}

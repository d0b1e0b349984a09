/*
 * Takes the first of two card payments for an agreement, charging `valorCartao1` to the
 * agreement's `marelva` number. Once it is paid, the same parameters go on to the second card's
 * screen.
 */
import {reset} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {ACORDO, eventosDoPasso, FALHA_DE_UM_DOS_CARTOES, PassoDoCartao} from './PassoDoCartao';

const eventos = eventosDoPasso('FinanceiroRenegociacaoPagamentoDoisCartoesCartao1Screen', 'CARTAO 1');

export default function FinanceiroRenegociacaoPagamentoDoisCartoesCartao1Screen({
  route: {params},
}: ScreenProps<'FinanceiroRenegociacaoPagamentoDoisCartoesCartao1Screen'>) {
  const {atendimento, valorCartao1, valorCartao2, qtParcelaConfig} = params;
  return (
    <PassoDoCartao
      eventos={eventos}
      titulo="Agora, vamos informar os dados do 1° cartão"
      labelBotao="Ok, informar dados"
      boleto={atendimento.marelva}
      tipoCobranca={ACORDO}
      valor={valorCartao1}
      tipoPagamentoEscolhido="CARTAO_CREDITO"
      numberOfParcels={qtParcelaConfig || 1}
      dsMensagemErro={FALHA_DE_UM_DOS_CARTOES}
      onPago={() => {
        // The amounts are strings, so they are converted before the comparison: "0.00" gives 0,
        // which skips the second card and goes straight to success.
        if (Number(valorCartao2) > 0)
          reset('FinanceiroRenegociacaoPagamentoDoisCartoesCartao2Screen', {...params});
        else reset('FinanceiroRenegociacaoPagamentoDoisCartoesCartaoSucessoScreen');
      }}
    />
  );
}

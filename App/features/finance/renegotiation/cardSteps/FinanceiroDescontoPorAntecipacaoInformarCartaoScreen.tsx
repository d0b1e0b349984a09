/*
 * Takes the card payment for an early payment, by credit or debit card, and moves to the success
 * screen once it is paid. The form and the logging are in `PassoDoCartao`.
 */
import {reset} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {eventosDoPasso, PassoDoCartao} from './PassoDoCartao';

/**
 * The logged name differs from the route's name, and debit payments are logged under it too.
 */
const eventos = eventosDoPasso('FinanceiroDescontoPorAntecipacaoInformarCartaoCreditoScreen', 'CARTAO 1');

export default function FinanceiroDescontoPorAntecipacaoInformarCartaoScreen({
  route,
}: ScreenProps<'FinanceiroDescontoPorAntecipacaoInformarCartaoScreen'>) {
  const {atendimento, valor, formaPagamento, qtParcelaConfig} = route.params;
  // Any value other than "C" is treated as debit.
  const flCredito = formaPagamento === 'C';
  return (
    <PassoDoCartao
      eventos={eventos}
      titulo={`Agora, vamos informar os dados do cartão ${flCredito ? 'de crédito' : 'de débito'} para finalizar a antecipação.`}
      labelBotao="Ok, informar dados"
      boleto={atendimento}
      valor={valor}
      tipoPagamentoEscolhido={flCredito ? 'CARTAO_CREDITO' : 'CARTAO_DEBITO'}
      numberOfParcels={qtParcelaConfig || 1}
      onPago={() => reset('FinanceiroDescontoPorAntecipacaoInformarCartaoSucessoScreen')}
    />
  );
}

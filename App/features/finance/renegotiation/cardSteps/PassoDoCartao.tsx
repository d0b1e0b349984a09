/*
 * Holds the common part of the screens that take a card payment: title, animation, payment form
 * and event log. Each screen creates its events once with `eventosDoPasso` and passes them in with
 * the amount, the charge number and what to do after payment. If no payment session can be had, an
 * error with a way to the finance screen replaces the form.
 */
import {useState} from 'react';

import type {Codigo} from '@/api/types';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTextoH4Component} from '@/shared/texts/SharedTextoH4Component';
import {FinanceiroPagamentoCartaoAdyenComponent} from '../../cards/payment/FinanceiroPagamentoCartaoAdyenComponent';
import {AnimacaoDoCartao} from './Animacoes';
import {BotaoIniciarCartao} from './BotaoIniciarCartao';

interface Props {
  /**
   * Contains a hook, so a screen creates it outside its component and passes the same object at
   * every render.
   */
  eventos: ReturnType<typeof eventosDoPasso>;
  titulo: string;
  labelBotao: string;
  boleto: Codigo | null | undefined;
  tipoCobranca?: number;
  valor: number | string;
  tipoPagamentoEscolhido: 'CARTAO_CREDITO' | 'CARTAO_DEBITO';
  numberOfParcels: number;
  /** Shown if the payment has certainly failed. */
  dsMensagemErro?: string;
  onPago: () => void;
}

/**
 * What is not named here goes to the payment component through `pagamento`. That is spread last,
 * so a new prop with the name of one set below would replace it.
 */
export function PassoDoCartao({eventos, titulo, valor, boleto, tipoCobranca, onPago, ...pagamento}: Props) {
  eventos.useAcessoTela();
  // Once set, this stays set: the student has to leave and open the step again.
  const [flSemSessao, setSemSessao] = useState(false);
  // "1500.00" becomes 1500, while an empty text or one such as "1500,00" becomes 0. For an
  // agreement, 0 hides the form.
  const aPagar = Number(valor) || 0;
  return (
    <ScreenFrame>
      <SharedTextoH4Component textAlign="center" accessibilityRole="header">
        {titulo}
      </SharedTextoH4Component>
      <SharedEspacoVerticalComponent height={30} />
      <AnimacaoDoCartao />
      <SharedEspacoVerticalComponent height={30} />
      {flSemSessao ? (
        <SemConteudoComponentRefresh
          texto="Erro ao buscar dados do cartão. Por favor, volte e tente novamente."
          onRefresh={() => navigate('FinanceiroScreen')}
        />
      ) : (
        (aPagar > 0 || tipoCobranca !== ACORDO) && (
          <FinanceiroPagamentoCartaoAdyenComponent
            obj={{boleto, tipoCobranca, valorComDescontoAntecipado: aPagar, valor: aPagar}}
            startSchema="scheme"
            componenteFilho={BotaoIniciarCartao}
            splitCardFundingSources={false}
            flNaoRedirecionarAposPagar
            onSemSessao={() => setSemSessao(true)}
            onErrorParam={eventos.falhou}
            onSuccess={() => {
              // Logged first, because `onPago` leads away from this screen.
              eventos.pagou(valor);
              onPago();
            }}
            {...pagamento}
          />
        )
      )}
    </ScreenFrame>
  );
}

export function eventosDoPasso(tela: string, itemTela: string) {
  const {logEvent, useLogOpening} = screenEvents(tela);
  return {
    useAcessoTela: useLogOpening,
    // `void` drops the promise, so the payment flow never waits for the log.
    falhou: (erro: string) => void logEvent('ERRO', {conteudo: 'BOTÃO', itemTela, retorno: String(erro)}),
    pagou: (valor: number | string) =>
      void logEvent('GEROU', {conteudo: 'SUCESSO', itemTela, retorno: String(valor)}),
  };
}

/** The value of `tipoCobranca` for an agreement. */
export const ACORDO = 3;

/** The other card may have been charged already. */
export const FALHA_DE_UM_DOS_CARTOES =
  'Um dos pagamentos falhou. Orientamos aguardar 30 minutos para uma nova tentativa. Caso um dos pagamentos tenha sido processado, o mesmo será estornado automaticamente. ';

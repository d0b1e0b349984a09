/*
 * Shows the card form for one charge around a button that the caller supplies.
 * `usePagamentoCartaoState` holds the session and the course of the payment; from that session
 * this component builds the checkout's configuration and card methods. A tap on the button passes
 * through `permitir` first, and the outcome goes from `Checkout` straight back to the state hook.
 */
import {type ComponentType, type PropsWithChildren, useMemo, useRef} from 'react';

import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {Checkout} from '../checkout/Checkout';
import {configuracaoCheckout, METODOS_DO_FORMULARIO} from '../checkout/configuracao';
import {ControleContext, useCheckoutCartao} from '../checkout/controle';
import {centavos, metodosDoCartao, type TituloDoCartao} from '../checkout/sessao';
import {type ParametrosDoPagamento, usePagamentoCartaoState} from './usePagamentoCartaoState';

/** The button has to call `useCheckoutCartao().iniciar(startSchema)`. */
export interface ControleDoCartaoProps {
  boleto: TituloDoCartao;
  labelBotao?: string;
  startSchema: string;
  /** False while a new session with the payment provider is loading. */
  flPodeClicar: boolean;
}

interface Props extends ParametrosDoPagamento {
  componenteFilho?: ComponentType<ControleDoCartaoProps>;
  startSchema?: string;
  labelBotao?: string;
  /** Called after any outcome. */
  onClose?: () => void;
}

export function FinanceiroPagamentoCartaoAdyenComponent({
  componenteFilho: Controle,
  startSchema,
  labelBotao,
  onClose,
  ...parametros
}: Props) {
  const {obj, paymentMethod, tipoPagamentoEscolhido} = parametros;
  // `eventos` keeps the handlers for a missing session, a result and an error, which `Checkout`
  // takes under the same names.
  const {sessao, flSemSessao, flPago, flEmDuvida, flPodeClicar, permitir, ...eventos} =
    usePagamentoCartaoState(parametros);
  const valor = obj ? centavos(obj) : 0;
  const configuracao = useMemo(
    () => sessao && configuracaoCheckout(sessao, valor, METODOS_DO_FORMULARIO),
    [sessao, valor],
  );
  const metodos = useMemo(
    () => metodosDoCartao(sessao?.paymentMethods, {paymentMethod, tipoPagamentoEscolhido}),
    [sessao, paymentMethod, tipoPagamentoEscolhido],
  );

  // This has to come before the spinner: without a session there is no configuration, and the
  // spinner would never end.
  if (flSemSessao || flPago) return null;
  if (!configuracao || flEmDuvida) return <SharedActivityIndicatorComponent />;
  if (!obj || !Controle || !startSchema) return null;
  return (
    <Checkout configuracao={configuracao} metodos={metodos} onFechado={onClose} {...eventos}>
      <FormularioComPergunta permitir={permitir}>
        <Controle
          boleto={obj}
          labelBotao={labelBotao}
          startSchema={startSchema}
          flPodeClicar={flPodeClicar}
        />
      </FormularioComPergunta>
    </Checkout>
  );
}

/** `permitir` may ask the student whether to pay again, which two quick taps mustn't do twice. */
function FormularioComPergunta({permitir, children}: PropsWithChildren<{permitir: () => Promise<boolean>}>) {
  const {flPronto, iniciar} = useCheckoutCartao();
  // A ref, since a second tap can come before the next render. After a yes it stays true and
  // further taps do nothing; a no sets it back, so the student can tap again.
  const flPedido = useRef(false);
  const controle = {
    flPronto,
    iniciar: async (schema?: string) => {
      if (flPedido.current) return;
      flPedido.current = true;
      flPedido.current = await permitir();
      if (flPedido.current) iniciar(schema);
    },
  };
  return <ControleContext value={controle}>{children}</ControleContext>;
}

/*
 * Runs one payment session in the browser. Children get `iniciar` through the context. It opens
 * the session with `provedor` and shows the form, and the form's outcome then goes through
 * `encerrar` to `onResultado` or `onErro`.
 */
import {useState} from 'react';

import {type CheckoutProps, ControleContext, ERRO_DE_SESSAO} from './controle';
import {FormularioDoProvedor} from './FormularioDoProvedor';
import {provedor} from './provedor';

/** The payment provider's own form isn't available in the browser. */
export const Checkout = (props: CheckoutProps) => (
  <SessaoDoCheckout key={props.configuracao.session.id} {...props} />
);

/**
 * `key` holds the session id, so a new session remounts this component and the state starts again
 * at 'fechado'.
 */
function SessaoDoCheckout({configuracao, children, ...eventos}: CheckoutProps) {
  const {session, amount} = configuracao;
  const [estado, setEstado] = useState<'fechado' | 'aberto' | 'encerrado'>('fechado');

  // The request to close isn't awaited: `provedor` turns a failure into an `errorCode`, so nothing
  // is thrown here. `onFechado` must stay last, after the outcome was told.
  const encerrar = (contar: () => void) => {
    setEstado('encerrado');
    void provedor(session, {acao: 'fechar'});
    contar();
    eventos.onFechado?.();
  };
  const iniciar = async () => {
    if (estado !== 'fechado') return;
    setEstado('aberto');
    const {errorCode} = await provedor(session, {acao: 'abrir'});
    if (errorCode) encerrar(() => eventos.onErro(ERRO_DE_SESSAO));
  };

  return (
    <ControleContext value={{flPronto: true, iniciar: () => void iniciar()}}>
      {children}
      {estado === 'aberto' && (
        <FormularioDoProvedor
          valor={amount.value}
          enviar={dados => provedor(session, {acao: 'pagar', valor: amount.value, ...dados})}
          onFim={({resultCode, errorCode}) =>
            encerrar(() => (errorCode ? eventos.onErro(errorCode) : eventos.onResultado(resultCode)))
          }
        />
      )}
    </ControleContext>
  );
}

import {
  AdyenCheckout,
  type AdyenComponent,
  type Configuration,
  type Environment,
  ErrorCode,
  type PaymentMethodsResponse,
  useAdyenCheckout,
} from '@adyen/react-native';
import {type ReactNode, useEffect, useEffectEvent, useMemo, useRef, useState} from 'react';
import {Linking} from 'react-native';

import {type CheckoutProps, ControleContext, ERRO_DE_SESSAO} from './controle';

/** The payment provider's phone library knows these settings by other names than its web form. */
const CARTAO_ANDROID: Configuration['card'] = {
  addressVisibility: 'full',
  allowedAddressCountryCodes: ['BR'],
  showStorePaymentField: false,
  showInstallmentAmount: true,
};

/** A mounted form can set up only one session, so the `key` mounts a new form for each. */
export const Checkout = (props: CheckoutProps) => (
  <SessaoDoCheckout key={props.configuracao.session.id} {...props} />
);

function SessaoDoCheckout({configuracao, metodos, children, ...eventos}: CheckoutProps) {
  // Payment methods that are passed before the session is set up make the library report readiness too soon.
  const [flSessao, setFlSessao] = useState(false);
  const flIniciado = useRef(false);
  const flEncerrado = useRef(false);

  /** The session and the open form may both report the same outcome. */
  const encerrar = (contar: () => void, form?: AdyenComponent) => {
    if (flEncerrado.current) return;
    flEncerrado.current = true;
    contar();
    form?.hide(false);
    eventos.onFechado?.();
  };

  // A link that opens the app closes the card form without an outcome. The card may have been charged.
  const perderFormulario = useEffectEvent(() => {
    if (flIniciado.current) encerrar(() => eventos.onErro());
  });
  useEffect(() => {
    const subscription = Linking.addEventListener('url', () => perderFormulario());
    return () => subscription.remove();
  }, []);

  const abrir = (start: () => void) => {
    if (flIniciado.current) return;
    flIniciado.current = true;
    try {
      start();
    } catch {
      encerrar(() => eventos.onErro(ErrorCode.noPaymentMethod));
    }
  };

  const config = useMemo<Configuration>(() => {
    const {environment, card, ...resto} = configuracao;
    return {...resto, environment: environment as Environment, card: {...card, ...CARTAO_ANDROID}};
  }, [configuracao]);

  return (
    <AdyenCheckout
      config={config}
      session={configuracao.session}
      paymentMethods={flSessao ? (metodos as PaymentMethodsResponse | undefined) : undefined}
      onComplete={({resultCode}, form) => encerrar(() => eventos.onResultado(resultCode), form)}
      onAdditionalDetails={() => {}}
      onError={({errorCode}, form) => {
        if (errorCode === ERRO_DE_SESSAO && !flIniciado.current) eventos.onSemSessao();
        else encerrar(() => eventos.onErro(errorCode), form);
      }}>
      <Controle flComMetodos={!metodos || flSessao} onSessao={() => setFlSessao(true)} abrir={abrir}>
        {children}
      </Controle>
    </AdyenCheckout>
  );
}

interface ControleProps {
  flComMetodos: boolean;
  onSessao: () => void;
  abrir: (start: () => void) => void;
  children: ReactNode;
}

function Controle({flComMetodos, onSessao, abrir, children}: ControleProps) {
  const {isReady, start} = useAdyenCheckout();
  const contarSessao = useEffectEvent(onSessao);
  useEffect(() => {
    if (isReady) contarSessao();
  }, [isReady]);
  const controle = {
    flPronto: isReady && flComMetodos,
    iniciar: (schema = 'dropIn') => abrir(() => start(schema)),
  };
  return <ControleContext value={controle}>{children}</ControleContext>;
}

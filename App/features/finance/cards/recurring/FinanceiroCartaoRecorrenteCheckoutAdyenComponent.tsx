/*
 * Shows the form that registers a card for recurring payments, and nothing until it is opened
 * through the ref. `useCheckoutRecorrenteState` supplies the opening function, the session and the
 * outcome handlers. A spinner stands in while the session or the student's data is loading, and
 * again while the card is being registered.
 */
import {type ComponentType, type Ref, useImperativeHandle, useMemo} from 'react';
import {StyleSheet} from 'react-native';

import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {Checkout} from '../checkout/Checkout';
import {configuracaoCheckout} from '../checkout/configuracao';
import {type ParametrosDoCadastro, useCheckoutRecorrenteState} from './useCheckoutRecorrenteState';

export interface CheckoutRecorrenteRef {
  /** Gives undefined if the card form doesn't open. */
  abrirCheckout: () => Promise<true | undefined>;
}

interface Props extends ParametrosDoCadastro {
  ref?: Ref<CheckoutRecorrenteRef>;
  componenteFilho: ComponentType<{startSchema: string; flPodeClicar: boolean}>;
  startSchema: string;
  flBuscandoDadosAluno: boolean;
  /** Called after any outcome. */
  onClose?: () => void;
}

/** Nothing is charged when a card is registered. */
export function FinanceiroCartaoRecorrenteCheckoutAdyenComponent({
  ref,
  componenteFilho: Controle,
  startSchema,
  flBuscandoDadosAluno,
  onClose,
  ...parametros
}: Props) {
  const {abrirCheckout, flAtivo, flCadastrando, sessao, ...eventos} = useCheckoutRecorrenteState(parametros);
  // Set up before the early returns, so the parent can open the form while nothing is drawn.
  useImperativeHandle(ref, () => ({abrirCheckout}), [abrirCheckout]);
  const configuracao = useMemo(() => sessao && configuracaoCheckout(sessao, 0), [sessao]);

  // `flCadastrando` keeps the spinner up even when the form is no longer active.
  if (!flAtivo && !flCadastrando) return null;
  if (flCadastrando || !configuracao || flBuscandoDadosAluno)
    return <SharedActivityIndicatorComponent style={styles.espera} />;
  return (
    <Checkout configuracao={configuracao} onFechado={onClose} {...eventos}>
      <Controle startSchema={startSchema} flPodeClicar />
    </Checkout>
  );
}

const styles = StyleSheet.create({espera: {padding: 28}});

import {type ComponentType, type Ref, useImperativeHandle, useMemo} from 'react';
import {StyleSheet} from 'react-native';

import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {Checkout} from '../checkout/Checkout';
import {configuracaoCheckout} from '../checkout/configuracao';
import {type ParametrosDoCadastro, useCheckoutRecorrenteState} from './useCheckoutRecorrenteState';

export interface CheckoutRecorrenteRef {
  /**
   * Requests a session with the payment provider. Resolves with true if the card form can open, with undefined after
   * a failure.
   */
  abrirCheckout: () => Promise<true | undefined>;
}

interface Props extends ParametrosDoCadastro {
  ref?: Ref<CheckoutRecorrenteRef>;
  componenteFilho: ComponentType<{startSchema: string; flPodeClicar: boolean}>;
  startSchema: string;
  flBuscandoDadosAluno: boolean;
  /** Called when the card form has closed, after any outcome. */
  onClose?: () => void;
}

/** Registers a card for automatic payments in the payment provider's own form. Nothing is charged at this point. */
export function FinanceiroCartaoRecorrenteCheckoutAdyenComponent({
  ref,
  componenteFilho: Controle,
  startSchema,
  flBuscandoDadosAluno,
  onClose,
  ...parametros
}: Props) {
  const {abrirCheckout, flAtivo, flCadastrando, sessao, ...eventos} = useCheckoutRecorrenteState(parametros);
  useImperativeHandle(ref, () => ({abrirCheckout}), [abrirCheckout]);
  const configuracao = useMemo(() => sessao && configuracaoCheckout(sessao, 0), [sessao]);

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

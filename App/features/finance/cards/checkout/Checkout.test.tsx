/*
 * Checks that a link opening the app during card payment is reported exactly once, and not before
 * the payment has started.
 */
import {render, screen, userEvent} from '@testing-library/react-native';
import {Linking, Text} from 'react-native';

import {configuracaoCheckout} from './configuracao';
import {useCheckoutCartao} from './controle';

jest.mock('@adyen/react-native', () => ({
  AdyenCheckout: ({children}: {children: unknown}) => children,
  useAdyenCheckout: () => ({isReady: true, start: () => undefined}),
  ErrorCode: {},
}));
const {Checkout} = jest.requireActual<typeof import('./Checkout')>('./Checkout');

/**
 * Starts the payment through the context, as a real child of Checkout would.
 */
const Pagar = () => {
  const {iniciar} = useCheckoutCartao();
  return <Text onPress={() => iniciar('scheme')}>Pagar</Text>;
};

test('an address that opens the app over the card form leaves nobody without a word', async () => {
  const onErro = jest.fn();
  const nada = () => undefined;
  await render(
    <Checkout
      configuracao={configuracaoCheckout({sessionId: 'CS1', sessionData: 'dados'}, 9000)}
      onErro={onErro}
      onResultado={nada}
      onSemSessao={nada}>
      <Pagar />
    </Checkout>,
  );
  // Takes the listener that Checkout registered.
  const [[, ouvinte]] = jest.mocked(Linking.addEventListener).mock.calls;
  const voltar = () => ouvinte({url: 'norvelapp://'});
  voltar();
  expect(onErro).not.toHaveBeenCalled();
  await userEvent.setup().press(screen.getByText('Pagar'));
  voltar();
  voltar();
  // One call without arguments: the second link is ignored.
  expect(onErro.mock.calls).toEqual([[]]);
});

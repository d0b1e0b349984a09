/*
 * Plays card payments through with a fake checkout whose buttons each report one outcome, while
 * sessions and the list of payments come from a local server. The tests tap an outcome, then check
 * what the student sees, which callbacks ran and for which charges a session was asked. They
 * differ mainly in how sure the outcome is: a certain failure leads to a new session, an unknown
 * one must not.
 */
import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';

import {navigationRef} from '@/core/navigation/navigate';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {pagamentoNoAparelho} from '../../public/pagamentoNoAparelho';
import {type CheckoutProps, useCheckoutCartao} from '../checkout/controle';
import {
  type ControleDoCartaoProps,
  FinanceiroPagamentoCartaoAdyenComponent,
} from './FinanceiroPagamentoCartaoAdyenComponent';

/** One button for each outcome of a payment. */
jest.mock('../checkout/Checkout', () => {
  // `jest.mock` is hoisted above the imports, so the factory loads `Text` itself.
  const {Text: Botao} = jest.requireActual('react-native');
  return {
    Checkout: ({configuracao, onResultado, onErro, children}: CheckoutProps) => (
      <>
        {children}
        <Botao>{`R$ ${configuracao.amount.value / 100} na sessão ${configuracao.session.id}`}</Botao>
        <Botao onPress={() => onResultado('Authorised')}>Aprovar</Botao>
        <Botao onPress={() => onResultado('Refused')}>Recusar</Botao>
        <Botao onPress={() => onErro('thirdPartyError')}>Falhar</Botao>
        <Botao onPress={() => onErro()}>Perder a resposta</Botao>
        <Botao onPress={() => onErro('unknown')}>Tocar o ícone do Norvel</Botao>
        <Botao onPress={() => onResultado('Pending')}>Deixar em aberto</Botao>
      </>
    ),
  };
});

const server = localServer();
/**
 * Gives the slip number of each session request as text: two sessions for charge 1 give ['1',
 * '1'].
 */
const pedidos = async () =>
  (await server.control.received('getSessaoAdyen')).map(({body}) => JSON.parse(body).titles[0]);

/**
 * Its text changes with `flPodeClicar`, so a test can wait for 'Pagar 1' as the sign of a ready
 * session.
 */
const Controle = ({boleto, flPodeClicar}: ControleDoCartaoProps) => (
  <Text>{flPodeClicar ? `Pagar ${boleto.boleto}` : 'Aguarde'}</Text>
);
/**
 * Unlike `Controle`, this one starts the checkout and so goes through `permitir`, which notes the
 * payment.
 */
const Abrir = () => {
  const {iniciar} = useCheckoutCartao();
  return <Text onPress={() => iniciar('scheme')}>Abrir</Text>;
};
const onErrorParam = jest.fn();
const onSemSessao = jest.fn();
// The mock is shared by several tests; calls left over from one would falsify the next.
beforeEach(() => onSemSessao.mockClear());

/** After the first payment the screen stays open and shows the second charge. */
function DuasCobrancas() {
  // The number also sets the price: charge 2 has `valor` 200 and shows as R$ 200.
  const [boleto, setBoleto] = useState(1);
  return (
    <FinanceiroPagamentoCartaoAdyenComponent
      obj={{boleto, valor: boleto * 100}}
      numberOfParcels={1}
      componenteFilho={Controle}
      startSchema="scheme"
      flNaoRedirecionarAposPagar
      dsMensagemErro="Tente com outro cartão"
      onSuccess={() => setTimeout(() => setBoleto(2), 100)}
      onErrorParam={onErrorParam}
      onSemSessao={onSemSessao}
    />
  );
}

test('a screen that stays gets a new session after each failure, and one for each charge', async () => {
  const user = userEvent.setup();
  await renderInApp(<DuasCobrancas />);
  // One outcome arrives as a result, the other as an error, but both must end in the caller's
  // message and a new session.
  for (const desfecho of ['Recusar', 'Falhar']) {
    await user.press(await screen.findByText(desfecho));
    expect(await screen.findByText('Tente com outro cartão')).toBeVisible();
    await user.press(screen.getByText('OK'));
    expect(await screen.findByText('Pagar 1')).toBeVisible();
  }
  // A refusal passes on the general text, an error its own code.
  expect(onErrorParam.mock.calls).toEqual([
    ['Erro ao realizar o pagamento! Tente novamente ou entre com contato com o suporte!'],
    ['thirdPartyError'],
  ]);
  // One session at the start and one after each of the two failures.
  expect(await pedidos()).toEqual(['1', '1', '1']);

  await user.press(screen.getByText('Aprovar'));
  // The student can't pay it again.
  expect(screen.queryByText('Pagar 1')).toBeNull();
  // `onSuccess` moves on to charge 2 after 100 ms, and the new slip number makes the component
  // load another session.
  expect(await screen.findByText('Pagar 2')).toBeVisible();
  expect(screen.getByText(/^R\$ 200 /)).toBeVisible();
  expect(await pedidos()).toEqual(['1', '1', '1', '2']);

  // From here on no session can be had, so the refusal below ends in `onSemSessao` instead of a
  // new form.
  await server.control.fault('getSessaoAdyen', {status: 500});
  expect(onSemSessao).not.toHaveBeenCalled();
  await user.press(screen.getByText('Recusar'));
  await user.press(await screen.findByText('OK'));
  expect(screen.queryByText('Pagar 2')).toBeNull();
  expect(onSemSessao).toHaveBeenCalledTimes(1);
});

test('a payment whose outcome nobody told: the list of payments does', async () => {
  const user = userEvent.setup();
  await renderInApp(<DuasCobrancas />);
  await user.press(await screen.findByText('Perder a resposta'));
  expect(screen.queryByText('Pagar 1')).toBeNull();
  // Listed only after the outcome got lost, so a first look may still miss it.
  await server.control.add('123456-7', 'pagamentos', {boleto: 1});
  // The charge was found in the list of payments.
  expect(await screen.findByText('Pagar 2')).toBeVisible();
});

test.each([
  ['Perder a resposta', /se a cobrança está paga\.$/],
  ['Deixar em aberto', /se a cobrança está paga\.$/],
  ['Tocar o ícone do Norvel', /volte ao Norvel pelos apps recentes, não pelo ícone\.$/],
])('nobody is invited to pay again what may be paid already: %s', async (desfecho, conselho) => {
  // The navigation is only recorded, not carried out.
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockImplementation(() => undefined);
  const onAberto = jest.fn();
  const user = userEvent.setup();
  // An agreement whose number in the contract system (`marelva`) equals this charge's slip number.
  await server.control.add('123456-7', 'pagamentos', {boleto: 77, marelva: 1});
  await renderInApp(
    <FinanceiroPagamentoCartaoAdyenComponent
      obj={{boleto: 1, valor: 100}}
      numberOfParcels={1}
      componenteFilho={Abrir}
      startSchema="scheme"
      flNaoRedirecionarAposPagar
      dsMensagemErro="O valor será estornado"
      onAberto={onAberto}
    />,
  );
  await user.press(await screen.findByText('Abrir'));
  // `onAberto` runs after the payment is noted, so the note exists before the outcome comes.
  await waitFor(() => expect(onAberto).toHaveBeenCalled());
  await user.press(await screen.findByText(desfecho));
  expect(await screen.findByText(/^Não foi possível confirmar o pagamento/)).toHaveTextContent(conselho);
  await user.press(screen.getByText('OK'));
  // The screen is left although `flNaoRedirecionarAposPagar` is set.
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({payload: expect.objectContaining({routes: [{name: 'FinanceiroScreen'}]})}),
  );
  expect(await pedidos()).toEqual(['1']);
  // Still noted, so that the app asks the student before this charge is paid again.
  const pagamento = await pagamentoNoAparelho({boleto: 1});
  expect(pagamento.isAnotado()).toBe(true);
  // A leftover note would make the next case ask before it opens the form.
  await pagamento.esquecerTodos();
  dispatch.mockRestore();
});

test('a second tap before the card form is there asks nothing', async () => {
  const onAberto = jest.fn();
  const user = userEvent.setup();
  await renderInApp(
    <FinanceiroPagamentoCartaoAdyenComponent
      obj={{boleto: 5, valor: 100}}
      numberOfParcels={1}
      componenteFilho={Abrir}
      startSchema="scheme"
      onAberto={onAberto}
    />,
  );
  await user.press(await screen.findByText('Abrir'));
  await waitFor(() => expect(onAberto).toHaveBeenCalled());
  // The first tap has already noted charge 5, so a second one that got through would bring up the
  // question.
  await user.press(screen.getByText('Abrir'));
  expect(screen.queryByText(/^Talvez você já tenha feito este pagamento/)).toBeNull();
});

test('a charge without a number is not paid by card', async () => {
  await renderInApp(
    <FinanceiroPagamentoCartaoAdyenComponent
      obj={{valor: 100}}
      numberOfParcels={1}
      onSemSessao={onSemSessao}
    />,
  );
  await waitFor(() => expect(onSemSessao).toHaveBeenCalled());
  // The session counts as failed before the server is asked.
  expect(await pedidos()).toEqual([]);
});

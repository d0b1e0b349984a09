import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {deixarVencer, expect, sairEVoltar, tapTwice, test} from '../fixtures';
import {preencherCartao, vigiarCartao} from './cardForm';

const ALUNO = '673456-4';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const cartao = (page: Page) => botao(page, 'Cartão Crédito ou Débito');
const pagamentos = (server: LocalServer) =>
  server.control.get<{titles: string[]; valor: number; resultCode: string}[]>('', 'pagamentosCartao');
const sessoes = async (server: LocalServer) => (await server.control.received('getSessaoAdyen')).length;

async function abrirCobranca(page: Page) {
  await page.goto(screenAddress('FinanceiroScreen', undefined));
  await page.getByRole('button', {name: /#700123 - Mensalidade.*R\$ 90,00/}).click();
}

test('one press charges once, the amount that was read; the charge is then a paid one', async ({
  page,
  server,
}) => {
  const semCartao = vigiarCartao(page, server);
  await abrirCobranca(page);
  await cartao(page).click();
  await expect(botao(page, 'Pagar R$ 90,00')).toBeDisabled();
  await preencherCartao(page, '4111 1111 1111 1111');
  await tapTwice(botao(page, 'Pagar R$ 90,00'));
  await expect(page.getByText('Sucesso ao realizar o pagamento!')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(page.getByText('Situação de pagamento')).toBeHidden();
  await expect(page.getByRole('button', {name: /#7003/})).toBeVisible();
  await expect(page.getByRole('button', {name: /#700123/})).toHaveCount(0);
  await page.getByRole('checkbox', {name: 'Pagamentos'}).click();
  await expect(page.getByRole('button', {name: /#700123/})).toBeVisible();
  expect(await pagamentos(server)).toEqual([{titles: ['700123'], valor: 9000, resultCode: 'Authorised'}]);

  await semCartao(/4111|12\/30|"737"/);
});

test('while the list calls a paid charge open, every way to pay it asks first; then Home counts it no more', async ({
  page,
  server,
}) => {
  const atalho = (abertas: number) => botao(page, `Financeiro, cobranças em aberto: ${abertas}`);
  await page.goto('/');
  await atalho(3).click();
  const cobranca = page.getByRole('button', {name: /#700123/});
  await cobranca.click();
  await cartao(page).click();
  await preencherCartao(page, '4111 1111 1111 1111');
  const body = await server.control.get(ALUNO, 'cobrancas');
  await server.control.fault('getCobrancasEmAberto', {status: 200, body, times: null});
  await botao(page, 'Pagar R$ 90,00').click();
  await botao(page, 'OK').click();

  await cobranca.click();
  const pergunta = page.getByText(
    'Talvez você já tenha feito este pagamento. Confira no app do seu banco. Deseja pagar mesmo assim?',
  );
  for (const forma of [cartao(page), botao(page, 'Pix • à vista')]) {
    await forma.click();
    await expect(pergunta).toBeVisible();
    await botao(page, 'Não').click();
    await expect(pergunta).toBeHidden();
  }
  await cartao(page).click();
  await botao(page, 'Sim').click();
  await botao(page, 'Fechar cartão').click();
  expect(await pagamentos(server)).toHaveLength(1);

  await server.control.clearFaults();
  await botao(page, 'Voltar').last().click();
  await expect(page.getByText('Situação de pagamento')).toBeHidden();
  await page.goBack();
  await expect(atalho(2)).toBeVisible();
});

test('a paid charge is gone at once, though the list does not load again', async ({page, server}) => {
  await abrirCobranca(page);
  await cartao(page).click();
  await preencherCartao(page, '4111 1111 1111 1111');
  await server.control.fault('getCobrancasEmAberto', {hold: true, status: 500});
  await botao(page, 'Pagar R$ 90,00').click();
  await botao(page, 'OK').click();
  await expect(page.getByText('Situação de pagamento')).toBeHidden();
  await expect(page.getByRole('button', {name: /#700123/})).toHaveCount(0);
  await server.control.release();
  await expect(page.getByText('Não foi possível carregar os pagamentos.')).toBeVisible();
});

test('closed without a payment, the form leaves no word and a new session', async ({page, server}) => {
  await abrirCobranca(page);
  await cartao(page).click();
  await server.control.fault('getSessaoAdyen', {hold: true});
  await botao(page, 'Fechar cartão').click();
  await expect(cartao(page)).toBeDisabled();
  await server.control.release();
  await expect(cartao(page)).toBeEnabled();
  expect(await sessoes(server)).toBe(2);
  await cartao(page).click();
  await preencherCartao(page, '4000 0000 0000 0010');
  await botao(page, 'Pagar R$ 90,00').click();
  await expect(page.getByText('Sucesso ao realizar o pagamento!')).toBeVisible();
});

test('after an hour in another app the card form opens with a new session, and an open one stays', async ({
  page,
  server,
}) => {
  await abrirCobranca(page);
  await expect(cartao(page)).toBeEnabled();
  await deixarVencer(page, server);
  // The session isn't renewed, so the app must try again at the next return.
  await server.control.fault('getSessaoAdyen', {status: 400});
  await sairEVoltar(page);
  await expect.poll(() => sessoes(server)).toBe(2);
  await expect(cartao(page)).toBeEnabled();
  await sairEVoltar(page);
  await expect.poll(() => sessoes(server)).toBe(3);
  await cartao(page).click();
  await preencherCartao(page, '4111 1111 1111 1111');
  const lidas = async () => (await server.control.received('getExtratoPagamentos')).length;
  const antes = await lidas();
  await page.clock.setFixedTime(Date.now() + 2 * 3_600_000);
  await sairEVoltar(page);
  await expect.poll(lidas).toBeGreaterThan(antes);
  await expect(page.getByLabel('Número do cartão')).toHaveValue('4111 1111 1111 1111');
  expect(await sessoes(server)).toBe(3);
});

for (const [desfecho, numero] of [
  ['refused', '4000 0000 0000 0002'],
  ['an error of the provider', '4000 0000 0000 0119'],
]) {
  test(`${desfecho}: the charge stays open, and another card pays it`, async ({page, server}) => {
    await abrirCobranca(page);
    await cartao(page).click();
    await preencherCartao(page, numero);
    await botao(page, 'Pagar R$ 90,00').click();
    await expect(
      page.getByText('Erro ao realizar o pagamento! Tente novamente ou entre com contato com o suporte!'),
    ).toBeVisible();
    await botao(page, 'OK').click();
    await expect(page.getByText('Situação de pagamento')).toBeHidden();
    await page.getByRole('button', {name: /#700123/}).click();
    await cartao(page).click();
    await preencherCartao(page, '4111 1111 1111 1111');
    await botao(page, 'Pagar R$ 90,00').click();
    await expect(page.getByText('Sucesso ao realizar o pagamento!')).toBeVisible();
    expect((await pagamentos(server)).at(-1)).toMatchObject({titles: ['700123'], resultCode: 'Authorised'});
  });
}

test('without a session there is no row, and no word about it', async ({page, server}) => {
  await server.control.fault('getSessaoAdyen', {status: 200, body: {sessionId: 'CS1'}});
  await abrirCobranca(page);
  await expect(botao(page, 'Pix • à vista')).toBeVisible();
  await expect.poll(() => sessoes(server)).toBe(1);
  await expect(page.getByLabel('Carregando')).toHaveCount(0);
  await expect(cartao(page)).toHaveCount(0);
});

test('a payment whose answer breaks off: the charges tell that it is paid', async ({page, server}) => {
  await abrirCobranca(page);
  await cartao(page).click();
  await preencherCartao(page, '4111 1111 1111 1111');
  await server.control.fault('POST /cartao', {end: 'half'});
  await server.control.fault('getExtratoPagamentos', {hold: true});
  await botao(page, 'Pagar R$ 90,00').click();
  // The student must first read whether the payment succeeded.
  await expect(cartao(page)).toHaveCount(0);
  for (const saida of ['Pix • à vista', 'Voltar'])
    await expect(botao(page, saida).last().click({trial: true, timeout: 1000})).rejects.toThrow();
  await server.control.release();
  await expect(page.getByText('Sucesso ao realizar o pagamento!')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(page.getByRole('button', {name: /#7003/})).toBeVisible();
  await expect(page.getByRole('button', {name: /#700123/})).toHaveCount(0);
  expect(await pagamentos(server)).toHaveLength(1);
});

for (const [tipoPagamento, rotulo, pedido] of [
  [7, 'Cartão Crédito', {paymentMethod: 'credit_card', numberOfParcels: 4, splitCardFundingSources: false}],
  [6, 'Cartão Débito', {paymentMethod: 'debit_card', numberOfParcels: 4, splitCardFundingSources: true}],
] as const) {
  test(`an agreement is paid as it was settled: ${rotulo}`, async ({page, server}) => {
    const [{dataVencimento}] = await server.control.get<{dataVencimento: string}[]>(ALUNO, 'cobrancas');
    const acordo = {boleto: 8001, tipoCobranca: 3, valor: 250.5, expiraEm: 3, dataVencimento};
    await server.control.add(ALUNO, 'cobrancas', {...acordo, tipoPagamento, quantidadeParcelasAcordo: 4});
    await page.goto(screenAddress('FinanceiroScreen', undefined));
    await page.getByRole('button', {name: /#8001/}).click();
    await expect(page.getByText('Forma de pagamento escolhida:')).toBeVisible();
    await botao(page, rotulo).click();
    await preencherCartao(page, '4111 1111 1111 1111');
    await tapTwice(botao(page, 'Pagar R$ 250,50'));
    await expect(page.getByText('Sucesso ao realizar o pagamento!')).toBeVisible();
    const [sessao] = await server.control.received('getSessaoAdyen');
    expect(JSON.parse(sessao.body)).toMatchObject({titles: ['8001'], renegotiation: true, ...pedido});
    expect(await pagamentos(server)).toEqual([{titles: ['8001'], valor: 25_050, resultCode: 'Authorised'}]);
  });
}

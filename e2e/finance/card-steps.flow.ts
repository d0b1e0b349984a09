import type {Page} from '@playwright/test';

import type {PedidoSessaoCartao} from '../../App/api/kestraboni/financeiroTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {eventosDe, expect, test} from '../fixtures';
import {preencherCartao} from './cardForm';

test.use({login: {username: '123456-7', password: 'norvel123'}});

const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const pagamentos = ({control}: LocalServer) => control.get<object[]>('', 'pagamentosCartao');
const sessoes = async ({control}: LocalServer) =>
  (await control.received('getSessaoAdyen')).map(({body}) => JSON.parse(body) as PedidoSessaoCartao);

async function pagar(page: Page, valor: string, numero = '4111 1111 1111 1111') {
  await preencherCartao(page, numero);
  await botao(page, `Pagar ${valor}`).click();
}

const doisCartoes = screenAddress('FinanceiroRenegociacaoPagamentoDoisCartoesCartao1Screen', {
  dadosCobrancas: {},
  atendimento: {marelva: 7002, marelva2: '7003'},
  valorCartao1: '389.90',
  valorCartao2: '45.00',
});

test('two cards pay their own titles, and no way leads back to one that has paid', async ({page, server}) => {
  await page.goto(doisCartoes);
  await expect(page.getByText('Agora, vamos informar os dados do 1° cartão')).toBeVisible();
  await botao(page, 'Ok, informar dados').click();
  await pagar(page, 'R$ 389,90');
  await expect(
    page.getByText('Tudo certo, agora, vamos informar os dados do 2° cartão', {exact: true}),
  ).toBeVisible();

  await botao(page, 'Ok, informar dados do 2° cartão').click();
  await pagar(page, 'R$ 45,00', '4000 0000 0000 0002');
  await expect(
    page.getByText(
      /^Um dos pagamentos falhou. Orientamos aguardar 30 minutos.*estornado automaticamente. ?$/,
    ),
  ).toBeVisible();
  await botao(page, 'OK').click();
  await botao(page, 'Ok, informar dados do 2° cartão').click();
  await pagar(page, 'R$ 45,00');
  await expect(page.getByText('Pagamento efetuado...')).toBeVisible();
  await botao(page, 'Ir para o financeiro').click();
  await expect(page.getByRole('button', {name: /#700123/})).toBeVisible();
  await expect(page.getByRole('button', {name: /#700[23] /})).toHaveCount(0);
  await page.goBack();
  await expect(page.getByText(/Pagamento efetuado|vamos informar os dados/)).toHaveCount(0);

  const recusado = {titles: ['7003'], valor: 4500, resultCode: 'Refused'};
  expect(await pagamentos(server)).toEqual([
    {titles: ['7002'], valor: 38990, resultCode: 'Authorised'},
    recusado,
    {...recusado, resultCode: 'Authorised'},
  ]);
  expect((await sessoes(server)).slice(0, 2)).toEqual([
    expect.objectContaining({numberOfParcels: 1, renegotiation: true, splitCardFundingSources: false}),
    expect.objectContaining({numberOfParcels: 10, renegotiation: true, splitCardFundingSources: false}),
  ]);
  await expect
    .poll(() => eventosDe(server, 'FinanceiroRenegociacaoPagamentoDoisCartoesCartao2Screen'))
    .toEqual(['ACESSO A TELA', 'ERRO | CARTAO 2 | BOTÃO', 'GEROU | CARTAO 2 | SUCESSO']);
});

test('after the first card a missing session leaves a way to the open charge', async ({page, server}) => {
  await page.goto(doisCartoes);
  await botao(page, 'Ok, informar dados').click();
  await preencherCartao(page, '4111 1111 1111 1111');
  await server.control.fault('getSessaoAdyen', {status: 500});
  await botao(page, 'Pagar R$ 389,90').click();
  await expect(
    page.getByText('Erro ao buscar dados do cartão. Por favor, volte e tente novamente.'),
  ).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(page.getByRole('button', {name: /#7003/})).toBeVisible();
});

test('a payment whose answer gets lost is not offered again: the charges tell what became of it', async ({
  page,
  server,
}) => {
  await page.goto(
    screenAddress('FinanceiroDescontoPorAntecipacaoInformarCartaoScreen', {
      atendimento: 7002,
      valor: 389.9,
      formaPagamento: 'C',
    }),
  );
  await botao(page, 'Ok, informar dados').click();
  await preencherCartao(page, '4111 1111 1111 1111');
  await server.control.fault('POST /cartao', {end: 'half'});
  await botao(page, 'Pagar R$ 389,90').click();
  await expect(page.getByText('Pagamento efetuado...')).toBeVisible();
  await botao(page, 'Ir para o financeiro').click();
  await expect(page.getByRole('button', {name: /#7003/})).toBeVisible();
  await expect(page.getByRole('button', {name: /#7002 /})).toHaveCount(0);
  expect(await pagamentos(server)).toHaveLength(1);
  expect(await sessoes(server)).toHaveLength(1);
});

test('fees paid ahead by debit card: the amount that the student has confirmed', async ({page, server}) => {
  await page.goto(
    screenAddress('FinanceiroDescontoPorAntecipacaoInformarCartaoScreen', {
      atendimento: 7002,
      valor: 7.5,
      formaPagamento: 'D',
      qtParcelaConfig: 3,
    }),
  );
  await expect(
    page.getByText('Agora, vamos informar os dados do cartão de débito para finalizar a antecipação.'),
  ).toBeVisible();
  await botao(page, 'Ok, informar dados').click();
  await pagar(page, 'R$ 7,50');
  await expect(page.getByText('Pagamento efetuado...')).toBeVisible();
  expect(await pagamentos(server)).toEqual([{titles: ['7002'], valor: 750, resultCode: 'Authorised'}]);
  expect(await sessoes(server)).toEqual([
    expect.objectContaining({paymentMethod: 'debit_card', numberOfParcels: 3, renegotiation: false}),
  ]);
});

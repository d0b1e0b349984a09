import type {Page} from '@playwright/test';

import {enderecoDaTela} from '../../App/core/navigation/enderecoDaTela';
import type {LocalServer} from '../../local-server/start';
import {expect, test} from '../fixtures';

const ALUNO = '123456-7';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const pagamentos = (server: LocalServer) =>
  server.control.get<{titles: string[]; total: number}[]>('', 'pagamentosNuPay');

test.beforeEach(async ({page, server}) => {
  await server.control.set(ALUNO, 'renegociacaoKestraboni', 'NEW');
  await page.clock.install();
});

async function abrirNuPay(page: Page) {
  await page.goto(enderecoDaTela('FinanceiroScreen', undefined));
  await page.getByRole('button', {name: /#700123 - Mensalidade/}).click();
  await botao(page, 'NuPay').click();
}

/** Until the summary with its "Pagar". */
async function escolherTresParcelas(page: Page) {
  await page.getByRole('radio', {name: /^Crédito/}).click();
  await expect(botao(page, 'Continuar').last()).toBeDisabled();
  await botao(page, /Selecionar parcelas/)
    .first()
    .click();
  await page.getByText('3x R$ 30,00').click();
  await botao(page, 'Continuar').last().click();
  await expect(page.getByText('Total a pagar')).toBeVisible();
}

test('the first payment, from the authorisation to the paid charge, whatever the finger does', async ({
  page,
  server,
  context,
}) => {
  await abrirNuPay(page);
  const [banco] = await Promise.all([context.waitForEvent('page'), botao(page, 'Continuar').dblclick()]);
  await expect(page.getByText('Solicitação enviada, por favor, autorize no app do banco...')).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(page.getByText('Aguardando autorização...')).toBeVisible();
  await banco.getByText('Autorizar').click();
  await expect(banco.getByText('NuPay autorizado.')).toBeVisible();
  await banco.close();
  await page.clock.fastForward(5000);
  await expect(botao(page, 'Autorizado!')).toBeVisible();

  await escolherTresParcelas(page);
  await expect(page.getByText('3x de R$ 30,00')).toBeVisible();
  await botao(page, 'Pagar').dblclick();
  await expect(page.getByText('Aguardando...')).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(page.getByText('Aguardando pagamento...')).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(page.getByText('Pagamento Realizado!')).toBeVisible();
  expect(await pagamentos(server)).toMatchObject([{titles: ['700123'], total: 90}]);

  await botao(page, 'Ir para Financeiro').click();
  await expect(page.getByRole('button', {name: /#7002 /})).toBeVisible();
  await expect(page.getByRole('button', {name: /#700123/})).toHaveCount(0);
  await page.getByRole('checkbox', {name: 'Pagamentos'}).click();
  await expect(page.getByRole('button', {name: /#700123/})).toBeVisible();
});

import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {eventosDe, expect, outlastHold, readPort, tapTwice, test} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';

const ALUNO = '123456-7';
const GERENCIAMENTO = screenAddress('FinanceiroGerenciamentoPixAutomaticoScreen', undefined);
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const conta = (page: Page, banco: string) => page.getByRole('button', {name: new RegExp(`^${banco}`)});

async function preencherConta(page: Page) {
  await botao(page, /^Selecione o banco/).click();
  await page.getByText('Banco Ipê', {exact: true}).click();
  await page.getByLabel('Agência').fill('12a34');
  await page.getByLabel('Conta', {exact: true}).fill('998877');
  await page.getByRole('checkbox', {name: 'Mensalidade'}).click();
  await page.getByRole('checkbox', {name: /^Aceito/}).click();
}

test('an account is registered once, takes over its kind of title, is changed and removed', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('FinanceiroScreen', undefined));
  await page.getByRole('button', {name: /Pix\s+Automático/}).click();
  await expect(conta(page, 'Banco Araucária \\(341\\)')).toContainText('Mensalidade');
  await botao(page, 'Novo').click();
  await preencherConta(page);
  await expect(page.getByLabel('Nome')).toHaveValue('CAMILA FERREIRA DUARTE');
  await server.control.fault('cadastrarBancoPixAutomatico', {end: 'half'});
  await tapTwice(botao(page, 'Solicitar Recorrência'));

  await expect(conta(page, 'Banco Ipê')).toContainText('Mensalidade');
  await expect(conta(page, 'Banco Araucária')).toContainText('Sem tipos cadastrados');
  const cadastros = await server.control.received('cadastrarBancoPixAutomatico');
  expect(cadastros.map(({body}) => JSON.parse(body))).toEqual([
    {
      agency: '1234',
      account: '998877',
      charge: ['M'],
      document: '52998224725',
      name: 'CAMILA FERREIRA DUARTE',
      bank: 77,
      headOffice: expect.anything(),
      student: ALUNO,
    },
  ]);

  await conta(page, 'Banco Ipê').click();
  await expect(page.getByLabel('Agência')).not.toBeEditable();
  await page.getByRole('checkbox', {name: 'Serviço'}).click();
  await page.getByRole('checkbox', {name: /^Aceito/}).click();
  await botao(page, 'Atualizar Recorrência').click();
  await expect(conta(page, 'Banco Ipê')).toContainText('Mensalidade, Serviço');

  await conta(page, 'Banco Ipê').click();
  await server.control.fault('removerBancoPixAutomatico', {status: 500});
  await botao(page, 'Remover').click();
  await botao(page, 'Sim, desejo').click();
  await expect(page.getByText('Por favor, tente novamente.')).toBeVisible();
  await botao(page, 'OK').click();
  await server.control.fault('removerBancoPixAutomatico', {end: 'half'});
  await botao(page, 'Remover').click();
  await botao(page, 'Sim, desejo').click();
  await expect(conta(page, 'Banco Araucária')).toBeVisible();
  await expect(conta(page, 'Banco Ipê')).toHaveCount(0);
  await expect.poll(() => eventosDe(server, 'FinanceiroCadastroCofrePixAutomaticoScreen')).toHaveLength(3);
});

test('an account whose receipt got lost is registered once, though the student presses again', async ({
  page,
  server,
}) => {
  await page.goto(GERENCIAMENTO);
  await botao(page, 'Novo').click();
  await preencherConta(page);
  await perderRecibo(page, /pix-automatic\/cofre$/);
  // The list fails once before sending and twice after it.
  await server.control.fault('buscarDadosCofresPixAutomatico', {status: 500, times: 3});
  await botao(page, 'Solicitar Recorrência').click();
  await expect(page.getByText(/Não foi possível confirmar se a operação foi concluída/)).toBeVisible();
  await botao(page, 'Fechar').click();
  await botao(page, 'Solicitar Recorrência').click();
  await expect(conta(page, 'Banco Ipê')).toBeVisible();
  expect(await server.control.received('cadastrarBancoPixAutomatico')).toHaveLength(1);
});

test('an account that the bank refused before counts as registered only once the new one is there', async ({
  page,
  server,
}) => {
  const recusada = {id: 31, id_banco: 77, agencia: '1234', conta: '998877', cobranca: ['Mensalidade']};
  await server.control.set(ALUNO, 'cofres', [{...recusada, banco: 'Banco Ipê', status: 'rejeitada'}]);
  await page.goto(GERENCIAMENTO);
  await botao(page, 'Novo').click();
  await preencherConta(page);
  await server.control.fault('cadastrarBancoPixAutomatico', {status: 500});
  await botao(page, 'Solicitar Recorrência').click();
  await expect(page.getByText(/^Erro ao cadastrar banco/)).toBeVisible();
  await botao(page, 'OK').click();
  await perderRecibo(page, /pix-automatic\/cofre$/);
  await botao(page, 'Solicitar Recorrência').click();
  await expect(conta(page, 'Banco Ipê')).toHaveCount(2);
});

test('whoever leaves a registration that takes too long reads that it is done', async ({page, server}) => {
  await page.clock.install();
  await page.goto(GERENCIAMENTO);
  await botao(page, 'Novo').click();
  await preencherConta(page);
  await server.control.fault('cadastrarBancoPixAutomatico', {hold: true});
  await botao(page, 'Solicitar Recorrência').click();
  await expect.poll(() => server.control.received('cadastrarBancoPixAutomatico')).toHaveLength(1);
  await outlastHold(page);
  await botao(page, 'Voltar').click();
  await server.control.release();
  await expect(page.getByRole('alertdialog')).toContainText('Conta cadastrada');
  await botao(page, 'OK').click();
  await expect(conta(page, 'Banco Ipê')).toBeVisible();
});

test('what the student enters stays: through late answers and a refusal', async ({page, server}) => {
  await server.control.fault('buscarBancosPixAutomatico', {status: 500});
  await server.control.fault('getDadosGeraisECadastrais', {hold: true});
  await page.goto(screenAddress('FinanceiroCadastroCofrePixAutomaticoScreen', undefined));
  const titular = page.getByLabel('CPF ou CNPJ do titular');
  await titular.fill('111.111.111-11');
  await expect(page.getByText('CPF ou CNPJ inválido')).toBeVisible();
  await titular.fill('153.509.460-56');
  await page.getByLabel('Nome').fill('Mãe');
  await server.control.release();
  await expect(page.getByText('Ocorreu um erro ao buscar os dados')).toBeVisible();
  await botao(page, 'Recarregar').click();
  await preencherConta(page);
  await server.control.fault('cadastrarBancoPixAutomatico', {
    status: 400,
    body: {errors: ['Agência inválida', 'Conta inválida']},
  });
  await botao(page, 'Solicitar Recorrência').click();
  await expect(page.getByText('Erro ao cadastrar banco. Agência inválida;,Conta inválida;')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(titular).toHaveValue('153.509.460-56');
  await expect(page.getByLabel('Nome')).toHaveValue('Mãe');
  await expect(botao(page, 'Selecione o banco, Banco Ipê')).toBeVisible();
});

test('accounts that could not be loaded are no empty list; the explanation leads to the Central Bank', async ({
  page,
  server,
}) => {
  await server.control.fault('buscarDadosCofresPixAutomatico', {status: 500});
  await page.goto(GERENCIAMENTO);
  await expect(page.getByText('Ocorreu um erro ao buscar os dados')).toBeVisible();
  const tokens = (await server.control.received('/security/check')).length;
  await server.control.set(ALUNO, 'cofres', []);
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('Sem contas cadastradas')).toBeVisible();
  expect(await server.control.received('/security/check')).toHaveLength(tokens);

  await page.getByText('Gerenciar Pix Automático').click();
  await page.getByRole('link', {name: 'Banco Central do Brasil'}).click();
  await expect.poll(async () => JSON.stringify(await readPort(page))).toContain('pix-automatico');
});

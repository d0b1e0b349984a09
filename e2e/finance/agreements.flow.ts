import type {Page} from '@playwright/test';

import type {PropostaRenegociacao} from '../../App/api/ead/acordoOnlineTypes';
import type {Cobranca} from '../../App/api/main/lyceum/financeiroTypes';
import {enderecoDaTela} from '../../App/core/navigation/enderecoDaTela';
import type {LocalServer} from '../../local-server/start';
import {eventosDe, expect, test} from '../fixtures';

const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

const propostas = async (server: LocalServer) =>
  (await server.control.received('gerarProposta')).map(({status, body}) => {
    const {vl_entrada, qt_parcela, forma_pagamento}: PropostaRenegociacao = JSON.parse(body);
    return {status, vl_entrada, qt_parcela, forma_pagamento};
  });

/** The agreements among the open charges: what each asks for first. */
const acordos = async (server: LocalServer, aluno: string) =>
  (await server.control.get<Cobranca[]>(aluno, 'cobrancas'))
    .filter(({tipoCobranca}) => tipoCobranca === 3)
    .map(({valor}) => valor);

async function digitarEntrada(page: Page, valor: string) {
  const campo = page.getByRole('textbox', {name: 'Entrada *'});
  await campo.fill('');
  await campo.pressSequentially(valor);
}

async function escolherParcela(page: Page, parcela: string) {
  await page.getByRole('button', {name: /^Selecione uma parcela/}).click();
  await page.getByRole('menuitem', {name: parcela, exact: true}).click();
  await expect(page.getByRole('menuitem')).toHaveCount(0);
}

test.describe('a student in debt', () => {
  const ALUNO = '713456-2';
  test.use({login: {username: ALUNO, password: 'norvel123'}});

  test('makes an agreement in instalments, refused once', async ({page, server}) => {
    await page.goto(enderecoDaTela('FinanceiroAcordoOnlineComponent', undefined));
    await expect(page.getByText('você possui 2 cobrança(s) em aberto')).toBeVisible();
    await botao(page, 'Ver cobrança(s) em aberto').click();
    await page.getByRole('tab', {name: 'PARCELADO'}).click();
    await expect(page.getByText('mín. R$ 100,00 máx. R$ 850,00')).toBeVisible();
    await escolherParcela(page, '1x R$ 900,00');
    await escolherParcela(page, '6x R$ 150,00');
    await expect(botao(page, 'Simulação')).toBeVisible();

    await digitarEntrada(page, '5000');
    await expect(botao(page, 'Simulação')).toBeHidden();
    await expect(botao(page, 'Gerar proposta')).toBeDisabled();
    await escolherParcela(page, 'Parcelamento não permitido.');
    await expect(botao(page, 'Gerar proposta')).toBeDisabled();

    await digitarEntrada(page, '20000');
    await escolherParcela(page, '4x R$ 200,00');
    await botao(page, 'Simulação').click();
    for (const texto of ['Entrada', 'Parcela 1', 'Parcela 2', 'Parcela 3', 'Parcela 4'])
      await expect(page.getByText(texto, {exact: true})).toBeVisible();
    await page.keyboard.press('Escape');

    await botao(page, 'Gerar proposta').click();
    await expect(botao(page, 'Gerar Proposta')).toBeDisabled();
    await page.getByRole('checkbox', {name: 'Estou ciente e quero continuar'}).click();
    await server.control.fault('gerarProposta', {status: 400, body: {}});
    await botao(page, 'Gerar Proposta').click();
    await expect(page.getByText('Ocorreu um erro!')).toBeVisible();
    await expect(page.getByText('Não foi possível gerar o acordo')).toBeVisible();
    await botao(page, 'OK').click();

    await botao(page, 'Gerar Proposta').dblclick();
    await expect(page.getByText('Sucesso!')).toBeVisible();
    await botao(page, 'OK').click();
    await expect(page.getByRole('tab', {name: 'Cobranças'})).toBeVisible();

    const pedida = {vl_entrada: '200.00', qt_parcela: 4, forma_pagamento: 1};
    expect(await propostas(server)).toEqual([
      {status: 400, ...pedida},
      {status: 200, ...pedida},
    ]);
    expect(await acordos(server, ALUNO)).toEqual([200]);
    expect(await eventosDe(server, 'AcordoOnlineScreen')).toEqual([
      'CLICOU | FALHA GERAR PROPOSTA',
      'CLICOU | GEROU PROPOSTA',
    ]);
  });
});

import type {Page} from '@playwright/test';

import type {PropostaRenegociacao} from '../../App/api/ead/acordoOnlineTypes';
import type {Cobranca} from '../../App/api/main/lyceum/financeiroTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {eventosDe, expect, outlastHold, tapTwice, test} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';
import {preencherCartao} from './cardForm';

const ALUNO = '733456-0';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const primeiro = (page: Page) => page.getByLabel('Valor Primeiro Cartão');
const segundo = (page: Page) => page.getByLabel('Valor do segundo Cartão');
const propostas = async ({control}: LocalServer) =>
  (await control.received('gerarProposta')).map(({body}) => JSON.parse(body) as PropostaRenegociacao);

/** The discount leaves R$ 452,466, which has to be rounded. */
async function dever502Reais({control}: LocalServer) {
  const dados = JSON.stringify(await control.get(ALUNO, 'renegociacao'));
  await control.set(ALUNO, 'renegociacao', JSON.parse(dados.replaceAll('1169.7', '502.74')));
}

async function abrirDoisCartoes(page: Page) {
  await page.goto(screenAddress('FinanceiroScreen', undefined));
  await page.getByRole('tab', {name: 'Negociação'}).click();
  await page.getByRole('button', {name: /2 Cartões de crédito/}).click();
  await botao(page, 'Pagar').click();
  await expect(page.getByText('Pagamento com 2 Cartões')).toBeVisible();
}

test('the whole amount on the first card', async ({page, server}) => {
  await dever502Reais(server);
  await abrirDoisCartoes(page);
  await expect(page.getByText('R$ 452,47', {exact: true}).last()).toBeVisible();
  await page.getByRole('checkbox', {name: 'Estou ciente'}).click();
  await primeiro(page).fill('452,48');
  await expect(page.getByText('Valor maior que a cobrança (R$ 452,47)')).toBeVisible();
  await expect(botao(page, 'Continuar')).toBeDisabled();
  await primeiro(page).fill('452,47');
  await expect(segundo(page)).toHaveValue('R$0,00');

  await server.control.fault('gerarProposta', {hold: true});
  await tapTwice(botao(page, 'Continuar'));
  await expect(page.getByRole('button', {name: 'Continuar'})).toHaveAttribute('aria-busy', 'true');
  await botao(page, 'Voltar').click();
  await expect(page.getByText('Pagamento com 2 Cartões')).toBeVisible();
  await server.control.release();

  await botao(page, 'Ok, informar dados').click();
  await preencherCartao(page, '4111 1111 1111 1111');
  await botao(page, 'Pagar R$ 452,47').click();
  await expect(page.getByText('Pagamento efetuado...')).toBeVisible();
  await botao(page, 'Ir para o financeiro').click();
  await expect(page.getByRole('button', {name: /#8101/})).toBeVisible();
  await page.goBack();
  await expect(page.getByText(/informar os dados|Pagamento com 2/)).toHaveCount(0);

  expect(await propostas(server)).toEqual([
    expect.objectContaining({
      forma_pagamento: 7,
      tipo_pagamento: 'C',
      vl_entrada: '452.47',
      vl_entrada2: '0.00',
      qt_parcela: 10,
    }),
  ]);
  expect(await server.control.get('', 'pagamentosCartao')).toEqual([
    {titles: [expect.any(String)], valor: 45247, resultCode: 'Authorised'},
  ]);
  await expect
    .poll(() => eventosDe(server, 'FinanceiroRenegociacaoPagamentoDoisCartoesScreen'))
    .toEqual(['ACESSO A TELA', 'CLICOU | GERAR PROPOSTA | BOTÃO']);
});

for (const [caso, flSoNoExtrato] of [
  ['its number in the contract system', true],
  ['its slip', false],
] as const)
  test(`the first card has paid, its answer got lost: the payments know it by ${caso}`, async ({
    page,
    server,
  }) => {
    await abrirDoisCartoes(page);
    await primeiro(page).fill('500,00');
    await page.getByRole('checkbox', {name: 'Estou ciente'}).click();
    await botao(page, 'Continuar').click();
    await expect(botao(page, 'Ok, informar dados')).toBeVisible();
    const cobrancas = await server.control.get<Cobranca[]>(ALUNO, 'cobrancas');
    const paga = cobrancas.find(({valor}) => valor === 500);
    // Setting a state makes all back ends know the new charge at once, not only two seconds later.
    await server.control.set(ALUNO, 'cobrancas', cobrancas);
    if (flSoNoExtrato) await server.control.fault('getCobrancasEmAberto', {status: 500, times: null});
    else
      await server.control.fault('getExtratoPagamentos', {
        status: 200,
        body: [{boleto: String(paga?.boleto), valor: 500}],
        times: null,
      });
    await botao(page, 'Ok, informar dados').click();
    await preencherCartao(page, '4111 1111 1111 1111');
    await server.control.fault('POST /cartao', {end: 'half'});
    await botao(page, 'Pagar R$ 500,00').click();

    await botao(page, 'Ok, informar dados do 2° cartão').click();
    await preencherCartao(page, '4111 1111 1111 1111');
    await botao(page, 'Pagar R$ 552,73').click();
    await expect(page.getByText('Pagamento efetuado...')).toBeVisible();
    expect(await server.control.get('', 'pagamentosCartao')).toEqual([
      {titles: [String(paga?.marelva)], valor: 50000, resultCode: 'Authorised'},
      {titles: [expect.any(String)], valor: 55273, resultCode: 'Authorised'},
    ]);
  });

test('a refused proposal keeps what was typed; an accepted one is not offered again beneath', async ({
  page,
  server,
}) => {
  await abrirDoisCartoes(page);
  await primeiro(page).fill('500,00');
  await expect(segundo(page)).toHaveValue('R$552,73');
  await page.getByRole('checkbox', {name: 'Estou ciente'}).click();
  await server.control.fault('gerarProposta', {status: 400, body: {message: 'Acordo em análise'}});
  await botao(page, 'Continuar').click();
  await expect(page.getByText('Acordo em análise')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(primeiro(page)).toHaveValue('R$500,00');
  await botao(page, 'Continuar').click();
  await expect(botao(page, 'Ok, informar dados')).toBeVisible();
  await botao(page, 'Voltar').click();
  await botao(page, 'Voltar').click();
  await expect(page.getByText(/possui uma negociação aguardando pagamento/)).toBeVisible();
});

async function proporSemResposta(page: Page, server: LocalServer) {
  await page.clock.install();
  await abrirDoisCartoes(page);
  await primeiro(page).fill('500,00');
  await page.getByRole('checkbox', {name: 'Estou ciente'}).click();
  await server.control.fault('gerarProposta', {hold: true});
  await botao(page, 'Continuar').click();
  await expect.poll(() => propostas(server)).toHaveLength(1);
  await outlastHold(page);
}
const lerQueFoiGerado = async (page: Page) => {
  await expect(page.getByText('Seu acordo foi gerado. Para pagar, acesse Financeiro.')).toBeVisible();
  await botao(page, 'OK').click();
};

test('back from another screen, the student is led on to the cards of the one agreement, also a second time', async ({
  page,
  server,
}) => {
  await proporSemResposta(page, server);
  await page.getByLabel('Notificações').last().click();
  await expect(page).toHaveURL(/NotificacaoScreen/);
  await server.control.release();
  await lerQueFoiGerado(page);
  await botao(page, 'Voltar').click();
  await expect(botao(page, 'Ok, informar dados')).toBeVisible();
  await botao(page, 'Voltar').click();
  await expect(primeiro(page)).not.toBeEditable();
  await botao(page, 'Continuar').click();
  await expect(botao(page, 'Ok, informar dados')).toBeVisible();
  expect(await propostas(server)).toHaveLength(1);
});

test('a form that was opened anew meanwhile closes once the agreement is made', async ({page, server}) => {
  await proporSemResposta(page, server);
  await botao(page, 'Voltar').click();
  await botao(page, 'Pagar').click();
  await expect(page.getByText('Pagamento com 2 Cartões')).toBeVisible();
  await server.control.release();
  await lerQueFoiGerado(page);
  await expect(page.getByText('Pagamento com 2 Cartões')).toHaveCount(0);
  expect(await propostas(server)).toHaveLength(1);
});

test('an agreement whose answer got lost is made once, although the debt could not be read from the press on', async ({
  page,
  server,
}) => {
  await abrirDoisCartoes(page);
  await primeiro(page).fill('500,00');
  await page.getByRole('checkbox', {name: 'Estou ciente'}).click();
  await server.control.fault('dadosCobrancaAluno', {status: 500, times: null});
  await perderRecibo(page, /acao-inadimplentes-atend-norvel/);
  await botao(page, 'Continuar').click();
  await expect(page.getByText(/Não foi possível confirmar se a operação foi concluída/)).toBeVisible();
  await server.control.clearFaults();
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('Seu acordo foi gerado. Para pagar, acesse Financeiro.')).toBeVisible();
  await botao(page, 'OK').click();
  expect(await propostas(server)).toHaveLength(1);
});

test('an accepted proposal without the second card’s title opens no card form', async ({page, server}) => {
  await abrirDoisCartoes(page);
  await primeiro(page).fill('500,00');
  await page.getByRole('checkbox', {name: 'Estou ciente'}).click();
  await server.control.fault('gerarProposta', {status: 200, body: {boleto: [{id: 1}], marelva: 2}});
  await botao(page, 'Continuar').click();
  await expect(page.getByText('Erro ao gerar proposta')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(page.getByRole('tab', {name: 'Cobranças', selected: true})).toBeVisible();
  await expect
    .poll(() => eventosDe(server, 'FinanceiroRenegociacaoPagamentoDoisCartoesScreen'))
    .toContain('ERRO | GERAR PROPOSTA | BOTÃO');
});

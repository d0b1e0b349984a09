/*
 * Drives the recurring-card screens in a browser against a local server whose answers the tests
 * hold, break or replace. The flows start from the card list, go through a card's edit view or the
 * card form, and end at what the page then shows. Where the page alone can't prove it, the
 * requests that the server has recorded tell what was sent and how often. A fault has to be set
 * before the click whose request it should meet.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {eventosDe, expect, tapTwice, test} from '../fixtures';
import {preencherCartao, vigiarCartao} from './cardForm';

const ALUNO = '673456-4';
const GERENCIAMENTO = screenAddress('FinanceiroGerenciamentoCartaoRecorrenteScreen', undefined);
test.use({login: {username: ALUNO, password: 'norvel123'}});

/**
 * Playwright applies `exact` to a string name and ignores it for a regular expression, so a
 * pattern may match part of the name.
 */
const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
/**
 * The final digits must be followed by a space and an opening bracket. The double backslash leaves
 * one for the expression, so '4242' becomes the pattern 4242 \(.
 */
const cartao = (page: Page, final: string) => page.getByRole('button', {name: new RegExp(`${final} \\(`)});

test('a card that the server removes at the second try', async ({page, server}) => {
  await page.goto(screenAddress('FinanceiroScreen', undefined));
  await page.getByRole('button', {name: /Cartão de Crédito\s+Recorrente/}).click();
  await expect(cartao(page, '4242')).toContainText('Mensalidade');
  await cartao(page, '4242').click();
  await expect(page.getByText('Editar cartão final 4242')).toBeVisible();

  // The status says success and the body says otherwise, so the app has to read `deleted`. The
  // fault meets one request; the second try below succeeds without clearing it.
  await server.control.fault('deleteCartoesRecorrentes', {status: 200, body: {deleted: false}});
  await botao(page, 'Remover').click();
  await botao(page, 'Sim').click();
  await expect(page.getByText('Por favor, tente novamente.')).toBeVisible();
  await botao(page, 'OK').click();
  // A failed removal must leave the card's edit view open, because the second try starts from
  // there.
  await expect(page.getByText('Editar cartão final 4242')).toBeVisible();

  await botao(page, 'Remover').click();
  await botao(page, 'Sim').click();
  await expect(page.getByText('O cartão foi removido com sucesso da recorrência.')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(page.getByText('Sem cartões cadastrados')).toBeVisible();
  const [pedido] = await server.control.received('deleteCartoesRecorrentes');
  expect(pedido.headers.headquarter).toBeTruthy();
  // The removal was confirmed twice, yet one EXCLUIR event is expected. The comparison covers the
  // full list and its order.
  await expect
    .poll(() => eventosDe(server, 'FinanceiroCadastroCartaoRecorrenteScreen'))
    .toEqual(['ACESSO A TELA', 'CLICOU | 91 | EDITAR CARTAO', 'EXCLUIR | 91 | EXCLUIR CARTAO']);
});

test('a new card is taken once, goes on to its title types and pays them', async ({page, server}) => {
  // The watch starts before the first navigation so that the whole flow falls under it, and the
  // check it returns runs as the last step.
  const semCartao = vigiarCartao(page, server);
  await page.goto(GERENCIAMENTO);
  await expect(cartao(page, '4242')).toBeVisible();
  // With the session request held, the second tap falls while the first is still unanswered.
  await server.control.fault('postSessaoCartaoRecorrente', {hold: true});
  await tapTwice(botao(page, 'Novo'));
  await server.control.release();
  await preencherCartao(page, '5555 5555 5555 4444');
  await server.control.fault('postSalvarCartaoRecorrente', {hold: true});
  await botao(page, 'Salvar cartão').click();
  await expect(page.getByLabel('Carregando')).toBeVisible();
  // A dispatched click skips Playwright's checks for visible and unobstructed elements, so it
  // reaches Novo even while the save is loading. It must not open another session: the count of
  // one below covers this click and the double tap.
  await botao(page, 'Novo').dispatchEvent('click');
  await server.control.release();
  await expect(page.getByText('Sucesso ao cadastrar o cartão!')).toBeVisible();
  expect(await server.control.received('postSessaoCartaoRecorrente')).toHaveLength(1);
  await botao(page, 'Prosseguir').click();

  await expect(page.getByText('Editar cartão final 4444')).toBeVisible();
  await page.getByRole('checkbox', {name: 'Serviço'}).click();
  // Choosing a title type is not enough to enable the button; the terms must be accepted too.
  await expect(botao(page, 'Alterar cartão')).toBeDisabled();
  await page.getByRole('checkbox', {name: /^Aceito/}).click();
  await server.control.fault('postEditarCartoesRecorrentes', {status: 500});
  await botao(page, 'Alterar cartão').click();
  await expect(page.getByText('Por favor, tente novamente.')).toBeVisible();
  await botao(page, 'OK').click();
  await botao(page, 'Alterar cartão').click();
  await expect(page.getByText('Tipos de recorrência foram atualizadas para o cartão.')).toBeVisible();
  await botao(page, 'OK').click();
  await expect(cartao(page, '4444')).toContainText('Serviço');
  // The first request got the 500, so the second one is the edit that went through.
  const [, edicao] = await server.control.received('postEditarCartoesRecorrentes');
  // The edit sends the full set of types with a status for each, not just the one that was ticked.
  expect(JSON.parse(edicao.body).paymentTypes).toEqual([
    {type: 'M', label: 'Mensalidade', status: false},
    {type: 'R', label: 'Renegociação', status: false},
    {type: 'S', label: 'Serviço', status: true},
  ]);
  await semCartao(/5555|12\/30|"737"/);
});

test('a refused card, one that the vault doesn’t keep, and a form that was closed', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('FinanceiroScreen', undefined));
  await page.getByRole('button', {name: /Cartão de Crédito\s+Recorrente/}).click();
  const recusado = page.getByText(
    'Erro ao cadastrar o cartão Tente novamente ou entre com contato com o suporte!',
  );
  // Both numbers must end in the same notice, and closing it must lead back to a list that still
  // shows the earlier card.
  for (const numero of ['4000 0000 0000 0002', '4000 0000 0000 0341']) {
    await botao(page, 'Novo').click();
    await preencherCartao(page, numero);
    await botao(page, 'Salvar cartão').click();
    await expect(recusado).toBeVisible();
    await botao(page, 'OK').click();
    await expect(cartao(page, '4242')).toBeVisible();
  }
  // Two failed cards and this form make three sessions; the request after closing makes the
  // fourth.
  await botao(page, 'Novo').click();
  await botao(page, 'Fechar cartão').click();
  // One for each form, and one after the form that was closed without a card.
  await expect.poll(async () => (await server.control.received('postSessaoCartaoRecorrente')).length).toBe(4);
  await expect(page.getByLabel('Número do cartão')).toHaveCount(0);

  await server.control.fault('postSessaoCartaoRecorrente', {status: 500});
  await botao(page, 'Novo').click();
  await expect(
    page.getByText('Erro de comunicação com o serviço de pagamento, tente novamente.'),
  ).toBeVisible();
  await botao(page, 'OK').click();

  await botao(page, 'Novo').click();
  await preencherCartao(page, '5555 5555 5555 5557');
  // In spite of this fault on the save, the flow must go on as after a success: the follow-up
  // question appears and the card is in the list.
  await server.control.fault('postSalvarCartaoRecorrente', {end: 'half'});
  await botao(page, 'Salvar cartão').click();
  await botao(page, 'Não').click();
  await expect(cartao(page, '5557')).toBeVisible();

  await botao(page, 'Novo').click();
  await preencherCartao(page, '5555 5555 5555 4444');
  await botao(page, 'Salvar cartão').click();
  await botao(page, 'Não').click();
  // Answering Não skips the title types, so the card is listed without any.
  await expect(cartao(page, '4444')).toContainText('Sem tipos cadastrados');
  await page.goBack();
  await expect(page.getByText('Cobranças', {exact: true})).toBeVisible();
});

test('without the head office nobody reads that he has no cards', async ({page, server}) => {
  // The fault hits the general student data, not the cards. The screen must then report an error
  // and hide Novo instead of showing an empty list.
  await server.control.fault('getDadosGeraisECadastrais', {status: 500});
  await page.goto(GERENCIAMENTO);
  await expect(page.getByText('Ocorreu um erro ao buscar os dados')).toBeVisible();
  await expect(botao(page, 'Novo')).toHaveCount(0);
  await botao(page, 'Recarregar').click();
  await expect(cartao(page, '4242')).toBeVisible();
  await expect(botao(page, 'Novo')).toBeVisible();

  await server.control.expireTokens(undefined, 'kestraboni');
  // With `times: null` the fault lasts until clearFaults, unlike the one above, which was used up
  // before Recarregar.
  await server.control.fault('/security/check', {status: 500, times: null});
  await page.goto(GERENCIAMENTO);
  await expect(page.getByText('Ocorreu um erro ao buscar os dados')).toBeVisible();
  await server.control.clearFaults();
  await botao(page, 'Recarregar').click();
  await expect(cartao(page, '4242')).toBeVisible();

  await page.getByText('Gerenciar Cartão Recorrente').click();
  await expect(page.getByText(/Cancele a adesão a qualquer momento/)).toBeVisible();
});

import type {Page} from '@playwright/test';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {expect, test, touchable} from '../fixtures';

const ALUNO = '123456-7';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name});
const chip = (page: Page, name: string) => page.getByRole('checkbox', {name});
const naoLidas = (page: Page) => chip(page, 'Exibir somente mensagens não lidas');
/** `pageOffset` is the last row that a request asks for. */
const janelas = async ({control}: LocalServer) =>
  (await control.received('listarMensagens')).map(({path}) => Number(/pageOffset=(\d+)/.exec(path)?.[1]));
const SEM_MENSAGENS = 'Não há mensagens a serem exibidas no momento';

test('the student finds a conversation by its tab, by what is unread and by name', async ({page, server}) => {
  await page.goto('/');
  await botao(page, 'Mensagens').click();
  await expect(botao(page, /RENATA SOUZA LIMA.*\d\d:\d\d.*2 não lidas/)).toBeVisible();
  await expect(botao(page, /MARCOS TEIXEIRA.*Ontem/)).toBeVisible();
  await expect(botao(page, /ALINE MOREIRA PRADO.*\d\d\/\d\d\/\d{4}/)).toBeVisible();

  await naoLidas(page).click();
  await expect(botao(page, /MARCOS TEIXEIRA/)).toHaveCount(0);
  await expect(botao(page, /1 não lida$/).first()).toBeVisible();
  await expect(botao(page, /RENATA SOUZA LIMA/)).toBeVisible();
  await naoLidas(page).click();
  await expect(botao(page, /MARCOS TEIXEIRA/)).toBeVisible();

  const busca = page.getByLabel('Buscar por nome');
  await busca.pressSequentially('mar');
  await expect(botao(page, /RENATA SOUZA LIMA/)).toBeVisible();
  await busca.pressSequentially('c');
  await expect(botao(page, /RENATA SOUZA LIMA/)).toHaveCount(0);
  await expect(botao(page, /MARCOS TEIXEIRA/)).toBeVisible();
  await busca.pressSequentially('xyz');
  await expect(page.getByText(SEM_MENSAGENS)).toBeVisible();
  await botao(page, 'Limpar filtros e tentar novamente').click();
  await expect(botao(page, /RENATA SOUZA LIMA/)).toBeVisible();
  await expect(busca).toHaveValue('');

  await server.control.fault('listarMensagens', {status: 500, times: null});
  await chip(page, 'Comunicados').click();
  await expect(page.getByText('Não foi possível carregar as mensagens.')).toBeVisible();
  await server.control.clearFaults();
  await botao(page, 'Recarregar').click();
  await expect(botao(page, /COORDENAÇÃO DO CURSO/)).toBeVisible();
});

test('where the first page fits the screen the next one comes by itself, also after a message and in another tab', async ({
  page,
  server,
}) => {
  const naoCabe = (nome: string) => expect(botao(page, nome)).toBeAttached();
  await page.clock.install();
  await page.goto(screenAddress('MensageriaListagemScreen'));
  await naoCabe('GISELE RAMOS');
  await botao(page, /RENATA SOUZA LIMA/).click();
  await page.getByPlaceholder('Digite sua mensagem').fill('Obrigada!');
  // If the clock were paused before, the app would go on ignoring touches.
  await expect(page.getByText('Qualquer dúvida, é só escrever.')).toBeVisible();
  await touchable(page);
  await page.clock.pauseAt(Date.now() + 60_000);
  await botao(page, 'Enviar').click();
  await expect(page.getByText('Obrigada!', {exact: true})).toBeVisible();
  await server.control.fault('listarMensagens', {delay: 0});
  await server.control.fault('listarMensagens', {hold: true});
  await botao(page, 'Voltar').click();
  await expect(async () => {
    await page.clock.runFor(50);
    expect(await janelas(server)).toEqual([7, 14, 7, 14]);
  }).toPass();
  // The reload after the sent message replaces the page that is still loading.
  await page.clock.runFor(2000);
  await expect.poll(() => janelas(server)).toHaveLength(5);
  await server.control.release();
  await page.clock.resume();
  await naoCabe('GISELE RAMOS');

  for (let id = 1; id <= 8; id++) {
    const mensagens = [{id, text: 'Olá', date: id}];
    const nmDestinatario = `TUTOR ${id}`;
    await server.control.add(ALUNO, 'conversas', {id, aba: 'HISTORICO', nmDestinatario, mensagens});
  }
  await chip(page, 'Históricos').click();
  await naoCabe('TUTOR 1');
});

test.describe('on a small phone', () => {
  test.use({viewport: {width: 320, height: 640}});

  test('the list goes on as the student scrolls, past a page that failed', async ({page, server}) => {
    // `delay: 0` lets the first page load. The list may ask for the second one at once.
    await server.control.fault('listarMensagens', {delay: 0});
    await server.control.fault('listarMensagens', {status: 500});
    await page.goto(screenAddress('MensageriaListagemScreen'));
    await botao(page, /RENATA SOUZA LIMA/).hover();
    await page.mouse.wheel(0, 3000);
    await botao(page, 'Recarregar').click();
    await expect(async () => {
      await page.mouse.wheel(0, 3000);
      await expect(botao(page, /NATÁLIA REIS/)).toBeVisible({timeout: 500});
    }).toPass();
    expect(await janelas(server)).toEqual([7, 14, 14, 21]);
  });
});

/*
 * Checks the services hub: its links to documents, the sheet that lists the student's requests
 * with their protocols, and the external portal shown in a frame. Downloads are judged from two
 * sides, by the files the app opened and by the requests the server received. The portal test also
 * gathers console, events and port contents, to make sure that the way in leaves no trace there.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {settings} from '../../local-server/settings';
import {content, opened} from '../downloads';
import {dark, eventosDe, expect, readPort, tapTwice, test} from '../fixtures';
import {ALUNO, botao, login, texto} from './passos';

test.use({login});

const FALHA = 'Não foi possível carregar as informações.';
const protocolo = (page: Page, name: string) => botao(page, name);

test('the hub on Home is the way to declarations and partial certificates', async ({page}) => {
  await page.goto('/');
  await botao(page, 'Serviços').click();
  await botao(page, 'Declarações').click();
  await expect(texto(page, 'Declaração de Matrícula')).toBeVisible();
  await botao(page, 'Voltar').click();
  await botao(page, 'Certificado parcial').click();
  await botao(page, /^Selecione/).click();
  await page.getByRole('menuitem').first().click();
  // The wait starts before the click, since the popup could otherwise open before anyone listens.
  const certificado = page.waitForEvent('popup');
  await botao(page, 'Emitir').click();
  await certificado;
});

test('the hub’s sheet follows the requests', async ({page, server}) => {
  await page.goto(screenAddress('ServicosScreen'));
  await server.control.fault('getServicos', {status: 500});
  await botao(page, 'Acompanhar protocolos').click();
  await expect(texto(page, 'Ocorreu um erro ao carregar as informações.')).toBeVisible();
  await expect(texto(page, 'Em andamento')).toHaveCount(0);
  await botao(page, 'Recarregar').click();

  // Stays until `clearFaults`, so the first download fails however often it is tried.
  await server.control.fault('/protocolo/acompanhamento.php', {status: 500, times: null});
  await protocolo(page, 'SOL-4401').click();
  await expect(texto(page, 'Não foi possível carregar os dados')).toBeVisible();
  await server.control.clearFaults();
  await tapTwice(protocolo(page, 'SOL-4401'));
  await expect(texto(page, 'Sucesso ao transferir o arquivo!')).toBeVisible();
  // The button is locked while the notice of success is shown. Together with the single opened
  // file this shows that the second tap started no download.
  await expect(protocolo(page, 'SOL-4401')).toBeDisabled();
  const [nome, outro] = await opened(page);
  expect(outro).toBeUndefined();
  expect(nome).toMatch(/^protocolo_88101_\d+\.pdf$/);
  // The `s` flag lets the dot match line breaks, as the status stands further down in the file
  // than the PDF mark.
  expect(await content(page, nome)).toMatch(/^%PDF.*EM ANDAMENTO/s);

  await page.getByRole('checkbox', {name: 'Concluidos'}).click();
  await expect(botao(page, 'Avaliado')).toBeDisabled();
  await botao(page, 'Avaliar').first().click();
  await expect(page).toHaveURL(/ServicosAvaliacaoScreen/);
  await expect(texto(page, 'Andamento de Serviços')).toHaveCount(0);
  // The two equal entries are the failed download and the successful one; the double tap adds no
  // third. Only the first four events are compared.
  await expect
    .poll(async () => (await eventosDe(server, 'ServicosScreen')).slice(0, 4))
    .toEqual([
      'ACESSO A TELA',
      'DOWNLOAD PDF | LINK DOWNLOAD | 88101',
      'DOWNLOAD PDF | LINK DOWNLOAD | 88101',
      'AVALIAÇÃO INÍCIO | BOTÃO AVALIAR | SOL-4207',
    ]);
});

test('the protocol of an open request is downloaded anew each time, that of a closed one once', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('ServicosScreen'));
  const baixar = async (chip: string, nome: string) => {
    await botao(page, 'Acompanhar protocolos').click();
    await page.getByRole('checkbox', {name: chip}).click();
    await protocolo(page, nome).click();
    await expect(texto(page, 'Sucesso ao transferir o arquivo!')).toBeVisible();
    // Closes the sheet, and waits until it is gone so that the next round opens a fresh one.
    await page.goBack();
    await expect(texto(page, 'Em andamento')).toHaveCount(0);
  };
  await baixar('Em andamento', 'SOL-4401');
  await baixar('Em andamento', 'SOL-4401');
  await baixar('Concluidos', 'SOL-4207');
  await baixar('Concluidos', 'SOL-4207');
  expect(await opened(page)).toHaveLength(4);
  const pedidos = await server.control.received('/protocolo/acompanhamento.php');
  // Four files were opened but only three were fetched. The open request 88101 is asked for each
  // time, because its protocol can still change; the closed one, 87001, is asked for once and then
  // opened from the device.
  expect(pedidos.map(({path}) => /\d+$/.exec(path)?.[0])).toEqual(['88101', '88101', '87001']);
});

test.describe('in the dark', () => {
  test.use(dark);

  test('the requests portal comes once the platform is back, and nobody else learns how it was opened', async ({
    page,
    server,
  }) => {
    // This array hides the global `console` within the test. It listens before the page loads, so
    // that nothing logged at the start is missed.
    const console: string[] = [];
    page.on('console', message => console.push(message.text()));
    const WEBHOOK = '/gerarTokenDeAcessoParaAluno';
    await page.goto(screenAddress('ServicosScreen'));
    await server.control.fault(WEBHOOK, {hold: true, status: 500});
    await botao(page, 'Solicitação de Serviços').click();
    await expect(texto(page, 'Carregando seus serviços...')).toBeVisible();
    await server.control.release();
    await expect(texto(page, FALHA)).toBeVisible();
    // An answer with status 200 but without a token must end in the same error as the 500.
    await server.control.fault(WEBHOOK, {status: 200, body: {}});
    await botao(page, 'Recarregar').click();
    // The error text from the first attempt may still be on screen, so the second request is
    // awaited before the text is checked again.
    await expect.poll(() => server.control.received(WEBHOOK)).toHaveLength(2);
    await expect(texto(page, FALHA)).toBeVisible();
    await botao(page, 'Recarregar').click();
    // A frame locator looks the frame up at each use, so it also finds the one that is opened
    // later for the requests in progress.
    const portal = page.frameLocator('iframe');
    await expect(portal.getByText('Nova solicitação')).toBeVisible();
    await expect(portal.getByText('CAMILA FERREIRA DUARTE')).toBeVisible();
    await expect(
      texto(page, 'Este serviço é externo e pode não se adequar corretamente no modo escuro'),
    ).toBeVisible();

    await page.goBack();
    await botao(page, 'Andamento de Serviços').click();
    await expect(portal.getByText('Minhas solicitações')).toBeVisible();
    const registrado = JSON.stringify([
      console.filter(linha => linha.includes('Portal de serviços')),
      await server.control.get('', 'eventos'),
      await readPort(page),
    ]);
    // Proves that the portal was logged at all; without it the checks below would pass on an empty
    // record.
    expect(registrado).toContain('Portal de serviços');
    expect(registrado).not.toContain('accessToken');
    // Leaves out the first seven characters of the setting, so the rest is found even if it was
    // logged without them.
    expect(console.join()).not.toContain(settings.tokenSydleOne.slice(7));
    expect(console.join()).not.toContain(ALUNO);
  });
});

import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {boxOf, expect, pressEscape, readPort, tapTwice, test} from '../fixtures';

test.use({login: {username: '717456-2', password: 'norvel123'}});

const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const folha = (page: Page, titulo: string) =>
  page.getByRole('dialog').filter({has: page.getByRole('heading', {name: titulo})});
const lancamentos = async ({control}: LocalServer) =>
  (await control.received('POST /ualabs/launcher.php')).map(({body}) => [...new URLSearchParams(body)]);

async function escolher(page: Page, disciplina: string, experimento: string) {
  await botao(page, 'Laboratórios Virtuais').click();
  await botao(page, disciplina).click();
  await botao(page, `Acessar ${experimento}`).click();
}

test('an experiment opens in the lab, which knows the student', async ({page, server}) => {
  // With few permissions the labs are among the shortcuts.
  await server.control.set('717456-2', 'permissoes', {});
  await page.goto('/');
  await page.getByTestId('atalhos').getByRole('button', {name: 'Laboratórios'}).click();
  await escolher(page, 'Química geral', 'Titulação (ácido & base)');
  const aviso = folha(page, 'Serviço externo');
  await expect(
    aviso.getByText(
      'Este serviço pode não funcionar corretamente no Norvel App por se tratar de um serviço externo. ' +
        'O ideal é acessá-lo pelo Norvel Web.',
    ),
  ).toBeVisible();
  await botao(page, 'Cancelar').click();
  await expect(aviso).toHaveCount(0);
  expect(await lancamentos(server)).toEqual([]);

  await escolher(page, 'Química geral', 'Titulação (ácido & base)');
  await tapTwice(botao(page, 'OK, estou ciente'));
  const lab = page.frameLocator('iframe');
  await expect(lab.getByRole('heading', {name: "Olá, João D'Ávila (Jr)!"})).toBeVisible();
  await expect(lab.getByText('Experimento: Titulação (ácido & base)')).toBeVisible();
  await expect(page.getByText('Laboratório Virtual', {exact: true})).toBeVisible();
  const pagina = await boxOf(page.locator('iframe'));
  const menu = await boxOf(botao(page, 'Abrir menu'));
  expect(pagina.y + pagina.height).toBeLessThanOrEqual(menu.y);

  await page.setViewportSize({width: 800, height: 400});
  await page.emulateMedia({colorScheme: 'dark'});
  await expect(lab.getByRole('heading', {name: "Olá, João D'Ávila (Jr)!"})).toBeVisible();
  const [campos, ...mais] = await lancamentos(server);
  expect(mais).toEqual([]);
  expect(campos).toHaveLength(26);
  expect(campos[0]).toEqual(['user_id', '717456-2']);
  expect(campos[4]).toEqual(['lis_person_name_full', "João D'Ávila (Jr)"]);
  expect(campos[25][0]).toBe('oauth_signature');

  const sinais = JSON.stringify([await readPort(page), await server.control.get('', 'eventos')]);
  for (const [nome, valor] of campos.filter(([campo]) => /nonce|^oauth_signature$|email/.test(campo)))
    expect(sinais, nome).not.toContain(valor);
});

test('an experiment of each kind of course opens; one of no known kind does nothing', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('LaboratoriosScreen', undefined));
  await escolher(page, 'Eletricidade básica', 'Em preparação');
  await expect(folha(page, 'Serviço externo')).toHaveCount(0);
  await botao(page, 'Acessar Circuitos em série').click();
  for (const [disciplina, experimento] of [
    [],
    ['Física aplicada', 'Queda livre'],
    ['Boas práticas', 'Análise de alimentos'],
  ]) {
    if (experimento) await escolher(page, disciplina, experimento);
    await botao(page, 'OK, estou ciente').click();
    await expect(page.frameLocator('iframe').getByRole('heading', {name: /^Olá, João/})).toBeVisible();
    await botao(page, 'Voltar').click();
  }
  const contas = (await lancamentos(server)).map(campos => Object.fromEntries(campos).oauth_consumer_key);
  expect(contas).toEqual([
    'drovenalia_algetec_tecnicos',
    'drovenalia_presencial',
    'drovenalia_algetec_profissionalizante',
  ]);
});

test('a lab whose page broke off is signed anew', async ({page, server}) => {
  await server.control.fault('POST /ualabs/launcher.php', {end: 'lost', times: null});
  await page.goto(screenAddress('LaboratoriosScreen', undefined));
  await escolher(page, 'Química geral', 'Ponto de fusão');
  await botao(page, 'OK, estou ciente').click();
  await expect(page.getByText('Não foi possível carregar o conteúdo')).toBeVisible();
  await server.control.clearFaults();
  const perdidos = await lancamentos(server);
  await botao(page, 'Recarregar').click();
  await expect(page.frameLocator('iframe').getByText('Experimento: Ponto de fusão')).toBeVisible();
  expect(await lancamentos(server)).toHaveLength(perdidos.length + 1);
});

test('atlases open from their list, web labs at once', async ({page, server}) => {
  await server.control.fault('getLaboratoriosAtlasImagem', {status: 500});
  await page.goto(screenAddress('LaboratoriosScreen', undefined));
  await botao(page, 'Atlas').click();
  await expect(folha(page, 'Atlas').getByText('Atlas de Anatomia')).toBeVisible();
  await expect(botao(page, 'Atlas de Zoologia')).toHaveCount(0);
  await botao(page, 'Atlas de Histologia').click();
  await expect(page.frameLocator('iframe').getByRole('heading', {name: 'Atlas de Histologia'})).toBeVisible();
  await botao(page, 'Voltar').click();
  await botao(page, 'Pedagogia').click();
  await expect(
    page.frameLocator('iframe').getByRole('heading', {name: 'Laboratório de Pedagogia'}),
  ).toBeVisible();
});

test('an atlas without an address asks for nothing', async ({page, server}) => {
  await server.control.set('', 'atlas', [
    {idAtlas: 5, permissao: {nmPermissao: 'PERMISSAO_ATLAS_ANATOMIA'}, dsLinkAtlas: null},
  ]);
  await page.goto(screenAddress('LaboratoriosScreen', undefined));
  await botao(page, 'Atlas').click();
  await botao(page, 'Atlas 5').click();
  await expect(page.getByText('Não foi possível carregar o conteúdo')).toBeVisible();
});

test('with the outside services switched off the labs are for the computer', async ({page, server}) => {
  await server.control.set('717456-2', 'experimentos', []);
  await server.control.change('', 'servicos', {LAB_VIRTUAL_SERVICOS_EXTERNOS: false});
  await page.goto(screenAddress('LaboratoriosScreen', undefined));
  await botao(page, 'Laboratórios Virtuais').click();
  await expect(
    folha(page, 'Disponível no Norvel Web').getByText(
      'Laboratórios Virtuais não estão disponível no app Norvel. ' +
        'Para acessar, use o Norvel Web em um computador: web.norvel.example',
    ),
  ).toBeVisible();
});

for (const [resposta, dizerQueNaoHa] of [
  ['empty lists', ({control}: LocalServer) => control.set('717456-2', 'experimentos', [])],
  [
    'a 404 each',
    async ({control}: LocalServer) => {
      await control.fault('getLaboratoriosLabVirtual', {status: 404});
      await control.fault('getLaboratoriosAtlas', {status: 404});
    },
  ],
] as const)
  test(`without experiments and atlases, told by ${resposta}, both cards take no press`, async ({
    page,
    server,
  }) => {
    await dizerQueNaoHa(server);
    await server.control.set('717456-2', 'permissoes', {});
    await page.goto(screenAddress('LaboratoriosScreen', undefined));
    // Both are also disabled while the lists load.
    await page.waitForLoadState('networkidle');
    await expect(botao(page, 'Laboratórios Virtuais')).toBeDisabled();
    await expect(botao(page, 'Atlas')).toBeDisabled();
    await expect(botao(page, 'Pedagogia')).toHaveCount(0);
    await expect(botao(page, 'Recarregar')).toHaveCount(0);
  });

test('a list that failed says so, and comes with a press', async ({page, server}) => {
  await server.control.fault('getLaboratoriosLabVirtual', {status: 500});
  await server.control.fault('getLaboratoriosAtlas', {status: 500});
  await page.goto(screenAddress('LaboratoriosScreen', undefined));
  for (const [nome, falha] of [
    ['Atlas', 'Não foi possível carregar os atlas'],
    ['Laboratórios Virtuais', 'Não foi possível carregar os laboratórios virtuais'],
  ]) {
    await expect(page.getByText(falha)).toBeVisible();
    await botao(page, 'Recarregar').first().click();
    await expect(page.getByText(falha)).toHaveCount(0);
    await botao(page, nome).click();
    await expect(folha(page, nome)).toBeVisible();
    await pressEscape(page);
    await expect(folha(page, nome)).toHaveCount(0);
  }
});

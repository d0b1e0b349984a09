/*
 * Checks the classes of a subject: downloading their files, choosing between links, watching, and
 * the talks that are live or recorded. The tests open a tile of the subject's page and act on its
 * list. What leaves the app is read from the recorded port calls, and what the university learns
 * is read from the server. Faults hold, cut or fail answers, and some last until they are cleared,
 * so their order relative to the taps matters.
 */
import type {Page} from '@playwright/test';

import {expect, readPort, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

/** A class's buttons end with its name, as in "Assistir, Derivadas". */
const botao = (page: Page, name: string) => page.getByRole('button', {name: new RegExp(`^${name}(, |$)`)});

/**
 * Loads the whole page anew, so a second call within a test also shows what survives a reload.
 */
async function abrir(page: Page, tile: string) {
  const disciplina = {
    cdShortname: 'CALC1_51_2026',
    nmDisciplina: 'CÁLCULO I',
    dsCaminhoTemplate: 'template-1',
  };
  await page.goto(`/DisciplinaScreen?params=${encodeURIComponent(JSON.stringify({disciplina}))}`);
  await botao(page, tile).click();
}

async function abertos(page: Page, port: 'files' | 'links') {
  const calls = (await readPort(page)).filter(call => call.port === port && call.operation === 'open');
  // The folders of a local path are cut off, so "/tmp/x/aula-3.mp3" becomes "aula-3.mp3". A web
  // link doesn't begin with a slash and stays whole.
  return calls.map(({args}) => String(args[0]).replace(/^\/.*\//, ''));
}

test('a class file comes from its host, or by the link that the student chooses', async ({page, server}) => {
  await abrir(page, 'Aulas Conceituais');
  await expect(page.getByText('Semana 1')).toHaveCount(2);
  // Holding the file makes the state during the download visible: a notice, and a button that
  // takes no second tap.
  await server.control.fault('GET /conceituais/', {hold: true});
  await botao(page, 'Áudio').first().click();
  await expect(page.getByText('Download iniciado')).toBeVisible();
  await expect(botao(page, 'Áudio').first()).toBeDisabled();
  await server.control.release();
  await expect(page.getByText('Sucesso ao transferir o arquivo!')).toBeVisible();
  await expect(botao(page, 'Áudio').first()).toBeEnabled();
  expect(await abertos(page, 'files')).toEqual([expect.stringMatching(/^aula-\d+\.mp3$/)]);

  await botao(page, 'Vídeo').first().click();
  await botao(page, 'Link principal').click();
  await expect(page.getByText('Você será redirecionado para uma página externa')).toBeVisible();
  // The main link leaves the app for an outside page, whereas the alternative one below downloads
  // and opens a second file.
  expect(await abertos(page, 'links')).toEqual([expect.stringContaining('/site/nuvem?arquivo=aula-')]);
  await botao(page, 'Vídeo').first().click();
  await botao(page, 'Link alternativo').click();
  await expect.poll(() => abertos(page, 'files')).toHaveLength(2);
});

test('with the host of class files down a download fails, and works again afterwards', async ({
  page,
  server,
}) => {
  await abrir(page, 'Aulas Conceituais');
  // The connection breaks on each attempt until the faults are cleared, so a repeated request
  // inside the app can't hide the failure.
  await server.control.fault('GET /conceituais/', {end: 'cut', times: null});
  await botao(page, 'Legenda').first().click();
  await expect(page.getByText('Não foi possível carregar os dados', {exact: true})).toBeVisible();
  await expect(page.getByText('Sucesso ao transferir o arquivo!')).toHaveCount(0);
  // A download that broke off must not be handed over for opening.
  expect(await abertos(page, 'files')).toEqual([]);
  await server.control.clearFaults();
  await botao(page, 'Legenda').first().click();
  await expect(page.getByText('Sucesso ao transferir o arquivo!')).toBeVisible();
});

test('a watched class stays marked, closes the sheet and asks for no templates of its own', async ({
  page,
  server,
}) => {
  await abrir(page, 'Aulas Conceituais');
  await botao(page, 'Assistir').first().click();
  await expect(page.getByText('reproduzindo')).toBeVisible();
  await botao(page, 'Voltar').click();
  // Going back from the player closes the sheet too, so the list has to be opened again to see the
  // mark.
  await expect(page.getByText('Semana 1')).toHaveCount(0);
  await botao(page, 'Aulas Conceituais').click();
  await expect(botao(page, 'Rever')).toHaveCount(1);
  await expect(botao(page, 'Assistir')).toHaveCount(2);
  // The templates were loaded once for this page, and neither the player nor the reopened list
  // asks again.
  expect(await server.control.received('getTemplateLinksAulasConceituais')).toHaveLength(1);
});

test('a class stays watched though the university has not heard of it, and is told again', async ({
  page,
  server,
}) => {
  const vistas = () => server.control.get('123456-7', 'aulasVistas');
  // The report fails until the faults are cleared, so the mark can't come from the server.
  await server.control.fault('postAulaSobDemandaVisualizado', {status: 503, times: null});
  await abrir(page, 'Aulas Extras');
  await botao(page, 'Assistir').first().click();
  await expect.poll(() => server.control.received('postAulaSobDemandaVisualizado')).toHaveLength(1);
  // "Rever" after a full reload shows that the mark was stored on the device. The reload also
  // sends the report a second time, and the server still knows of no watched class.
  await abrir(page, 'Aulas Extras');
  await expect(botao(page, 'Rever')).toHaveCount(1);
  await expect.poll(() => server.control.received('postAulaSobDemandaVisualizado')).toHaveLength(2);
  expect(await vistas()).toEqual([]);

  // The app tries again when the class opens and when it closes, and stops after a success.
  await botao(page, 'Rever').click();
  await expect.poll(() => server.control.received('postAulaSobDemandaVisualizado')).toHaveLength(3);
  await server.control.clearFaults();
  await botao(page, 'Voltar').click();
  await expect.poll(vistas).toHaveLength(1);
  await botao(page, 'Aulas Extras').click();
  await expect(botao(page, 'Rever')).toHaveCount(1);
  // Four reports in all: the first, one after the reload, one on opening and the successful one on
  // closing. Opening the list again adds none.
  expect(await server.control.received('postAulaSobDemandaVisualizado')).toHaveLength(4);
});

test('without a template nothing could be played: the list can be loaded again, and then it plays', async ({
  page,
  server,
}) => {
  // The subject's page asks first, then the list.
  await server.control.fault('getTemplateLinksAulasConceituais', {status: 200, body: [], times: 2});
  // Both early requests get an empty list of templates, so the reload is the first to receive real
  // ones.
  await abrir(page, 'Aulas Conceituais');
  await botao(page, 'Recarregar').click();
  await botao(page, 'Assistir').first().click();
  await expect(page.locator('video')).toBeAttached();
});

test('a talk waits for its release; a live one opens YouTube, a recorded one the page of the video host', async ({
  page,
  server,
}) => {
  await abrir(page, 'Aulas ao vivo/ Palestras');
  const assistir = botao(page, 'Assistir');
  await assistir.first().click();
  await expect(
    page.getByText('A aula ainda não está disponível para acesso. Aguarde a liberação.'),
  ).toBeVisible();
  await botao(page, 'OK').click();
  // The refused talk doesn't count as watched, so all three still read "Assistir".
  await expect(assistir).toHaveCount(3);

  await server.control.fault('getTransmissao', {hold: true});
  await assistir.nth(1).click();
  // The label has already changed while the answer is held, and the button is locked.
  await expect(botao(page, 'Rever')).toBeDisabled();
  await server.control.release();
  await expect
    .poll(() => abertos(page, 'links'))
    .toEqual([expect.stringMatching(/^https:\/\/www\.youtube\.com\/watch\?v=/)]);

  await server.control.fault('getTemplateLinksAulasSobDemanda', {status: 500});
  // The locator is looked up anew at each use. The live talk now reads "Rever" and has left the
  // matches, so the same index points to the recorded one.
  await assistir.nth(1).click();
  await expect(
    page.getByText('Ocorreu um erro ao tentar carregar a aula, por favor, tente novamente.'),
  ).toBeVisible();
  await botao(page, 'OK').click();
  // The failed attempt has relabelled the recorded talk as well, which makes it the second
  // "Rever".
  await botao(page, 'Rever').nth(1).click();
  await expect
    .poll(() => abertos(page, 'links'))
    .toEqual([
      expect.any(String),
      expect.stringMatching(/redirect\.aspx\?aula=\d+&login=123456-7&t=2&chave/),
    ]);
});

test('a talk released while its list is open is refused once more, and then opens', async ({
  page,
  server,
}) => {
  await abrir(page, 'Aulas ao vivo/ Palestras');
  const [assistir, aoVivo] = [botao(page, 'Assistir').first(), page.getByText('Transmitindo / ao vivo')];
  await expect(aoVivo).toHaveCount(1);
  // The change is made on the server alone, and the open list still holds the old status.
  await server.control.change('123456-7', 'statusDeAulas', {818700: 3});
  // The first tap is judged by the old status and refused, but the list is refreshed with it: the
  // live marks go from one to two. The second tap then opens the talk.
  await assistir.click();
  await botao(page, 'OK').click();
  await expect(aoVivo).toHaveCount(2);
  await assistir.click();
  await expect.poll(() => abertos(page, 'links')).toHaveLength(1);
});

test('the audio of a talk is told to the learning portal with the link that gave it', async ({
  page,
  server,
}) => {
  await abrir(page, 'Aulas ao vivo/ Palestras');
  for (const link of ['Link principal', 'Link alternativo']) {
    await botao(page, 'Áudio').first().click();
    await botao(page, link).click();
  }
  // The order of the array matters: the main link is reported first, then the alternative one.
  await expect
    .poll(() => server.control.get('123456-7', 'downloadsDeAulas'))
    .toMatchObject([{sender: 'GoogleDrive'}, {sender: 'RepositorioDrovenalia'}]);
});

test('a list without classes, and one that could not be loaded, can be asked for again', async ({
  page,
  server,
}) => {
  // The two faults are used up in turn: the first load fails, the second is empty and the third
  // gets the real list.
  await server.control.fault('getAulasExtras', {status: 500});
  await server.control.fault('getAulasExtras', {status: 200, body: []});
  await abrir(page, 'Aulas Extras');
  await expect(
    page.getByText('Ocorreu um erro ao carregar as aulas, por favor, tente novamente.'),
  ).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('Não há aulas extras no momento.')).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('Aguardando transmissão')).toBeVisible();
});

test('the university learns what was opened, downloaded and watched', async ({page, server}) => {
  await abrir(page, 'Aulas Conceituais');
  await botao(page, 'Áudio').first().click();
  await botao(page, 'Vídeo').first().click();
  await botao(page, 'Link principal').click();
  await botao(page, 'Assistir').first().click();
  // Events from other screens are filtered out, and the rest is reduced to the fields that tell
  // the actions apart.
  const eventos = async () => {
    const todos = await server.control.get<Record<string, unknown>[]>('', 'eventos');
    return todos
      .filter(({cdTela}) => cdTela === 'AulasConceituaisComponent')
      .map(({cdItemTela, dsRetorno, cdShortname}) => [cdItemTela, dsRetorno, cdShortname]);
  };
  // Opening the list is reported without a button, hence the nulls. The audio starts without a
  // question here and counts as the alternative link, while the video names the link that was
  // tapped.
  await expect.poll(eventos).toEqual([
    [null, undefined, null],
    ['BOTÃO - Áudio - LINK ALTERNATIVO', expect.stringMatching(/\.mp3$/), 'CALC1_51_2026'],
    ['BOTÃO - Vídeo - LINK PRINCIPAL', expect.stringMatching(/\.mp4$/), 'CALC1_51_2026'],
    ['BOTÃO - ASSISTIR', 'Introdução', 'CALC1_51_2026'],
    // From the list under the player.
    [null, undefined, null],
  ]);
});

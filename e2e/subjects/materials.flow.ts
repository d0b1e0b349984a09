/*
 * Checks how digital books, study material, subject files and course files are listed and opened,
 * for students of two institutions. The tests tap through the page and then ask readPort, through
 * abertos, which files or links were handed to the device. Faults and holds set on the server
 * beforehand bring about refusals, slow links and a failing book service. The login belongs to the
 * describe block, so a test's place decides whose materials it sees.
 */
import type {Page} from '@playwright/test';

import {expect, readPort, test} from '../fixtures';

/**
 * A string must match the whole name, while a pattern may match part of it, which suits rows whose
 * names carry more than the title.
 */
const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});

async function abrir(page: Page, tile: string) {
  const disciplina = {
    cdShortname: 'CALC1_51_2026',
    nmDisciplina: 'CÁLCULO I',
    dsCaminhoTemplate: 'template-1',
  };
  await page.goto(`/DisciplinaScreen?params=${encodeURIComponent(JSON.stringify({disciplina}))}`);
  await botao(page, tile).click();
}

/**
 * Reduces a local path to its file name, since the folder depends on the device: '/tmp/x/a.pdf'
 * becomes 'a.pdf'. A web address does not begin with a slash and stays whole, so callers match
 * just a part of it.
 */
async function abertos(page: Page, port: 'files' | 'links') {
  const calls = (await readPort(page)).filter(call => call.port === port && call.operation === 'open');
  return calls.map(({args}) => String(args[0]).replace(/^\/.*\//, ''));
}

test.describe('a student of the university', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('reads a digital book, which greets by name', async ({page}) => {
    await abrir(page, 'Material Digital');
    // Study material has a tile of its own and must not be mixed in with the digital books; the
    // next test checks the reverse.
    await expect(page.getByText('Apostila 1')).toHaveCount(0);
    await botao(page, /Livro da disciplina/).click();
    const livro = page.frameLocator('iframe');
    await expect(livro.getByText('Olá, CAMILA FERREIRA DUARTE!')).toBeVisible();
    await expect(livro.getByText('Disciplina: CÁLCULO I')).toBeVisible();
  });

  test('downloads study material; a refused link is told and frees the row', async ({page, server}) => {
    await abrir(page, 'Material de Estudo');
    await expect(page.getByText('Livro da disciplina')).toHaveCount(0);
    await server.control.fault('baixarMaterialDeEstudosDisciplina', {status: 500});
    await botao(page, /Funções/).click();
    await expect(page.getByText('Link não encontrado')).toBeVisible();
    // The first tap is kept waiting so that the second meets a running download. The second must
    // bring a message and no further file, hence the single name expected after the release.
    await server.control.fault('baixarMaterialDeEstudosDisciplina', {hold: true});
    await botao(page, /Funções/).click();
    await botao(page, /Funções/).click();
    await expect(page.getByText('O arquivo já está sendo baixado.')).toBeVisible();
    await server.control.release();
    await expect.poll(() => abertos(page, 'files')).toEqual(['Apostila1_CALC1_51_2026.pdf']);
  });

  test('finds the files of a subject behind their option, and the way back', async ({page}) => {
    await abrir(page, 'Arquivos');
    await botao(page, 'Material da disciplina').click();
    await botao(page, /^Manual/).click();
    // A file that can't be found is reported and opens nothing: the files list checked later holds
    // the timetable alone.
    await expect(page.getByText('Arquivo não encontrado.')).toBeVisible();
    await botao(page, /^Biblioteca/).click();
    await expect.poll(() => abertos(page, 'links')).toEqual([expect.stringContaining('/site/pagina')]);
    await botao(page, /^cronograma/).click();
    await expect.poll(() => abertos(page, 'files')).toEqual(['Cronogramado módulo_CALC1_51_2026.pdf']);
    await botao(page, 'Voltar de Material da disciplina').click();
    await expect(botao(page, 'Plano de ensino')).toBeVisible();
  });

  test('takes two course files at once, and opens a link outside the app', async ({page, server}) => {
    // Set before the menu is used, so the first listing fails and 'Recarregar' has to fetch it
    // anew.
    await server.control.fault('listarArquivosDoCurso', {status: 500});
    await page.goto('/');
    await botao(page, 'Abrir menu').click();
    await botao(page, 'Arquivos Gerais').click();
    await expect(page.getByText('Não foi possível carregar a listagem de arquivos.')).toBeVisible();
    await botao(page, 'OK').click();
    await botao(page, 'Recarregar').click();
    await expect(page.getByRole('heading')).toHaveText(['Calendários', 'Manuais', 'avulsos']);

    // The first row stays disabled while its link is held, and that must not block a tap on the
    // second. Both files arrive after the release, and both rows can be used again.
    await server.control.fault('getArquivoDownloadLink', {hold: true});
    const [primeiro, segundo] = [
      botao(page, 'Baixar Manual do aluno'),
      botao(page, 'Baixar Manual de estágio'),
    ];
    await primeiro.click();
    await segundo.click();
    await expect(primeiro).toBeDisabled();
    await server.control.release();
    await expect.poll(() => abertos(page, 'files')).toHaveLength(2);
    await expect(primeiro).toBeEnabled();
    await expect(segundo).toBeEnabled();
    await botao(page, 'Abrir Portal do MEC').click();
    await expect.poll(() => abertos(page, 'links')).toEqual([expect.stringContaining('/site/pagina')]);
  });
});

test.describe('a student of the sister institution', () => {
  test.use({login: {username: '233456-4', password: 'norvel123'}});

  test('sees the books of that institution, or those of the university while it fails', async ({
    page,
    server,
  }) => {
    // This state is set on the account before the page loads, because it has to be in place when
    // the books are looked up.
    await server.control.set('233456-4', 'renegociacaoKestraboni', 'NEW');
    await abrir(page, 'Material Digital');
    await expect(page.getByText('Guia de estudos')).toBeVisible();
    await botao(page, /Livro do módulo/).click();
    await expect
      .poll(() => abertos(page, 'links'))
      .toEqual([expect.stringMatching(/\/material-digital\/livro\/index\.html\?param=/)]);

    // With this service failing, the page must fall back on the university's books rather than
    // show an error or an empty list. The absence of 'Guia de estudos' shows that nothing from the
    // earlier visit is left.
    await server.control.fault('/material-discipline/', {end: 'cut', times: null});
    await abrir(page, 'Material Digital');
    await expect(page.getByText('Livro da disciplina')).toBeVisible();
    await expect(page.getByText('Guia de estudos')).toHaveCount(0);
  });
});

/*
 * Covers the way into a subject: its tiles for two kinds of student, the requests it sends, the
 * evaluation options and the look-up by short name. Most tests come in from home through
 * abrirDoInicio, while the last one goes straight to the screen with too little data. What counts
 * is often what does not happen, such as a repeated request, a loading text or a shift in layout,
 * so a test first waits for a visible sign that the page is ready and then checks the absence.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {Evento} from '../../local-server/main/account/usageLog';
import {boxOf, expect, readPort, test} from '../fixtures';

const EAD = {username: '123456-7', password: 'norvel123'};
const HIBRIDO = {username: '233456-4', password: 'norvel123'};
const CALCULO = 'CALC1_51_2026';

const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

/**
 * Runs inside the page, so it can't use anything declared in this module. It leaves a mark on the
 * body as soon as the loading text appears, and the mark outlives the text, so even a brief wait
 * is found later. It watches document because the body may not exist yet when it starts.
 */
const notarEspera = () =>
  new MutationObserver(() => {
    if (document.body?.textContent.includes('Carregando informações')) document.body.dataset.esperou = '';
  }).observe(document, {childList: true, subtree: true});

/**
 * The name includes the number of subjects, so the account must have four enrolled. The space
 * after 'Cálculo i' keeps a name such as 'Cálculo ii' from matching.
 */
async function abrirDoInicio(page: Page) {
  await page.goto('/');
  await page.getByRole('button', {name: 'Matriculadas, 4 disciplinas'}).click();
  await page.getByRole('button', {name: /^Cálculo i /}).click();
}

// Registers the same test once for each kind of student; tiles lists what must be there and sem
// what must not.
for (const {quem, login, tiles, sem} of [
  {
    quem: 'an EAD student',
    login: EAD,
    tiles: ['Sala do Café'],
    sem: ['Praxa', 'Agendamento de Aulas Práticas'],
  },
  {
    quem: 'a hybrid student',
    login: HIBRIDO,
    tiles: ['Sala do Café', 'Praxa', 'Agendamento de Aulas Práticas'],
    sem: [],
  },
])
  test.describe(quem, () => {
    test.use({login});

    test('opens a subject from home and sees its term and tiles', async ({page}) => {
      await abrirDoInicio(page);
      // Asks for four spaces on both sides of the bar and a module ending in 1 or 2, such as
      // 2026/1.
      await expect(page.getByText(/^Início: \d\d\/\d\d\/\d{4} {4}\| {4}Módulo: \d{4}\/[12]$/)).toBeVisible();
      for (const tile of ['Aulas Conceituais', ...tiles]) await expect(botao(page, tile)).toBeVisible();
      // Comes after the wait for the expected tiles, since a count of zero would also hold on a
      // page still loading.
      for (const tile of sem) await expect(botao(page, tile)).toHaveCount(0);
    });
  });

test.describe('the page of a subject', () => {
  test.use({login: EAD});

  test('sends each request once, and none for classes before their tile is tapped', async ({
    page,
    server,
  }) => {
    await page.goto('/');
    await expect(page.getByRole('button', {name: 'Matriculadas, 4 disciplinas'})).toBeVisible();
    // The home page has to finish loading before requests are counted, or its late ones would be
    // taken for those of the subject.
    await expect(page.getByRole('progressbar', {name: 'Carregando'})).toHaveCount(0);
    await page.getByRole('button', {name: 'Matriculadas, 4 disciplinas'}).click();
    const antes = (await server.control.received()).length;
    await page.getByRole('button', {name: /^Cálculo i /}).click();
    await expect(botao(page, 'Aulas Conceituais')).toBeVisible();
    await expect.poll(() => server.control.received('getTemplateLinksAulasConceituais')).toHaveLength(1);
    // Gives a late duplicate time to arrive before the list is read.
    await page.waitForLoadState('networkidle');

    const pedidos = (await server.control.received())
      .slice(antes)
      .map(({verb, path, body}) => `${verb} ${path} ${body}`);
    expect(pedidos).toContainEqual(expect.stringContaining(`/usuario-log-acesso-disciplina/${CALCULO}`));
    // indexOf gives the first position of a request, so a later copy has a different index and is
    // kept. For [a, b, a] the third entry has index 2 but indexOf 0, which leaves [a]. Verb, path
    // and body are compared together, so the same path with another body is no duplicate.
    expect(pedidos.filter((pedido, indice) => pedidos.indexOf(pedido) !== indice)).toEqual([]);
    const deAulas = () => server.control.received('/objeto-ensino-api-controller/api/arquivo/');
    expect(await deAulas()).toEqual([]);
    await botao(page, 'Aulas Conceituais').click();
    await expect.poll(deAulas).toHaveLength(1);

    const eventos = await server.control.get<(Evento & {cdShortname?: string})[]>('', 'eventos');
    // The list must hold exactly one event: opening the screen is logged once, however often it is
    // drawn.
    expect(eventos.filter(({cdTela}) => cdTela === 'DisciplinaScreen')).toEqual([
      expect.objectContaining({
        idTipoEvento: {dsTipoEvento: 'ACESSO A TELA'},
        cdShortname: CALCULO,
        vlStatus: 1,
      }),
    ]);
  });

  test('waits for no voucher of the evaluation, whose option comes later without moving the others', async ({
    page,
    server,
  }) => {
    await server.control.set(EAD.username, 'vouchersDisciplina', {2: 'AVALIA-2026'});
    // The vouchers are held throughout, so the page has to become usable without them.
    await server.control.fault('findCpaVouchersDisciplina', {hold: true, times: null});
    // Must be added before the first navigation, since an init script runs in documents loaded
    // after it.
    await page.addInitScript(notarEspera);
    await abrirDoInicio(page);
    await page.getByRole('button', {name: /^CÁLCULO I/}).click();
    await expect(page.locator('body')).not.toHaveAttribute('data-esperou');
    // Measured while the voucher option is still missing. The equal box at the end proves that its
    // late arrival pushed nothing aside.
    const antes = await boxOf(botao(page, 'Calendário'));
    await expect(botao(page, 'Avaliação Institucional')).toHaveCount(0);
    await server.control.release();
    await expect(botao(page, 'Avaliação Institucional')).toBeVisible();
    expect(await boxOf(botao(page, 'Calendário'))).toEqual(antes);
  });

  test('leads to the evaluation of the subject and to that of the institution', async ({page, server}) => {
    await server.control.set(EAD.username, 'vouchersDisciplina', {2: 'INSTITUICAO', 3: 'DISCIPLINA'});
    await server.control.change('', 'servicos', {EXIBIR_CPA_DISCIPLINA: true});
    await abrirDoInicio(page);
    // Keeps what follows the '#', as the host is of no interest here. Calls add up, so the second
    // check expects the first address as well.
    const abertos = async () => {
      const calls = await readPort(page);
      return calls.filter(({port}) => port === 'links').map(({args}) => String(args[0]).split('#')[1]);
    };
    await botao(page, 'Avalie sua Disciplina').click();
    await expect.poll(abertos).toEqual(['!/cpa/validate/DISCIPLINA']);
    await page.getByRole('button', {name: /^CÁLCULO I/}).click();
    await page.getByText('Avaliação Institucional').click();
    await expect.poll(abertos).toEqual(['!/cpa/validate/DISCIPLINA', '!/cpa/validate/INSTITUICAO']);
  });

  test('opened with a short name alone, it looks the subject up when asked to', async ({page, server}) => {
    await page.goto(screenAddress('DisciplinaScreen', {cdShortName: 'PVIDA_51_2026'}));
    const falha = page.getByText('Não foi possível carregar a disciplina');
    await expect(falha).toBeVisible();
    // The first failure came without a look-up: the single request counted below is the one sent
    // by 'Recarregar'. The second reload then succeeds, as the fault served one request.
    await server.control.fault('getDisciplinasByShortname', {status: 500});
    await botao(page, 'Recarregar').click();
    await expect.poll(() => server.control.received('getDisciplinasByShortname')).toHaveLength(1);
    await expect(falha).toBeVisible();
    await botao(page, 'Recarregar').click();
    // Only the look-up gives the path of this subject's own layout.
    await expect(botao(page, '2. Projeto de Vida - Atividade Avaliativa')).toBeVisible();
  });
});

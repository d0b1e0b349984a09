/*
 * Drives the graduation requirements page in a browser against a local server whose data and
 * faults the tests set through server.control. The page is a row of tabs, each with a share of
 * what the student has fulfilled, and most tests click a tab, read its text and follow its button.
 * Data and faults have to be set before the page is opened or reloaded, since they take effect on
 * the next request. The two students differ in whether an extension step is present, which shifts
 * the numbers of the later tabs.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, readPort, tapTwice, test} from '../fixtures';

const abrir = (page: Page) => page.goto(screenAddress('ColacaoGrauScreen', undefined));
const passo = (page: Page, name: string) => page.getByRole('tab', {name});
const acessar = (page: Page) => page.getByRole('button', {name: 'Acesse aqui'});
/** Not those of the home screen, which stays rendered below. */
const zeros = (page: Page) => page.getByText(/0%/).filter({visible: true});
/**
 * Shown for a step whose data failed to load. ENADE has its own wording for that case.
 */
const FALHA = 'Ocorreu um problema ao carregar os dados';

test.describe('a student who owes extension hours', () => {
  test.use({login: {username: '813456-0', password: 'norvel123'}});

  test('each step leads to its page, and the poll back to the steps', async ({page, server}) => {
    const ditos: string[] = [];
    // Listening has to start before the page opens, or messages from the app's start would escape
    // the token check further down.
    page.on('console', message => ditos.push(message.text()));
    await server.control.add('813456-0', 'documentos', {doc: 'CPF', status: 'Entregue'});
    // Some servers send a permission as a text.
    await server.control.change('813456-0', 'permissoes', {COMPONENTE_ACOMPANHAMENTO_EXTENSAO: 'true'});
    await abrir(page);
    await expect(page.getByText('Você tem 33% da sua documentação entregue')).toBeVisible();
    await expect(
      page.getByText('Você não completou a carga horária de da sua documentação entregue.'),
    ).toBeVisible();
    // With the extension step in third place, CHC is number 4 and ENADE number 5. The student
    // without it sees them as 3 and 4.
    await expect(page.getByText('5. ENADE')).toBeVisible();
    await acessar(page).click();
    await expect(page.getByText('Documento: Foto 3x4')).toBeVisible();
    await page.getByRole('button', {name: 'Voltar'}).click();

    await passo(page, '2. AC').click();
    await expect(page.getByText('Você completou a carga horária das suas atividades.')).toBeVisible();

    await passo(page, '3. AE').click();
    await expect(page.getByText('Você tem 25% das suas atividades entregues.')).toBeVisible();
    await expect(
      page.getByText('Você não completou a carga horária de Atividades de Extensão.'),
    ).toBeVisible();
    await acessar(page).click();
    // Splits the recorded port calls: true gives those that open links, false gives the rest.
    const chamadas = async (flLinks: boolean) =>
      (await readPort(page)).filter(({port}) => (port === 'links') === flLinks);
    // The link is opened some time after the click, so the calls are read again until one has the
    // expected shape.
    await expect.poll(async () => JSON.stringify(await chamadas(true))).toMatch(/#!\/extensao\/t\/.+\/r\/.+/);
    const [, token] = /\/t\/(.+)\/r\//.exec(JSON.stringify(await chamadas(true))) ?? [];
    const eventos = await server.control.get('', 'eventos');
    // The token may travel in the link itself, but not in other port calls, the events stored on
    // the server or the console.
    expect(JSON.stringify([await chamadas(false), eventos, ditos])).not.toContain(token);

    await passo(page, '4. CHC').click();
    await expect(page.getByText('Você tem 95% do seu curso')).toBeVisible();
    await acessar(page).click();
    await expect(page.getByRole('heading', {name: 'Horas Protocoladas'})).toBeVisible();
    await page.getByRole('button', {name: 'Voltar'}).click();

    await tapTwice(page.getByRole('button', {name: 'Vote aqui'}));
    await page.getByRole('button', {name: /Questão 1/}).click();
    await page.getByText('Prof.ª Alda Nogueira').click();
    await page.getByRole('button', {name: 'Responder'}).click();
    await page.getByRole('button', {name: 'Finalizar'}).click();
    await page.getByRole('button', {name: 'Confirmar'}).click();
    await expect(page.getByText('Requisitos Para Colação')).toBeVisible();
    // Coming back from the poll must keep the step it was opened from, not fall back to the first
    // one.
    await expect(passo(page, '4. CHC')).toHaveAttribute('aria-selected', 'true');
  });
});

test.describe('a student without extension hours', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('a share that is still on its way does not read as 0%', async ({page, server}) => {
    await server.control.fault('getDocumentacaoAcademica', {hold: true, times: null});
    await abrir(page);
    await expect(page.getByText('DA - Documentação Acadêmica')).toBeVisible();
    await expect(page.getByRole('progressbar', {name: 'Carregando'})).toBeVisible();
    // Checked only once the spinner is visible, because a count of zero would also pass on a page
    // that has drawn nothing. It must also precede the release: the pattern /0%/ matches the 20%
    // that follows.
    await expect(zeros(page)).toHaveCount(0);
    await server.control.release();
    await expect(page.getByText('Você tem 20% da sua documentação entregue')).toBeVisible();
  });

  test('the numbers move up; what could not be loaded says so, and loads again', async ({page, server}) => {
    const {add, fault, release, clearFaults} = server.control;
    await add('123456-7', 'disciplinas', {cdShortname: 'VAVID_51_2026', nmDisciplina: 'VAVERAV-ID'});
    // With times set to null a fault stays in force until clearFaults. Three kinds of failure are
    // needed so that several steps start without a number.
    await fault('getDocumentacaoAcademica', {end: 'cut', times: null});
    await fault('getAndamentoDoCurso', {status: 500, times: null});
    await fault('getStatusProvaEnade', {status: 500, times: null});
    await abrir(page);
    // A list of patterns demands exactly these tabs in this order, so a leftover AE tab would fail
    // here.
    await expect(page.getByRole('tab')).toHaveText([/1.*DA/, /2.*AC/, /3.*CHC/, /4.*ENADE/]);
    await expect(page.getByText('3. Carga horária do curso - CHC')).toBeVisible();
    await expect(page.getByText(FALHA)).toBeVisible();
    await expect(zeros(page)).toHaveCount(0);

    await clearFaults();
    // Holds back just the next answer, so that the state during the reload can be observed: busy,
    // with the failure text still in place.
    await fault('getDocumentacaoAcademica', {hold: true});
    await page.getByRole('button', {name: 'Recarregar'}).click();
    await expect(page.locator('[aria-busy=true]')).toBeVisible();
    await expect(page.getByText(FALHA)).toBeVisible();
    await release();
    await expect(page.getByText('Você tem 20% da sua documentação entregue')).toBeVisible();

    await passo(page, '2. AC').click();
    // The faults are gone by now, yet this step still offers a reload, as the one on the first
    // step fetched only the documents.
    await page.getByRole('button', {name: 'Recarregar'}).click();
    await expect(page.getByText('Você tem 60% das suas atividades')).toBeVisible();

    await passo(page, '4. ENADE').click();
    await expect(page.getByText('Não foi possível encontrar dados referente ao ENADE')).toBeVisible();
    await page.getByRole('button', {name: 'Recarregar'}).click();
    await expect(page.getByText('Situação do Aluno: Inscrito')).toBeVisible();
    await expect(page.getByRole('button', {name: 'Vote aqui'})).toBeDisabled();
    await acessar(page).click();
    await expect(page).toHaveURL(/DisciplinaScreen$/);
    // The subject added at the start of the test shows up here, which proves that the list came
    // from the server.
    await expect(page.getByRole('button', {name: 'VAVERAV-ID Módulo'})).toBeVisible();
  });
});

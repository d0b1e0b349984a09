/*
 * Downloads declarations and certificates and checks the files that open, the forms the server
 * receives and the loading signs. One group logs in as an in-person student, the other as an EAD
 * student whose enrolment declaration needs a term first. Most tests pick an option where needed,
 * press the document, then poll the opened files, because a download ends some time after the
 * press. Faults hold, cut or replace an answer, and the list of opened files shows whether a bad
 * one slipped through.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {content, opened} from '../downloads';
import {deixarVencer, expect, readPort, tapTwice, test} from '../fixtures';

/**
 * Read from the test machine's clock, because the expected year field, the year option and a file
 * name depend on it.
 */
const ATUAL = new Date().getFullYear();

/**
 * An exact match is needed because some names contain others: 'Certificados' is also the start of
 * 'Certificados Parciais Anteriores'.
 */
const documento = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

/**
 * The chooser is a button inside a sibling after the document's own button. Waiting for its new
 * label makes sure the choice has taken effect before the caller presses the document.
 */
async function escolher(page: Page, name: string, opcao: string) {
  const campo = documento(page, name).locator('xpath=following-sibling::*').getByRole('button');
  await campo.click();
  await page.getByRole('menuitem', {name: opcao, exact: true}).click();
  await expect(campo).toHaveAccessibleName(`Escolha para ${name}, ${opcao}`);
}

/**
 * Tokens change between runs, so the value is replaced by '…' before comparing. The pattern stops
 * at '&', which keeps later fields: 'vToken=ab.c&vSemestre=52' becomes 'vToken=…&vSemestre=52'. A
 * form without a token passes through unmasked.
 */
async function formularios({control}: LocalServer, pagina: string) {
  const recebidos = await control.received(`POST /documentos/${pagina}`);
  return recebidos.map(({body}) => decodeURIComponent(body.replace(/(?<=vToken=)[\w.-]+/, '…')));
}

async function abrir(page: Page) {
  await page.goto(screenAddress('DeclaracoesScreen', undefined));
  await expect(documento(page, 'Declaração de Matrícula')).toBeVisible();
}

test.describe('in person', () => {
  test.use({login: {username: '223456-1', password: 'norvel123'}});

  test('a declaration arrives as a file; another breaks off and comes at the second try', async ({
    page,
    server,
  }) => {
    await abrir(page);
    // With a list, Playwright checks the order of the matches but tolerates additional buttons.
    // The choosers are left out by the pattern, as their names start with 'Escolha'.
    await expect(page.getByRole('button', {name: /^(Decl|Cert)/})).toContainText([
      'Declaração de Matrícula',
      'Certificados',
      'Declaração de Quitação de Débitos',
      'Declaração de Rendimentos Pagos (Imposto de Renda)',
      'Declaração de Estágio',
      'Declaração de Matrícula para o Passe do Estudante',
      'Certificado Parcial',
      'Certificados Parciais Anteriores',
    ]);

    // Holding this answer keeps the first download running while a second one starts and finishes,
    // which shows that neither blocks the other.
    await server.control.fault('/geraDeclaracao.php', {hold: true});
    await tapTwice(documento(page, 'Declaração de Matrícula'));
    await expect(page.getByLabel('Carregando')).toHaveCount(1);
    await documento(page, 'Declaração de Estágio').click();
    await expect.poll(() => opened(page)).toEqual(['Declaração_de Estágio.pdf']);
    // The remaining sign belongs to the held declaration, so the finished one must not have
    // removed it.
    await expect(page.getByLabel('Carregando')).toHaveCount(1);
    await server.control.release();
    await expect.poll(() => opened(page)).toContain('-Declaração_de Matrícula.pdf');
    await expect(page.getByLabel('Carregando')).toHaveCount(0);
    // The s flag lets the dot cross line breaks between the PDF header and the name.
    expect(await content(page, '-Declaração_de Matrícula.pdf')).toMatch(/^%PDF.*RAFAEL NOGUEIRA PACHECO/s);
    // The double tap must leave one form, not two.
    expect(await formularios(server, 'geraDeclaracao.php')).toEqual([
      `vAluno=223456-1&vAno=${ATUAL}&vToken=…`,
    ]);

    const rendimentos = 'Declaração de Rendimentos Pagos (Imposto de Renda)';
    await escolher(page, rendimentos, String(ATUAL - 3));
    // Choosing a year sends nothing by itself; the form goes out when the document is pressed.
    expect(await formularios(server, 'GeraDeclaracaoRendimentos.php')).toEqual([]);
    await server.control.fault('/GeraDeclaracaoRendimentos.php', {end: 'half'});
    await documento(page, rendimentos).click();
    await expect(page.getByText('Não foi possível transferir o arquivo')).toBeVisible();
    await expect(page.getByLabel('Carregando')).toHaveCount(0);
    // The two files are those from before, so the half-received one was not opened.
    expect(await opened(page)).toHaveLength(2);
    await documento(page, rendimentos).click();
    await expect
      .poll(() => opened(page))
      .toContain(`${ATUAL - 3}_Declaração_de_Rendimentos_Pagos_(Imposto_de_Renda).pdf`);
  });

  test('partial certificates that did not load can be loaded again; an earlier course is named in the form', async ({
    page,
    server,
  }) => {
    // Just the request for earlier certificates fails, and the current one must stay usable beside
    // the error.
    await server.control.fault('getDadosCertificadoParcialAnterior', {status: 500});
    await abrir(page);
    await expect(documento(page, 'Certificado Parcial')).toBeVisible();
    await expect(documento(page, 'Certificados Parciais Anteriores')).toHaveCount(0);
    await expect(page.getByText('Ocorreu um problema ao carregar os dados')).toBeVisible();
    await page.getByRole('button', {name: 'Recarregar'}).click();

    await escolher(page, 'Certificados Parciais Anteriores', 'EGRAD_LETR - 2ª Série');
    await documento(page, 'Certificados Parciais Anteriores').click();
    await expect.poll(() => opened(page)).toEqual(['EGRAD_LETR-2_Certificados_Parciais Anteriores.pdf']);
    await escolher(page, 'Certificado Parcial', '1ª Série');
    await documento(page, 'Certificado Parcial').click();
    await expect.poll(() => opened(page)).toContain('1_Certificado_Parcial.pdf');
    // The forms stand in the order sent. The option 'EGRAD_LETR - 2ª Série' supplies course and
    // series here and also the file name's prefix 'EGRAD_LETR-2'.
    expect(await formularios(server, 'certificadoParcial.php')).toEqual([
      'vAluno=223456-1&serieAluno=2&cursoAluno=EGRAD_LETR&curriculoAluno=2019.1',
      'vAluno=223456-1&serieAluno=1&cursoAluno=DIR&curriculoAluno=2026.1',
    ]);
  });
});

test.describe('EAD', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('a declaration needs its term; a page or an error record in its place is no file', async ({
    page,
    server,
  }) => {
    await abrir(page);
    await documento(page, 'Declaração de Matrícula').click();
    await expect(page.getByText('Selecione uma das opções.')).toBeVisible();
    await page.getByRole('button', {name: 'Ok', exact: true}).click();

    await escolher(page, 'Declaração de Matrícula', '2º Eixo');
    await server.control.set('123456-7', 'periodoLetivo', false);
    await documento(page, 'Declaração de Matrícula').click();
    await expect(
      page.getByText('Não foi possível baixar o arquivo, verifique se possui um período letivo vigente.'),
    ).toBeVisible();
    await expect(page.getByLabel('Carregando')).toHaveCount(0);
    await page.getByRole('button', {name: 'Ok', exact: true}).click();
    expect(await opened(page)).toEqual([]);

    await server.control.set('123456-7', 'periodoLetivo', true);
    // Status 200 alone does not prove that a file came: this body is an error record, and nothing
    // may be opened from it.
    await server.control.fault('/geraDeclaracaoEAD.php', {
      status: 200,
      body: {erro: 'Sem conexão com o banco'},
    });
    await documento(page, 'Declaração de Matrícula').click();
    await page.getByRole('button', {name: 'Ok', exact: true}).click();
    expect(await opened(page)).toEqual([]);
    // The term chosen earlier must survive the failed attempts and the expired token, as it is not
    // chosen again. '2º Eixo' ends up as 52 in both the file name and the form.
    await deixarVencer(page, server);
    await documento(page, 'Declaração de Matrícula').click();
    await expect.poll(() => opened(page)).toEqual(['52-Declaração_de Matrícula.pdf']);
    // Earlier presses may have left forms in the record, so the last one is compared.
    expect((await formularios(server, 'geraDeclaracaoEAD.php')).at(-1)).toBe(
      `vAluno=123456-7&vAno=${ATUAL}&vToken=…&vSemestre=52`,
    );
  });

  test('the certificates open outside the app, and no log learns the CPF in their address', async ({
    page,
    server,
  }) => {
    const registrado: string[] = [];
    // Registered before the screen opens, so that messages from loading are collected too.
    page.on('console', message => registrado.push(message.text()));
    await abrir(page);
    // The wait starts before the click and is awaited after it; otherwise the new tab could open
    // before anyone listens.
    const aba = page.waitForEvent('popup');
    await documento(page, 'Certificados').click();
    await expect((await aba).getByText('cpf: 52998224725')).toBeVisible();
    await expect(page.getByLabel('Carregando')).toHaveCount(0);

    const eventos = await server.control.get('', 'eventos');
    const servicos = (await readPort(page)).filter(({port}) => port !== 'links');
    // The sources are joined into one string, so a hit at any depth fails the test.
    expect(JSON.stringify([registrado, eventos, servicos])).not.toContain('validaLoginLyceum');
  });
});

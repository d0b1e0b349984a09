/*
 * Plays a student who registers presence with a token, while the test changes the class on the
 * local server as a teacher would. Most tests open Anatomia, mark moments, fill in the token and
 * press the button; then they compare the message, what is left on the screen and the requests
 * that the server received. Changes and faults are set between opening the screen and pressing, so
 * that the screen holds an older state than the server. A refused or failed attempt keeps the
 * token in its field, which is why later steps often don't fill it in again.
 */
import type {Page} from '@playwright/test';

import type {AulaDada} from '../../App/api/gateway/frequenciaTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {expect, outlastHold, sairEVoltar, tapTwice, test} from '../fixtures';
import {lerAviso} from '../lerAviso';

/**
 * Names both the login and the record that the tests change on the server; the two must agree, or
 * the changes would not reach the screen.
 */
const ALUNO = '223456-1';
test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name = 'Registrar presença') => page.getByRole('button', {name});
/**
 * The number is that of the fields in the record and in the request: Momento 2 is aula2.
 */
const momento = (page: Page, numero: number) => page.getByRole('checkbox', {name: `Momento ${numero}`});
const campo = (page: Page) => page.getByLabel('Token para registro de presença');
/**
 * The parsed bodies of the registrations in order of arrival, so at(-1) is the latest. A request
 * counts as soon as it has arrived, even while its answer is held back.
 */
const registros = async ({control}: LocalServer) =>
  (await control.received('postRegistraFrequenciaAluno')).map(({body}) => JSON.parse(body));

async function escolher(page: Page, disciplina: string) {
  await botao(page, 'Selecione a disciplina').click();
  // The subject already chosen can also stand in the selector itself, so the last match is taken,
  // the one in the opened list.
  await page.getByText(disciplina).last().click();
}

async function abrirAnatomia(page: Page) {
  await page.goto(screenAddress('PresencaScreen', undefined));
  await escolher(page, 'T1 | Anatomia');
  // Waits for the class to be loaded; a change made on the server after this is one that the
  // screen doesn't know of yet.
  await expect(momento(page, 4)).toBeVisible();
}

/**
 * Changes single moments of the class as it now stands on the server, so successive calls add up:
 * aula5 opened by one call is still open when the next one opens aula6. The count is set to 6 to
 * take in aula5 and aula6, and the given moments come last so that they win.
 */
async function mudarAnatomia({control}: LocalServer, momentos: Partial<AulaDada>) {
  const {ANAT} = await control.get<Record<string, AulaDada>>(ALUNO, 'aulasDeHoje');
  await control.change(ALUNO, 'aulasDeHoje', {ANAT: {...ANAT, qtdAulas: 6, ...momentos}});
}

test('an evening class: two presses register one presence, and nobody else learns its token', async ({
  page,
  server,
}) => {
  // In UTC it is already the next day.
  const noite = '2026-03-10T21:30:00-03:00';
  await server.control.setClock(noite);
  // Server and browser must agree on the time, and the page's clock has to be installed before the
  // app starts.
  await page.clock.install({time: noite});
  // Hides the global console within this test and collects what the page writes; it must listen
  // before the first navigation.
  const console: string[] = [];
  page.on('console', message => void console.push(message.text()));
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({latitude: -23.4, longitude: -51.9});

  await page.goto('/');
  await botao(page, 'Abrir menu').click();
  // Without exact, the name would match any button that contains it, whatever the case, such as
  // 'Registrar presença'.
  await page.getByRole('button', {name: 'Presença', exact: true}).click();
  await expect(
    page.getByText('Selecione a disciplina abaixo e marque a presença para o momento desejado.'),
  ).toBeVisible();
  await expect(page.getByText('Selecione uma disciplina para registrar presença')).toBeVisible();
  await escolher(page, 'T1 | Anatomia');
  await expect(momento(page, 4)).not.toBeChecked();
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  await momento(page, 2).click();
  // A mark alone doesn't enable the button; it takes a token as well.
  await expect(botao(page)).toBeDisabled();
  await campo(page).fill('ANATO26');
  await tapTwice(botao(page));
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada com sucesso.');
  await expect(momento(page, 2)).toBeChecked();
  await expect(campo(page)).toHaveValue('');
  await expect(botao(page)).toBeDisabled();

  // An array given to toMatchObject must also agree in length, so this proves that the second tap
  // sent nothing.
  expect(await registros(server)).toMatchObject([{aula2: 'PRESENTE', latitude: -23.4, token: 'ANATO26'}]);
  // Subjects, class, registration, its check and the class again, each after getting a token of its own.
  const chamadas = await server.control.received('/approfessor-bff-frequency-student-api/');
  // Five calls, each preceded by its token request, make ten: the token requests stand at
  // positions 0, 2, 4, 6 and 8.
  expect(chamadas.map(({endpoint}) => endpoint === 'postProfessorAuth')).toEqual(
    Array.from({length: 10}, (_, posicao) => posicao % 2 === 0),
  );
  // The five token requests share one value and the five calls carry one each: 1 + 5 = 6.
  expect(new Set(chamadas.map(({headers}) => headers.authorization)).size).toBe(6);

  const eventos = JSON.stringify(await server.control.get('', 'eventos'));
  expect(eventos).toContain('REGISTRO PRESENÇA');
  expect(eventos.match(/PresencaScreen/g)).toHaveLength(2);
  // The order checked above makes the first request a token request, so its body holds the
  // password to look for.
  const {password} = JSON.parse(chamadas[0].body);
  for (const segredo of ['ANATO26', password]) expect(eventos + console.join()).not.toContain(segredo);
});

test('without a position, with a wrong token, without a mark: each message says what happened', async ({
  page,
  server,
}) => {
  // Runs before the app's own scripts, so the permission is already denied when the app first
  // asks. Spreading the existing port keeps its other values.
  await page.addInitScript(() => {
    globalThis.norvelPort = {
      ...globalThis.norvelPort,
      values: {
        ...globalThis.norvelPort?.values,
        permissions: {'android.permission.ACCESS_FINE_LOCATION': 'denied'},
      },
    };
  });
  await abrirAnatomia(page);
  await momento(page, 4).click();
  await campo(page).fill('ERRADO');
  await botao(page).click();
  await lerAviso(
    page,
    'OCORREU UM ERRO!',
    'Não foi possível registrar a frequência, tente novamente. Token inválido',
  );
  await expect(momento(page, 4)).toBeChecked();
  await expect(campo(page)).toHaveValue('ERRADO');

  await campo(page).fill('ANATO26');
  await botao(page).click();
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada com sucesso.');
  // A denied position doesn't prevent the registration; both coordinates go out as empty strings.
  expect((await registros(server)).at(-1)).toMatchObject({aula4: 'PRESENTE', latitude: '', longitude: ''});

  // The second click takes the mark off again. The token still enables the button, so the press is
  // answered with a message.
  await momento(page, 4).click();
  await campo(page).fill('ANATO26');
  await botao(page).click();
  await lerAviso(page, 'ATENÇÃO!', 'Marque a sua presença em pelo menos um momento.');
  await expect(campo(page)).toHaveValue('ANATO26');
});

test('on a broken line the message tells what the service has accepted', async ({page, server}) => {
  await abrirAnatomia(page);
  await momento(page, 2).click();
  await campo(page).fill('ANATO26');
  // Without a token the app must send nothing else, or the student would wait twice as long.
  await server.control.fault('postProfessorAuth', {end: 'cut', times: null});
  await botao(page).click();
  await lerAviso(page, 'OCORREU UM ERRO!', 'Não foi possível registrar a frequência, tente novamente.');
  expect(await registros(server)).toEqual([]);
  // The fault has no limit of times and would otherwise also stop the attempts that follow.
  await server.control.clearFaults();

  await server.control.fault('postRegistraFrequenciaAluno', {status: 503});
  await botao(page).click();
  await lerAviso(page, 'OCORREU UM ERRO!', 'Não foi possível registrar a frequência, tente novamente.');
  await expect(momento(page, 2)).toBeChecked();

  // As no answer to the registration ever arrives, the app can learn of its success only by
  // looking at the class afterwards.
  await server.control.fault('postRegistraFrequenciaAluno', {end: 'lost', times: null});
  await botao(page).click();
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada com sucesso.');
  await expect(campo(page)).toHaveValue('');
  await expect(momento(page, 2)).toBeChecked();
});

test('a moment that the teacher closed just before the press is told as not registered', async ({
  page,
  server,
}) => {
  await abrirAnatomia(page);
  await momento(page, 2).click();
  await campo(page).fill('ANATO26');
  await mudarAnatomia(server, {aula2: {status: 'CLOSED'}});
  await botao(page).click();
  await lerAviso(page, 'OCORREU UM ERRO!', 'Não foi possível registrar a frequência, tente novamente.');
  // After the failure the class is read again, and the closed moment is gone from the screen.
  await expect(momento(page, 2)).toHaveCount(0);

  await momento(page, 4).click();
  // Here the registration is accepted and just the reading of the class fails; that must not turn
  // a success into an error.
  await server.control.fault('getProfessorAulaDada', {status: 500, times: 2});
  await botao(page).click();
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada com sucesso.');
});

test('an accepted presence counts, though the record of the class shows it only later', async ({
  page,
  server,
}) => {
  // Starts to wait before the page is opened, or the response could be missed. Its body, from
  // before any registration, later serves as the outdated record.
  const lida = page.waitForResponse(/aulaDada/);
  await abrirAnatomia(page);
  const body = await (await lida).json();
  // The outdated record is set right before the press, so that it meets the reads that follow the
  // registration. With times 1 the first of them is outdated, with null all of them are; in both
  // cases the presence must count and the moment stay marked.
  const registrar = async (numero: number, times: number | null) => {
    await momento(page, numero).click();
    await campo(page).fill('ANATO26');
    await server.control.fault('getProfessorAulaDada', {status: 200, body, times});
    await botao(page).click();
    await lerAviso(page, 'SUCESSO!', 'Frequência registrada com sucesso.');
    await expect(campo(page)).toHaveValue('');
    await expect(momento(page, numero)).toBeChecked();
  };
  await registrar(2, 1);
  // Without a new mark, the other open moment counts as forgotten.
  await campo(page).fill('ANATO26');
  await botao(page).click();
  await lerAviso(
    page,
    'ATENÇÃO!',
    'Há momentos abertos sem a sua presença. Marque os que faltam e registre novamente.',
  );
  await registrar(4, null);
  // One request for each of the three presses, including the one that ended in a warning.
  expect(await registros(server)).toHaveLength(3);
});

test('after the break nobody takes his first presences for the new ones', async ({page, server}) => {
  await abrirAnatomia(page);
  for (const numero of [2, 4]) await momento(page, numero).click();
  await campo(page).fill('ANATO26');
  await botao(page).click();
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada com sucesso.');

  // The open screen still shows the presences from before the break.
  const presente = {status: 'CLOSED', frequencia: 'PRESENTE'} as const;
  await mudarAnatomia(server, {
    aula2: presente,
    aula4: presente,
    aula5: {status: 'OPEN'},
    aula6: {status: 'OPEN'},
  });
  // The second half of the class has a new token, as well as new moments.
  await server.control.set('', 'tokenDaAula', 'ANATO27');
  await campo(page).fill('ANATO27');
  await botao(page).click();
  // Moments 2 and 4 are still marked on the screen, but they were registered before and don't
  // count for 5 and 6.
  await lerAviso(
    page,
    'ATENÇÃO!',
    'Há momentos abertos sem a sua presença. Marque os que faltam e registre novamente.',
  );
  await expect(campo(page)).toHaveValue('ANATO27');
  for (const numero of [5, 6]) await momento(page, numero).click();
  await botao(page).click();
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada com sucesso.');
  expect((await registros(server)).at(-1)).toMatchObject({aula5: 'PRESENTE', aula6: 'PRESENTE'});
});

test('after a refusal the next class takes the place of the last one, though the screen has stayed on', async ({
  page,
  server,
}) => {
  await abrirAnatomia(page);
  await momento(page, 2).click();
  // The same subject now has another class with a single moment, while the screen still holds the
  // former one with moment 2 marked.
  const ANAT = {idAula: 9200, qtdAulas: 1, aula1: {status: 'OPEN'}};
  await server.control.change(ALUNO, 'aulasDeHoje', {ANAT});
  await campo(page).fill('ANATO26');
  await botao(page).click();
  await lerAviso(
    page,
    'OCORREU UM ERRO!',
    'Não foi possível registrar a frequência, tente novamente. Aula não encontrada',
  );
  // The refusal has made the screen load the new class, so its moment can be marked; the token is
  // still in the field.
  await momento(page, 1).click();
  await botao(page).click();
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada com sucesso.');
  expect((await registros(server)).at(-1)).toMatchObject({idAulaData: 9200, aula1: 'PRESENTE'});
});

test('whoever comes back to the app finds what the teacher has opened, and what he had begun', async ({
  page,
  server,
}) => {
  await abrirAnatomia(page);
  for (const numero of [2, 4]) await momento(page, numero).click();
  await campo(page).fill('ANA');
  await mudarAnatomia(server, {aula2: {status: 'CLOSED'}, aula5: {status: 'OPEN'}});
  await sairEVoltar(page);
  // Coming back merges the two states: the newly opened moment appears unmarked, the mark on 4 and
  // the unfinished token stay, and the closed moment goes.
  await expect(momento(page, 5)).not.toBeChecked();
  await expect(momento(page, 4)).toBeChecked();
  await expect(momento(page, 2)).toHaveCount(0);
  await expect(campo(page)).toHaveValue('ANA');

  // Kept so that the same subjects can be put back after the list has been empty.
  const abertas = await server.control.get<object[]>(ALUNO, 'disciplinasAbertas');
  await server.control.set(ALUNO, 'disciplinasAbertas', []);
  await sairEVoltar(page);
  await expect(
    page.getByText('Não encontramos nenhuma disciplina com aulas em aberto no momento.'),
  ).toBeVisible();
  const seguinte = {...abertas[1], cdTurma: 'T3', nmDisciplina: 'Fisiologia'};
  await server.control.set(ALUNO, 'disciplinasAbertas', [...abertas, seguinte]);
  await mudarAnatomia(server, {aula6: {status: 'OPEN'}});
  await botao(page, 'Recarregar').click();
  await expect(momento(page, 6)).toBeVisible();
  // What was typed outlasts the time in which there was no subject to choose.
  await expect(campo(page)).toHaveValue('ANA');
  await escolher(page, 'T3 | Fisiologia');
  await expect(page.getByText('Não encontramos nenhuma aula para esta disciplina.')).toBeVisible();
});

test('a long registration lets the student go, and tells him its end wherever he is', async ({
  page,
  server,
}) => {
  // The clock has to be under control before the app starts its timers, so that the long wait can
  // be skipped.
  await page.clock.install();
  await abrirAnatomia(page);
  await momento(page, 2).click();
  await campo(page).fill('ANATO26');
  await server.control.fault('postRegistraFrequenciaAluno', {hold: true});
  await botao(page).click();
  // Makes sure that the request has reached the server before the student leaves the screen.
  await expect.poll(() => registros(server)).toHaveLength(1);
  await outlastHold(page);
  await botao(page, 'Voltar').click();
  await expect(campo(page)).toHaveCount(0);
  await server.control.release();
  // The registration ends after its screen has gone, so the message has to appear on the one he is
  // on now.
  await expect(page.getByText('Frequência registrada com sucesso.')).toBeVisible();
  await botao(page, 'OK').click();
  await botao(page, 'Abrir menu').click();
  await page.getByRole('button', {name: 'Presença', exact: true}).click();
  await escolher(page, 'T1 | Anatomia');
  await expect(momento(page, 2)).toBeChecked();
});

test('a class belongs to its subject', async ({page, server}) => {
  await abrirAnatomia(page);
  await escolher(page, 'T2 | Direito Civil I');
  await expect(page.getByText('Não encontramos nenhuma aula para esta disciplina.')).toBeVisible();
  const aula = {idAula: 9102, qtdAulas: 1, aula1: {status: 'OPEN'}};
  // Adds a class under this subject's key and leaves the others as they were; Anatomia is still
  // there below. Choosing the subject again loads the new class.
  await server.control.change(ALUNO, 'aulasDeHoje', {DCIV1: aula});
  await escolher(page, 'T2 | Direito Civil I');
  await expect(momento(page, 1)).not.toBeChecked();

  await momento(page, 1).click();
  await campo(page).fill('ANATO26');
  await botao(page).click();
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada com sucesso.');
  await escolher(page, 'T1 | Anatomia');
  // A presence in one class must leave no mark in the other.
  await expect(momento(page, 2)).not.toBeChecked();
  expect(await registros(server)).toMatchObject([{idAulaData: 9102, aula1: 'PRESENTE'}]);
});

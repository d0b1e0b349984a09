/*
 * Playwright tests drive the app's internship attendance, from the choice of a place through the
 * start of a day to its end, and compare what the page says with the days the local server has
 * stored. A test usually opens a contract with `abrirEntrada`, starts the day with `iniciar`,
 * reads the notice with `lerAviso` and then reads the record back with `diasDe`. The same button
 * leads to the start form or to the end form, depending on whether the day is already open. The
 * page and the server have separate clocks, so tests about hours set both to the same moment.
 * Faults on named requests play a lost reply, a broken line or a slow service.
 */
import type {Page} from '@playwright/test';

import type {FrequenciaEstagio} from '../../App/api/gateway/frequenciaTypes';
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {encerrarApp} from '../encerrarApp';
import {fecharFolha} from '../fecharFolha';
import {expect, outlastHold, pressEscape, readPort, tapAsOnPhone, tapTwice, test} from '../fixtures';
import {lerAviso} from '../lerAviso';
import {abrirEntrada, ALUNA} from './passos';

// The permission is granted and the position fixed because the first test expects these very
// coordinates in the stored day, together with a distance derived from them.
test.use({
  login: {username: ALUNA, password: 'norvel123'},
  permissions: ['geolocation'],
  geolocation: {latitude: -23.4206, longitude: -51.9332},
});

const TOKEN = 'ESTAGIO26';
const ESTAGIO = /ESTÁGIO SUPERVISIONADO I\b(?!I)/;
const PRESENCA = /Lançar presença/;
const SUCESSO = 'Sua presença foi realizada com sucesso!';

/**
 * A string matches as part of a name and regardless of case, since `exact` is not set; patterns
 * are for names that carry more text, such as the cards.
 */
const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name});

/**
 * Reads the stored days straight from the server and strips the wrapper that ties each to its
 * contract. A contract without days gives an empty array, and a day recorded twice shows up as a
 * second element, which is how the tests catch duplicates.
 */
const diasDe = async ({control}: LocalServer, nrContrato: number) =>
  (await control.get<{nrContrato: number; frequencia: FrequenciaEstagio}[]>('', 'diasDeEstagio'))
    .filter(dia => dia.nrContrato === nrContrato)
    .map(({frequencia}) => frequencia);

/**
 * Needs the question about the place to be on screen, because the token field appears once a place
 * is chosen. It returns right after the press without waiting for an answer, so the caller decides
 * whether to read a notice or to wait for the request to reach the server.
 */
async function iniciar(page: Page, token = TOKEN) {
  await botao(page, /Endereço padrão/).click();
  await page.getByLabel('Token **').fill(token);
  await botao(page, 'Iniciar').click();
}

test('a day at a mandatory internship: two taps start it once, and it ends with its activities', async ({
  page,
  server,
}) => {
  // Listening begins before the first navigation, so the check for secrets at the end of the test
  // also covers what is logged during start-up and login.
  const console: string[] = [];
  page.on('console', message => void console.push(message.text()));
  // In UTC it is already the next day.
  const noite = '2026-03-10T21:30:00-03:00';
  // Both clocks are set before the page loads: 21:30 at -03:00 is 00:30 UTC on 11 March, and the
  // form must still show 10/03/2026.
  await server.control.setClock(noite);
  await page.clock.install({time: noite});

  await page.goto('/');
  await botao(page, 'Abrir menu').click();
  // Exact here, because a loose "Estágio" would also match a button that merely contains the word,
  // as the contract cards do.
  await page.getByRole('button', {name: 'Estágio', exact: true}).click();
  const cartao = botao(page, ESTAGIO);
  await expect(cartao).toHaveText(
    /Unidade: Colégio Estadual Santa Clara.*Início: 09\/01\/2026.*Fim: 08\/07\/2026/,
  );
  await cartao.click();
  await expect(page.getByText('Estágio Obrigatório', {exact: true})).toBeVisible();
  await expect(page.getByText('Escolha uma das opções abaixo.')).toBeVisible();
  await tapTwice(botao(page, PRESENCA));
  await expect(page.getByText('Onde você está?')).toBeVisible();
  // Both taps together may ask for the position once; a second entry in the port's log would mean
  // that the second tap started its own search.
  expect((await readPort(page)).filter(({port}) => port === 'position')).toHaveLength(1);

  await botao(page, /Endereço padrão/).click();
  // The installed clock keeps running, so the pattern leaves the last digit of the minute and the
  // seconds open: anything from 21:30:00 to 21:39:59 passes.
  await expect(page.getByText(/^10\/03\/2026 21:3\d:\d\d$/)).toBeVisible();
  await expect(page.getByText('Seu estágio iniciará nesta data e hora')).toBeVisible();
  await botao(page, 'Iniciar').click();
  await lerAviso(page, 'TOKEN OBRIGATÓRIO', 'Por favor, informe o token.');
  // A wrong token gets past the check for an empty field and is refused with the reason appended
  // to the message. The field must keep what was typed, so that it can be corrected instead of
  // entered anew.
  await page.getByLabel('Token **').fill('ERRADO');
  await botao(page, 'Iniciar').click();
  await lerAviso(page, 'ERRO!', 'Ocorreu um erro ao enviar as informações! Token inválido');
  await expect(page.getByLabel('Token **')).toHaveValue('ERRADO');
  await page.getByLabel('Token **').fill(TOKEN);
  await tapTwice(botao(page, 'Iniciar'));
  await expect(page.getByText('Escolha uma das opções abaixo.')).toBeHidden();
  await lerAviso(page, 'SUCESSO!', SUCESSO);
  // The rest of the array must be empty: the double tap on "Iniciar" and the refused attempt
  // before it leave one day between them.
  const [dia, ...outros] = await diasDe(server, 50101);
  expect(outros).toEqual([]);
  expect(dia).toMatchObject({
    lat: -23.4206,
    lon: -51.9332,
    tpLocalizacao: 'ENDERECO_PADRAO',
    dsStatus: 'aprovado',
  });
  // With one digit of precision the distance may differ by less than 0.05, so about 15.01 to 15.11
  // passes.
  expect(dia.distanciaMetros).toBeCloseTo(15.06, 1);

  // The day is open now, so the same button leads to the form that ends it, recognisable by "Hora
  // de início".
  await cartao.click();
  await botao(page, PRESENCA).click();
  await expect(page.getByText('Hora de início')).toBeVisible();
  await page.getByLabel('Atividades realizadas').fill('Observação de aula');
  await page.getByLabel('Token').fill(TOKEN);
  await tapTwice(botao(page, 'Finalizar'));
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada!');
  // `toMatchObject` on an array also compares its length, so this proves that ending the day
  // changed the one record and added none.
  expect(await diasDe(server, 50101)).toMatchObject([{finalizado: true, dsAtividade: 'Observação de aula'}]);

  await cartao.click();
  await botao(page, PRESENCA).click();
  await expect(page.getByText('Tudo certo! Você já registrou as frequências para hoje.')).toBeVisible();
  // Moves the page to the next morning without a reload. The app hears of it through the
  // foreground signal, upon which the message that today is complete has to give way to the choice
  // of a place.
  await page.clock.setSystemTime('2026-03-11T08:00:00-03:00');
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
  await expect(page.getByText('Escolha uma das opções abaixo.')).toBeVisible();

  // The password is taken from the login request as it was sent, so the search of the console
  // looks for the form that really travelled.
  const [{body}] = await server.control.received('postProfessorAuth');
  for (const segredo of [TOKEN, JSON.parse(body).password]) expect(console.join()).not.toContain(segredo);
});

/**
 * Leaves a day begun at 08:20 with notes typed into its end form but not submitted, so that the
 * notes exist in the app and not in the stored day. Ends on the contract's menu, from where
 * callers go on to the history or back to the end form. It installs the page's clock, so it has to
 * run before the test loads a page.
 */
async function anotar(page: Page, {control}: LocalServer, atividades: string) {
  const manha = '2026-03-10T08:20:00-03:00';
  await control.setClock(manha);
  await page.clock.install({time: manha});
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  await iniciar(page);
  await lerAviso(page, 'SUCESSO!', SUCESSO);
  await botao(page, ESTAGIO).click();
  await botao(page, PRESENCA).click();
  await page.getByLabel('Atividades realizadas').fill(atividades);
  await fecharFolha(page, 'Hora de início');
  await botao(page, ESTAGIO).click();
}

test('whoever has corrected the start of her day reads that one when she ends it, beside her notes', async ({
  page,
  server,
}) => {
  await anotar(page, server, 'Observação de aula');
  await botao(page, /Minhas frequências/).click();
  await botao(page, /08:20 até --/).click();
  // The digits are typed without a colon: "0800" becomes 08:00, which the end form shows further
  // down.
  await page.getByLabel('Hora início').fill('0800');
  const atividades = page.getByLabel('Atividades realizadas');
  // The correction form takes over the notes left in the end form, although they were not sent
  // with the start.
  await expect(atividades).toHaveValue('Observação de aula');
  await atividades.fill('Observação de duas aulas');
  await botao(page, 'Editar').click();
  await lerAviso(page, 'SUCESSO!', 'Alteração realizada com sucesso!');
  await pressEscape(page);
  await botao(page, PRESENCA).click();
  // The pattern finds the label, and `..` steps up to its parent, whose text is label and value
  // joined without a space. The corrected 08:00 must stand there instead of the original 08:20.
  await expect(page.getByText(/^Hora de início/).locator('..')).toHaveText('Hora de início08:00');
  // The text saved with the correction must win over the older notes; otherwise ending the day
  // would bring back "Observação de aula".
  await expect(atividades).toHaveValue('Observação de duas aulas');
});

test('notes on a day that was never ended wait in its correction until they are saved', async ({
  page,
  server,
}) => {
  await anotar(page, server, 'Observação de aula');
  // The notes have to outlive the app being closed, as they are read again after a fresh opening
  // on the next day.
  await encerrarApp(page);
  const amanha = '2026-03-11T09:00:00-03:00';
  await server.control.setClock(amanha);
  await page.clock.setSystemTime(amanha);
  const atividades = page.getByLabel('Atividades realizadas');
  // Another contract with an open day is visited first, to prove that the notes belong to their
  // own day and don't leak into a different one.
  await abrirEntrada(page, /ESTÁGIO SUPERVISIONADO II/, /Minhas frequências/);
  await botao(page, /08:00 até --/).click();
  await page.getByLabel('Hora fim').fill('1200');
  await expect(atividades).toHaveValue('');
  await abrirEntrada(page, ESTAGIO, /Minhas frequências/);
  await botao(page, /08:20 até --/).click();
  await expect(atividades).toHaveValue('Observação de aula');
  await atividades.fill('Observação de aula e correção de provas');
  await page.getByLabel('Hora fim').fill('1200');
  await botao(page, 'Editar').click();
  await lerAviso(page, 'SUCESSO!', 'Alteração realizada com sucesso!');
  expect(await diasDe(server, 50101)).toMatchObject([
    {hrFim: '12:00', dsAtividade: 'Observação de aula e correção de provas'},
  ]);
  // Once saved, the notes must be gone from the phone's storage. The earlier text is also the
  // beginning of the longer one, so this search would find either.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Observação de aula');
});

test('a paid internship starts without a position and without a token', async ({page, server}) => {
  // Runs before the page's own scripts on each load, so the app finds the permission denied from
  // its first look. The spreads keep whatever else has been put on the port.
  await page.addInitScript(() => {
    const values = {
      ...globalThis.norvelPort?.values,
      permissions: {'android.permission.ACCESS_FINE_LOCATION': 'denied'} as const,
    };
    globalThis.norvelPort = {...globalThis.norvelPort, values};
  });
  await page.goto(screenAddress('EstagioScreen'));
  await page.getByRole('tab', {name: 'Remunerado'}).click();
  await botao(page, /Agência Ponte de Talentos/).click();
  await expect(page.getByText('Estágio Remunerado', {exact: true})).toBeVisible();
  // These two entries must be absent from the menu of a paid contract.
  await expect(botao(page, /Evolução da disciplina|Questionário Avaliativo/)).toHaveCount(0);
  await botao(page, PRESENCA).click();
  // The second tap would hit "Iniciar".
  await tapTwice(botao(page, /Outro local/));
  // The form for "Outro local" is open after the double tap, and no start may have been sent yet:
  // the second tap landed where "Iniciar" appears.
  await expect(page.getByLabel(/Token/)).toHaveCount(0);
  expect(await server.control.received('postFrequenciaEstagio')).toEqual([]);
  await botao(page, 'Iniciar').click();
  await lerAviso(page, 'SUCESSO!', SUCESSO);
  // Without a position the coordinates are stored as empty strings, and the day is accepted all
  // the same.
  expect(await diasDe(server, 60101)).toMatchObject([
    {lat: '', lon: '', distanciaMetros: 501, tpLocalizacao: 'OUTRO_LUGAR'},
  ]);

  // After the start the list must come back on the tab it was opened from, or the paid contract
  // would be out of sight.
  await expect(page.getByRole('tab', {name: 'Remunerado', selected: true})).toBeVisible();
  await botao(page, /Agência Ponte de Talentos/).click();
  await botao(page, /Minhas frequências/).click();
  await page.getByRole('checkbox', {name: 'Análise'}).click();
  // The day is still open, so two dashes stand in place of its end.
  await expect(page.getByText(/até --/)).toBeVisible();
});

test('on a broken line the message tells what the service holds, and nothing is sent twice', async ({
  page,
  server,
}) => {
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  // With `lost` the service stores the day but its reply doesn't arrive. The app can still report
  // success because looking the day up shows that it exists.
  await server.control.fault('postFrequenciaEstagio', {end: 'lost', times: null});
  await iniciar(page);
  await lerAviso(page, 'SUCESSO!', SUCESSO);

  await botao(page, ESTAGIO).click();
  await botao(page, PRESENCA).click();
  await page.getByLabel('Token').fill(TOKEN);
  await server.control.fault('postFinalizarEstagio', {end: 'lost', times: null});
  // Now the look-up fails as well, so the app can't know whether the day was ended and has to say
  // so instead of claiming success or failure.
  await server.control.fault('getFrequenciaDoAluno', {status: 503, times: null});
  await botao(page, 'Finalizar').click();
  await expect(page.getByText(/^Não foi possível confirmar se a operação foi concluída/)).toBeVisible();
  // Counted before the line is repaired: "Recarregar" may only look the day up, so the number must
  // be the same afterwards.
  const enviados = (await server.control.received('postFinalizarEstagio')).length;
  await server.control.clearFaults();
  await botao(page, 'Recarregar').click();
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada!');
  expect(await server.control.received('postFinalizarEstagio')).toHaveLength(enviados);
  expect(await diasDe(server, 50101)).toMatchObject([{finalizado: true}]);
});

test('a start that arrives after its line has broken is not sent again', async ({page, server}) => {
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  // With `cut` the service holds no day, so the look-up finds nothing and the app reports an
  // error, unlike after a lost reply.
  await server.control.fault('postFrequenciaEstagio', {end: 'cut', times: null});
  await iniciar(page);
  await lerAviso(page, 'ERRO!', 'Ocorreu um erro ao enviar as informações!');
  const enviados = (await server.control.received('postFrequenciaEstagio')).length;
  await server.control.clearFaults();
  // Plays the late arrival by putting the day into the store directly. The date is written as
  // day/month/year in São Paulo's zone, so a machine running in another zone still plants today's
  // date.
  await server.control.add('', 'diasDeEstagio', {
    cdRa: ALUNA,
    nrContrato: 50101,
    frequencia: {dtFrequencia: new Date().toLocaleDateString('pt-BR', {timeZone: 'America/Sao_Paulo'})},
  });
  await botao(page, 'Iniciar').click();
  await lerAviso(page, 'SUCESSO!', SUCESSO);
  // The second press finds the planted day and reports success without another request.
  expect(await server.control.received('postFrequenciaEstagio')).toHaveLength(enviados);
});

/**
 * Puts the app in the background, moves both clocks and brings it back. The clocks have to change
 * in between, because the app takes the new hour on its return. `setSystemTime` fires no timers,
 * so the time away doesn't play out in the page.
 */
async function guardarCelular(page: Page, {control}: LocalServer, ate: string) {
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
  await control.setClock(ate);
  await page.clock.setSystemTime(ate);
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
}

test('a day begins and ends when and where the phone was taken out of the pocket, with what was typed before', async ({
  page,
  server,
  context,
}) => {
  const emCasa = '2026-03-10T07:10:00-03:00';
  await server.control.setClock(emCasa);
  await page.clock.install({time: emCasa});
  // The day starts away from the place of the internship; the position changes only just before
  // the phone is taken out again, so the stored latitude tells which of the two was used.
  await context.setGeolocation({latitude: -23.5, longitude: -51.9});
  // Drops `maximumAge`, because by the browser's own clock the first position is still recent.
  await page.addInitScript(() => {
    // `bind` keeps the geolocation object as `this`, which the browser's method requires when
    // called through a variable.
    const buscar = navigator.geolocation.getCurrentPosition.bind(navigator.geolocation);
    navigator.geolocation.getCurrentPosition = (...acoes) => buscar(acoes[0], acoes[1]);
  });
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  await botao(page, /Endereço padrão/).click();
  await page.getByLabel('Token **').fill(TOKEN);
  await context.setGeolocation({latitude: -23.4206, longitude: -51.9332});
  await guardarCelular(page, server, '2026-03-10T08:00:00-03:00');
  await expect(page.getByText(/^10\/03\/2026 08:00:\d\d$/)).toBeVisible();
  // Five minutes pass with the form open and no return to the app. The day is still stored with
  // 08:00, the hour taken when the phone came out, not that of the press.
  await page.clock.setSystemTime('2026-03-10T08:05:00-03:00');
  await botao(page, 'Iniciar').click();
  await lerAviso(page, 'SUCESSO!', SUCESSO);
  expect(await diasDe(server, 50101)).toMatchObject([{hrInicio: '08:00', lat: -23.4206}]);

  await botao(page, ESTAGIO).click();
  await botao(page, PRESENCA).click();
  const atividades = page.getByLabel('Atividades realizadas');
  await atividades.fill('Observação de aula');
  await fecharFolha(page, 'Hora de início');
  await botao(page, ESTAGIO).click();
  await botao(page, PRESENCA).click();
  await expect(atividades).toHaveValue('Observação de aula');
  // The notes must survive both ways of leaving: closing the sheet, checked just above, and
  // closing the whole app.
  await encerrarApp(page);
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  await expect(atividades).toHaveValue('Observação de aula');
  // The first position never arrives, so the app is still waiting for it at the next return.
  await page.evaluate(() => {
    // The replacement works for one call: it restores the previous function and answers nothing.
    // So the search at 10:00 hangs while the one at 12:00 can be served.
    const buscar = navigator.geolocation.getCurrentPosition;
    navigator.geolocation.getCurrentPosition = () => {
      navigator.geolocation.getCurrentPosition = buscar;
    };
  });
  await guardarCelular(page, server, '2026-03-10T10:00:00-03:00');
  // The hour has to move on even though the position is still outstanding, and the second return
  // must not be blocked by the first.
  await expect(page.getByText(/^10:00:\d\d$/)).toBeVisible();
  await guardarCelular(page, server, '2026-03-10T12:00:00-03:00');
  await expect(page.getByText(/^12:00:\d\d$/)).toBeVisible();
  await page.getByLabel('Token').fill(TOKEN);
  await botao(page, 'Finalizar').click();
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada!');
  expect(await diasDe(server, 50101)).toMatchObject([{hrFim: '12:00', dsAtividade: 'Observação de aula'}]);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Observação de aula');
});

test('a day whose start stayed in doubt until noon ends at noon, and keeps that time once it was pressed', async ({
  page,
  server,
}) => {
  const manha = '2026-03-10T08:00:00-03:00';
  await server.control.setClock(manha);
  await page.clock.install({time: manha});
  // Makes the look-up fail before the press, so the app can't confirm the result and offers
  // "Fechar". The press is passed as a function because it has to happen after the fault is set.
  // `clearFaults` also lifts the fault that the caller put on the sending request, so the next
  // attempt goes through.
  async function duvidarAte(ate: string, tocar: () => Promise<void>) {
    await server.control.fault('getFrequenciaDoAluno', {status: 503, times: null});
    await tocar();
    await botao(page, 'Fechar').waitFor();
    await guardarCelular(page, server, ate);
    await server.control.clearFaults();
    await botao(page, 'Fechar').click();
  }
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  await expect(page.getByText('Onde você está?')).toBeVisible();
  await server.control.fault('postFrequenciaEstagio', {end: 'lost', times: null});
  // The start is stored at 08:00 but stays unconfirmed until noon. After "Fechar" the app finds
  // the day begun and offers its end with the hour of the return, 12:00.
  await duvidarAte('2026-03-10T12:00:00-03:00', () => iniciar(page));
  await expect(page.getByText(/^12:00:\d\d$/)).toBeVisible();

  await page.getByLabel('Token').fill(TOKEN);
  // This time the end is not recorded, so it has to be sent again at 14:00. It must still carry
  // 12:00, the hour at which "Finalizar" was first pressed.
  await server.control.fault('postFinalizarEstagio', {end: 'cut', times: null});
  await duvidarAte('2026-03-10T14:00:00-03:00', () => botao(page, 'Finalizar').click());
  await botao(page, 'Finalizar').click();
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada!');
  expect(await diasDe(server, 50101)).toMatchObject([{hrInicio: '08:00', hrFim: '12:00'}]);
});

test('a start holds the view still; who leaves a silent one finds the day begun', async ({page, server}) => {
  await page.clock.install();
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  // The request is kept without an answer until `release`.
  await server.control.fault('postFrequenciaEstagio', {hold: true});
  await iniciar(page);
  // Going back before the request has reached the server would test an ordinary departure, so the
  // test waits for it here.
  await expect.poll(() => server.control.received('postFrequenciaEstagio')).toHaveLength(1);
  const voltar = page.getByText('Voltar', {exact: true});
  // While the start is under way, going back must not close the form; after `outlastHold` the same
  // step does leave it.
  await page.goBack();
  await expect(botao(page, 'Iniciar')).toBeVisible();
  await outlastHold(page);
  await page.goBack();
  // Entering again while the answer is still pending shows "Voltar". The release then brings the
  // notice and the end form, without a second start.
  await botao(page, PRESENCA).click();
  await expect(voltar).toBeVisible();
  await server.control.release();
  await lerAviso(page, 'SUCESSO!', SUCESSO);
  await expect(page.getByText('Hora de início')).toBeVisible();
  expect(await diasDe(server, 50101)).toHaveLength(1);
});

test('a shift whose end is refused past midnight can still be ended', async ({page, server}) => {
  const noite = '2026-03-10T23:50:00-03:00';
  await server.control.setClock(noite);
  await page.clock.install({time: noite});
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  await iniciar(page);
  await lerAviso(page, 'SUCESSO!', SUCESSO);
  await botao(page, ESTAGIO).click();
  await botao(page, PRESENCA).click();
  // The wrong token is typed before midnight and the press follows at 00:10, so the refusal comes
  // when the date has already changed.
  await page.getByLabel('Token').fill('ERRADO');

  await guardarCelular(page, server, '2026-03-11T00:10:00-03:00');
  await botao(page, 'Finalizar').click();
  await lerAviso(page, 'ERRO!', 'Ocorreu um erro ao enviar as informações! Token inválido');
  await page.getByLabel('Token').fill(TOKEN);
  // With the reply lost, success depends on looking the day up. That look-up has to find the day
  // of 10 March although it is already the 11th.
  await server.control.fault('postFinalizarEstagio', {end: 'lost', times: null});
  await botao(page, 'Finalizar').click();
  await lerAviso(page, 'SUCESSO!', 'Frequência registrada!');
  // An end of 00:10 would lie before the start at 23:50 on the same date, so the stored end is
  // 23:50.
  expect(await diasDe(server, 50101)).toMatchObject([{finalizado: true, hrFim: '23:50'}]);
});

test('a start that was under way when the app was closed is not sent again', async ({page, server}) => {
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  await server.control.fault('postFrequenciaEstagio', {hold: true});
  await iniciar(page);
  await expect.poll(() => server.control.received('postFrequenciaEstagio')).toHaveLength(1);
  // Opens the entry anew while the first start is unanswered. The service has no day yet, so the
  // app asks for the place as if nothing had happened.
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  await expect(page.getByText('Onde você está?')).toBeVisible();
  await server.control.release();
  // The held start has to be stored before the next press; otherwise the app would rightly find no
  // day and send another.
  await expect.poll(() => diasDe(server, 50101)).toHaveLength(1);
  await iniciar(page);
  await lerAviso(page, 'SUCESSO!', SUCESSO);
  expect(await server.control.received('postFrequenciaEstagio')).toHaveLength(1);
});

test('a second tap on "Iniciar" doesn’t end the day that another phone has begun', async ({page, server}) => {
  await page.goto(screenAddress('EstagioScreen'));
  await page.getByRole('tab', {name: 'Remunerado'}).click();
  await botao(page, /Agência Ponte de Talentos/).click();
  await botao(page, PRESENCA).click();
  await botao(page, /Endereço padrão/).click();
  // Another phone's start is planted after the form is open, so this page still offers "Iniciar".
  // A paid contract asks for no token to start, so nothing has to be typed before the taps.
  await server.control.add('', 'diasDeEstagio', {
    cdRa: ALUNA,
    nrContrato: 60101,
    frequencia: {
      idEstagioFrequenciaAluno: 9,
      dtFrequencia: `${new Date().toLocaleDateString('pt-BR', {timeZone: 'America/Sao_Paulo'})} 08:00`,
    },
  });
  // The spot is measured beforehand because the button disappears after the first tap. Clicking by
  // coordinates then hits whatever has taken its place, as a finger would.
  const {x, y, width, height} = (await botao(page, 'Iniciar').boundingBox())!;
  await tapAsOnPhone(page, async () => {
    // Four taps spaced by 250 ms reach at least 750 ms past the first, long enough for the end
    // form to appear under the finger.
    for (let toques = 0; toques < 4; toques++) {
      await page.mouse.click(x + width / 2, y + height / 2);
      await page.waitForTimeout(250);
    }
  });
  await expect(page.getByText('Hora de início')).toBeVisible();
  expect(await server.control.received('postFinalizarEstagio')).toEqual([]);
});

test('whoever goes on to something else while the position is sought is not interrupted by it', async ({
  page,
}) => {
  await page.addInitScript(() => {
    // Holds the position back until the test dispatches `achou`. The listeners are not removed, so
    // the second event answers the new search and calls the first one's callback again.
    navigator.geolocation.getCurrentPosition = encontrar =>
      addEventListener('achou', () =>
        encontrar({coords: {latitude: 1, longitude: 1}} as GeolocationPosition),
      );
  });
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  await expect(botao(page, PRESENCA)).toHaveAttribute('aria-busy', 'true');
  await botao(page, /Minhas frequências/).click();
  await expect(page.getByText('Não foi encontrado nenhuma frequência')).toBeVisible();
  // The position arrives while the history is open. It must neither pull her away from there nor
  // leave the button busy once she is back.
  await page.evaluate(() => dispatchEvent(new Event('achou')));
  await page.goBack();
  await expect(botao(page, PRESENCA)).toHaveAttribute('aria-busy', 'false');
  await botao(page, PRESENCA).click();
  await page.evaluate(() => dispatchEvent(new Event('achou')));
  await expect(page.getByText('Onde você está?')).toBeVisible();
});

test('a day that could not be looked up is looked up again', async ({page, server}) => {
  // Without `times` the fault hits a single reply, so "Recarregar" succeeds with no `clearFaults`.
  await server.control.fault('getFrequenciaDoAluno', {status: 500});
  await abrirEntrada(page, ESTAGIO, PRESENCA);
  await expect(page.getByText('Não foi possível carregar os dados da frequência.')).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('Onde você está?')).toBeVisible();
});

test.describe('a contract under another R.A.', () => {
  // Replaces the login of the other tests within this block; the same card name then leads to
  // contract 50201.
  test.use({login: {username: '983456-7', password: 'norvel123'}});
  test('a day that was started can be ended', async ({page, server}) => {
    await abrirEntrada(page, ESTAGIO, PRESENCA);
    await iniciar(page);
    await lerAviso(page, 'SUCESSO!', SUCESSO);
    await botao(page, ESTAGIO).click();
    await botao(page, PRESENCA).click();
    await page.getByLabel('Token').fill(TOKEN);
    await botao(page, 'Finalizar').click();
    await lerAviso(page, 'SUCESSO!', 'Frequência registrada!');
    expect(await diasDe(server, 50201)).toMatchObject([{finalizado: true}]);
  });
});

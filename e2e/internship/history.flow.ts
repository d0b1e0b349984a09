/*
 * Tests of the history of attendance days: correcting a day, opening one, filtering the list and
 * exporting it as a PDF. Each reaches the list through `abrirEntrada`, acts on the cards or
 * filters and compares the page with the requests the local server received, the stored day or the
 * file that was opened. They rely on days the server holds from the start, so the hours and counts
 * in the checks depend on that data.
 */
import type {EnvioFrequenciaEstagio, FrequenciaEstagio} from '../../App/api/gateway/frequenciaTypes';
import {content, opened} from '../downloads';
import {expect, outlastHold, pressEscape, test} from '../fixtures';
import {lerAviso} from '../lerAviso';
import {perderRecibo} from '../messaging/perderRecibo';
import {abrirEntrada, ALUNA, CONTRATO} from './passos';

test.use({login: {username: ALUNA, password: 'norvel123'}});

test('a day is corrected once, and keeps the place where it was', async ({page, server}) => {
  // Looks the same stored day up again on each call, so it can be compared before and after the
  // correction.
  const dia = async () =>
    (await server.control.get<{frequencia: FrequenciaEstagio}[]>('', 'diasDeEstagio'))
      .map(({frequencia}) => frequencia)
      .find(({idEstagioFrequenciaAluno}) => idEstagioFrequenciaAluno === 301);
  const antes = await dia();

  await abrirEntrada(page, /ESTÁGIO SUPERVISIONADO II/, /Minhas frequências/);
  const cartoes = page.getByRole('button', {name: /Helena Duarte/});
  // Days that can still be corrected are buttons: the last test counts five days in the list, four
  // are buttons here, and three remain once this one is corrected.
  await expect(cartoes).toHaveCount(4);
  await cartoes.last().click();
  await expect(page.getByText(`Data original da frequência: ${antes?.dtFrequencia}`)).toBeVisible();

  const editar = page.getByRole('button', {name: 'Editar', exact: true});
  // 07:00 lies before the start at 08:00, so the app refuses it itself and nothing is sent.
  await page.getByLabel('Hora fim').fill('0700');
  await editar.click();
  await lerAviso(page, 'ERRO!', 'A hora fim não pode ser menor que a hora início.');
  expect(await server.control.received('postFrequenciaEstagio')).toHaveLength(0);

  // "2570" becomes 25:70. That is later than the start, so it passes the app's check and reaches
  // the service, which refuses it.
  await page.getByLabel('Hora fim').fill('2570');
  await editar.click();
  await lerAviso(page, 'ERRO!', 'Ocorreu um erro ao atualizar as informações! Horário inválido');

  await page.getByLabel('Hora fim').fill('1130');
  // The confirmation of the next correction is lost on its way. The app must still report success,
  // and the requests below show 11:30 sent a single time.
  await perderRecibo(page, /send-frequency/);
  await editar.click();
  await lerAviso(page, 'SUCESSO!', 'Alteração realizada com sucesso!');
  await expect(page.getByRole('heading', {name: 'Minhas Frequências'})).toBeVisible();
  await expect(page.getByText('08:00 até 11:30')).toBeVisible();
  await expect(cartoes).toHaveCount(3);
  // Compares the whole record, not a part of it: apart from these three fields everything must be
  // as before, including the position.
  expect(await dia()).toEqual({
    ...antes,
    hrFim: '11:30',
    dsStatus: 'análise',
    flTemHistoricoAlteracoes: true,
  } satisfies Partial<FrequenciaEstagio>);
  // The refused 07:00 is absent, since it did not get as far as a request.
  const enviados = await server.control.received('postFrequenciaEstagio');
  expect(enviados.map(({body}) => (JSON.parse(body) as EnvioFrequenciaEstagio).hrFim)).toEqual([
    '25:70',
    '11:30',
  ]);
});

test('of two days tapped at once the second opens, with its own times and activities', async ({page}) => {
  await abrirEntrada(page, /ESTÁGIO SUPERVISIONADO II/, /Minhas frequências/);
  // `evaluate` doesn't wait for elements, so the cards must be there before it collects them.
  await expect(page.getByRole('button', {name: /Correção de provas/})).toBeVisible();
  // Clicks inside the page because Playwright would first wait for the second card to be free. One
  // animation frame lies between the clicks, so the first is already being handled when the second
  // comes.
  await page.evaluate(async () => {
    const dias = [...document.querySelectorAll<HTMLElement>('[role=button]')].filter(({textContent}) =>
      textContent.includes('Helena Duarte'),
    );
    dias[0].click();
    await new Promise(requestAnimationFrame);
    dias[1].click();
  });
  // This text belongs to the second card; the first day's activities here would mean that the two
  // got mixed.
  await expect(page.getByLabel('Atividades realizadas')).toHaveValue('Acompanhamento das aulas do 6º ano.');
});

test('whoever leaves while a correction is on its way finds the corrected day', async ({page, server}) => {
  await page.clock.install();
  const historico = page.getByRole('heading', {name: 'Minhas Frequências'});
  await abrirEntrada(page, /ESTÁGIO SUPERVISIONADO II/, /Minhas frequências/);
  await page.getByRole('button', {name: /Correção de provas/}).click();
  await page.getByLabel('Hora fim').fill('1130');
  await server.control.fault('postFrequenciaEstagio', {hold: true});
  await page.getByRole('button', {name: 'Editar', exact: true}).click();
  await expect.poll(() => server.control.received('postFrequenciaEstagio')).toHaveLength(1);
  // Once the hold has been outlasted, the first Escape closes the correction and the second leaves
  // the history.
  await outlastHold(page);
  await pressEscape(page);
  await expect(page.getByText('Editar frequência')).toBeHidden();
  await pressEscape(page);
  await expect(historico).toBeHidden();

  await page.getByRole('button', {name: /Minhas frequências/}).click();
  await expect(historico).toBeVisible();
  // The history is open again before the answer comes, so the list on screen has to change to
  // 11:30 by itself.
  await server.control.release();
  await lerAviso(page, 'SUCESSO!', 'Alteração realizada com sucesso!');
  await expect(page.getByText('08:00 até 11:30')).toBeVisible();
});

test('the days that a filter shows go into a PDF', async ({page, server}) => {
  await server.control.fault('getFrequenciaDoAluno', {status: 500});
  await abrirEntrada(page, /ESTÁGIO SUPERVISIONADO II/, /Minhas frequências/);
  await expect(page.getByText('Ocorreu um erro ao carregar as frequências')).toBeVisible();
  await page.getByRole('button', {name: 'Recarregar'}).click();
  await expect(page.getByText('Helena Duarte')).toHaveCount(5);

  const falta = page.getByRole('checkbox', {name: 'Falta'});
  const exportar = page.getByRole('button', {name: 'exportar .pdf'});
  await falta.click();
  await expect(page.getByText('08:00 até --')).toBeVisible();
  // A denied storage permission combined with system version 12 makes the export stop with a
  // message.
  const semArmazenamento = {
    permissions: {'android.permission.WRITE_EXTERNAL_STORAGE': 'denied'},
    device: {systemVersion: '12'},
  } as const;
  // The values travel as an argument because a function run in the page can't see the test's
  // variables; `void` keeps the assignment from being returned.
  await page.evaluate(values => void (globalThis.norvelPort!.values = values), semArmazenamento);
  await exportar.click();
  await expect(page.getByText('É necessário que o Norvel tenha permissões de armazenamento')).toBeVisible();
  // Emptying the values lifts the denial, and the same button then produces the file.
  await page.evaluate(() => void (globalThis.norvelPort!.values = {}));
  await exportar.click();
  const nome = `contrato_${CONTRATO}.pdf`;
  await expect.poll(() => opened(page)).toEqual([nome]);
  expect(await content(page, nome)).toContain(`Contrato ${CONTRATO}`);

  // The second click removes the last chosen filter, which leaves no days instead of all of them,
  // and with no days there is no export.
  await falta.click();
  await expect(
    page.getByText('Não foi encontrado nenhuma frequência com os filtros selecionados'),
  ).toBeVisible();
  await expect(exportar).toHaveCount(0);
  await page.getByRole('button', {name: 'Recarregar'}).click();
  await expect(page.getByText('Helena Duarte')).toHaveCount(5);
  await expect(page.getByRole('checkbox', {name: 'Todos'})).toBeChecked();
});

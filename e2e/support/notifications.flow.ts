/*
 * Checks the two tabs of the notifications screen, which load from separate requests and must not
 * share their errors. One request fails while the other is held, then each is let through in turn.
 * Other tests replace the student's data on the server before the screen opens, with a hundred
 * events or with none.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {eventosDe, expect, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

test('events and activities fail and load apart from each other, and a row opens its subject', async ({
  page,
  server,
}) => {
  await server.control.fault('getNotificacoesEventos', {status: 500});
  await server.control.fault('getNotificacoesAtividades', {hold: true});
  await page.goto(screenAddress('NotificacaoScreen'));
  await expect(page.getByText('Não foi possível carregar suas notificações.')).toBeVisible();
  await page.getByRole('tab', {name: 'Atividades'}).click();
  // The activities are still held here, so an error shown now could only be that of the events.
  await expect(page.getByText('Não foi possível carregar as atividades.')).toHaveCount(0);
  await server.control.release();
  await expect(page.getByText('Próxima atividade encerra em 3 dias')).toBeVisible();
  // With the events in it, the address could become too long.
  const [{path}] = await server.control.received('getNotificacoesAtividades');
  expect(path).toMatch(/\/notificacoes\/$/);

  await page.getByRole('tab', {name: 'Notificações'}).click();
  await page.getByRole('button', {name: 'Recarregar'}).click();
  await expect(page.getByText('Último dia')).toBeVisible();
  await expect(page.getByText(/^Para solicitar, acesse o Norvel pelo navegador\./)).toHaveCount(1);

  // An empty answer with status 200 must count as a failure: the student stays on the list and
  // reads why. The fault is used up by this tap, so the next one opens the subject.
  await server.control.fault('getDisciplinasByShortname', {status: 200, body: ''});
  await page.getByRole('button', {name: /PROVA BIMESTRAL/}).click();
  await expect(page.getByText('Não foi possível buscar informações da disciplina')).toBeVisible();
  await expect(page).toHaveURL(/NotificacaoScreen/);

  await page.getByRole('button', {name: /PROVA BIMESTRAL/}).click();
  await expect(page).toHaveURL(/DisciplinaScreen/);
  await expect(page.getByText('CÁLCULO I').filter({visible: true}).first()).toBeVisible();
  await expect.poll(() => eventosDe(server, 'NotificacoesEAtividadesScreen')).toEqual(['ACESSO A TELA']);
});

test('of a hundred events only those around the ones in sight are drawn', async ({page, server}) => {
  const eventos = Array.from({length: 100}, (_, posicao) => ({nmDisciplina: `DISCIPLINA ${posicao + 1}`}));
  await server.control.set('123456-7', 'notificacoes', eventos);
  await page.goto(screenAddress('NotificacaoScreen'));
  const linhas = page.getByRole('button', {name: /^DISCIPLINA/});
  await expect(linhas.first()).toContainText('DISCIPLINA 1');
  // Fewer than 50 of the 100 rows may exist in the page, so the last one can't be found before
  // scrolling.
  expect(await linhas.count()).toBeLessThan(50);
  await linhas.first().hover();
  // Rows are added while scrolling, and one turn of the wheel may not reach the end. The short
  // timeout inside lets `toPass` scroll again instead of waiting long for a row that isn't there.
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(linhas.filter({hasText: 'DISCIPLINA 100'})).toBeInViewport({timeout: 1000});
  }).toPass();
});

test('a student for whom nothing waits reads so', async ({page, server}) => {
  await server.control.set('123456-7', 'notificacoes', []);
  await server.control.set('123456-7', 'atividadesAFazer', []);
  await page.goto(screenAddress('NotificacaoScreen'));
  await expect(page.getByText('Sem notificações no momento.')).toBeVisible();
  await page.getByRole('tab', {name: 'Atividades'}).click();
  await expect(page.getByText('Sem atividades disponíveis no momento.')).toBeVisible();
  // An empty list is no failure, so nothing offers to load it again.
  await expect(page.getByRole('button', {name: 'Recarregar'})).toHaveCount(0);
});

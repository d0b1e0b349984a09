/*
 * Takes a graduate through signing the graduation minutes and opening the digital diploma. One
 * login still has to sign, one has a diploma that needs no signature, and one has no diploma yet.
 * The tests compare two views of the server: the requests it received and the acceptances it
 * stored. Holding or refusing the signature request shows that a signature is neither lost nor
 * given twice.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {LocalServer} from '../../local-server/start';
import {expect, outlastHold, tapTwice, test} from '../fixtures';

const RECUSA = {message: 'Serviço indisponível'};
/**
 * The zone is fixed so that the machine's own zone does not shift the day: 01:00 UTC on 19/12 is
 * still 18/12 in São Paulo.
 */
const hoje = () => new Date().toLocaleDateString('pt-BR', {timeZone: 'America/Sao_Paulo'});
const login = (username: string) => ({login: {username, password: 'norvel123'}});
const abrir = (page: Page) => page.goto(screenAddress('DiplomaDigitalScreen', undefined));
const assinar = (page: Page) => page.getByRole('radio', {name: 'ASSINAR'});
const confirmar = (page: Page) => page.getByRole('button', {name: 'Confirmar'});
/**
 * Reads the stored acceptances; a refused request counts as received but leaves nothing here.
 */
const aceites = ({control}: LocalServer) => control.get('823456-3', 'aceites');

test.describe('with a diploma whose minutes are to be signed', () => {
  test.use(login('823456-3'));

  test('the minutes are signed once, then the diploma opens', async ({page, server, context}) => {
    await page.goto(screenAddress('ColacaoGrauScreen', undefined));
    await page.getByRole('button', {name: '🎓 Diploma Digital'}).click();
    await expect(
      page.getByText(
        'O(a) aluno(a) REGINA MOTA FALCÃO, Registro Acadêmico n°823456-3, concluiu o CURSO Direito no ' +
          'ano/semestre 2020/2, e assina a presente ata de colação de grau realizada em 18/12/2020.',
      ),
    ).toContainText(`Vila Drovena, ${hoje()}`);
    await expect(confirmar(page)).toHaveCount(0);
    await assinar(page).click();
    await confirmar(page).waitFor();
    // A second click on the chosen option takes the choice back, unlike a plain HTML radio, and
    // the confirm button goes with it. Waiting for that button first makes sure the earlier click
    // has taken effect.
    await assinar(page).click();
    await expect(confirmar(page)).toHaveCount(0);

    await assinar(page).click();
    // The answer is held so that the second tap falls while the first request is still open. The
    // button must then be busy and the server must have one request.
    await server.control.fault('aceiteNomeAta', {hold: true});
    await tapTwice(confirmar(page));
    await expect.poll(async () => (await server.control.received('aceiteNomeAta')).length).toBe(1);
    await expect(page.getByRole('button', {name: 'Confirmar'})).toHaveAttribute('aria-busy', 'true');
    await server.control.release();
    await expect(page.getByText(`Ata assinada no dia ${hoje()}`)).toBeVisible();
    expect(await aceites(server)).toHaveLength(1);

    // The diploma opens in a new page of the context, so the wait has to begin before the press.
    const pagina = context.waitForEvent('page');
    await page.getByRole('button', {name: 'Acessar diploma'}).click();
    for (const campo of ['Aluno: 823456-3', 'Curso: EGRAD_DIR', 'Status: 2', 'Via: 1'])
      await expect((await pagina).getByText(campo)).toBeVisible();
    await page.getByRole('button', {name: 'Voltar'}).click();
    await expect(page.getByText('Requisitos Para Colação')).toBeVisible();
  });

  test('a refused signature can be given again; one that the server has counts', async ({page, server}) => {
    const {fault} = server.control;
    // When the check for an earlier signature fails, the question is still asked.
    await fault('validaAceite', {status: 500, body: RECUSA});
    await abrir(page);
    await assinar(page).click();
    await fault('aceiteNomeAta', {status: 500, body: RECUSA});
    await confirmar(page).click();
    await expect(page.getByText('Ocorreu um erro!')).toBeVisible();
    await expect(page.getByText('Por favor, tente novamente.')).toBeVisible();
    // The choice stays after the refusal, so 'Confirmar' can be pressed again directly.
    await expect(assinar(page)).toBeChecked();
    expect(await aceites(server)).toHaveLength(0);

    // Puts an acceptance on the server between the two attempts, as if the signature had been
    // stored after all. Its own date, 06/05/2021, tells it apart from one signed today.
    await server.control.add('823456-3', 'aceites', {
      nmAceite: 'ACEITE_NOME_ATA_DIPLOMA',
      dhInsert: '2021-05-06T09:00:00',
    });
    await confirmar(page).click();
    await expect(page.getByText('Ata assinada no dia 06/05/2021')).toBeVisible();
    // The single request is the refused one: the second confirmation found the stored acceptance
    // and sent no new signature.
    expect(await server.control.received('aceiteNomeAta')).toHaveLength(1);
  });

  test('whoever comes back while the signature is on its way is not asked again', async ({page, server}) => {
    // Playwright's clock has to be installed before the page loads, or the page could already hold
    // real timers.
    await page.clock.install();
    await page.goto(screenAddress('ColacaoGrauScreen', undefined));
    const diploma = page.getByRole('button', {name: '🎓 Diploma Digital'});
    await diploma.click();
    await assinar(page).click();
    await server.control.fault('aceiteNomeAta', {hold: true});
    await confirmar(page).click();
    // Leaving the screen makes sense just after the request has reached the server; sooner, there
    // might be no signature on its way.
    await expect.poll(async () => (await server.control.received('aceiteNomeAta')).length).toBe(1);
    await outlastHold(page);
    await page.getByRole('button', {name: 'Voltar'}).click();
    await diploma.click();
    // On return the held request still counts, so the screen shows progress in place of the
    // question.
    await expect(page.getByRole('progressbar', {name: 'Carregando'})).toBeVisible();
    await expect(assinar(page)).toHaveCount(0);
    await server.control.release();
    await page.getByRole('button', {name: 'OK', exact: true}).click();
    await expect(page.getByText(`Ata assinada no dia ${hoje()}`)).toBeVisible();
    expect(await aceites(server)).toHaveLength(1);
  });

  // Each pair names a request and how it fails: a cut connection, a 503, a 429, or a 403 with an
  // HTML page. These must lead to an error with a reload, not to the text for graduates without a
  // diploma, which a 404 brings up in the last group.
  for (const [pedido, fim] of [
    ['getStatusConclusao', {end: 'cut'}],
    ['findByAlunoAndCdCurso', {status: 503, body: RECUSA}],
    ['findByAlunoAndCdCurso', {status: 429, body: RECUSA}],
    ['findByAlunoAndCdCurso', {status: 403, body: '<html>Em manutenção</html>'}],
  ] as const) {
    test(`${pedido} without a proper answer (${JSON.stringify(fim)}) hides no diploma`, async ({
      page,
      server,
    }) => {
      // With times set to null the fault stays until clearFaults, so it has to be cleared before
      // reloading.
      await server.control.fault(pedido, {...fim, times: null});
      await abrir(page);
      await expect(page.getByText('Ocorreu um problema ao carregar os dados')).toBeVisible();
      await server.control.clearFaults();
      await page.getByRole('button', {name: 'Recarregar'}).click();
      await expect(assinar(page)).toBeVisible();
    });
  }
});

test.describe('with a diploma from before the minutes', () => {
  test.use(login('843456-0'));

  test('it opens without a question', async ({page, server}) => {
    await abrir(page);
    await expect(page.getByRole('button', {name: 'Acessar diploma'})).toBeVisible();
    await expect(page.getByText('Ata assinada no dia')).toHaveCount(0);
    // For this diploma the server must not even be asked whether the minutes were signed.
    expect(await server.control.received('validaAceite')).toEqual([]);
  });
});

test.describe('without a diploma', () => {
  test.use(login('853456-4'));

  test('graduates read when there will be one', async ({page, server}) => {
    // The first opening meets this 404 and uses it up; the second reads the server's own answer
    // for this login. Both must end in the same text.
    await server.control.fault('findByAlunoAndCdCurso', {status: 404, body: RECUSA});
    await abrir(page);
    await expect(page.getByText('Seja bem-vindo à área exclusiva para alunos formados.')).toBeVisible();
    await abrir(page);
    await expect(page.getByText('Seja bem-vindo à área exclusiva para alunos formados.')).toBeVisible();
  });
});

/*
 * Takes students with different open rules through the rules screen that stands between the
 * sign-in and the home screen. Each group signs in as another student, whose rules decide what is
 * offered: advice to put off, a form, a contract, a survey or a page outside the app. The flows
 * change rules and faults through the server's control object and then read back what the app has
 * sent, logged or opened. A held request has to be released within the flow, since the checks
 * after it depend on its late answer.
 */
import type {Page} from '@playwright/test';

import {regrasProntas} from '../../local-server/main/accessRules';
import type {Evento} from '../../local-server/main/account/usageLog';
import type {LocalServer} from '../../local-server/start';
import {boxOf, expect, phoneBack, readPort, sairEVoltar, tapAsOnPhone, test} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const login = (username: string) => ({login: {username, password: 'norvel123'}});

/**
 * Gives the usage events of the rules screen by type, in the order the server holds them. Callers
 * poll it, because an event can arrive after the screen has already changed.
 */
async function eventosDasRegras({control}: LocalServer) {
  const eventos = await control.get<Evento[]>('', 'eventos');
  return eventos
    .filter(({cdTela}) => cdTela === 'RegrasAcessoScreen')
    .map(({idTipoEvento}) => idTipoEvento.dsTipoEvento);
}

test.describe('an advice and a mandatory rule', () => {
  test.use(login('523456-3'));

  test('nobody gets past the mandatory rule', async ({page, server}) => {
    await page.goto('/');
    await expect(page.getByText('1/2')).toBeVisible();
    await expect(page.getByRole('heading')).toHaveText('Pesquisa de satisfação');
    // One mandatory rule takes the button away for the advice at 1/2 as well.
    await expect(button(page, 'Ignorar avisos')).toHaveCount(0);

    await button(page, 'Próximo').click();
    await expect(page.getByRole('heading')).toHaveText('Atualização cadastral *');
    await expect(page.getByText('* Preenchimento obrigatório')).toBeVisible();
    await expect(page.getByText('2/2')).toBeVisible();

    await button(page, 'Ok, vamos lá!').click();
    await expect(page).toHaveURL(/AtualizarDadosScreen/);
    // phoneBack gives true on the form, from which it returns to rule 2/2, and false on the rules
    // screen, which stays open until Sair.
    expect(await phoneBack(page)).toBe(true);
    await expect(page.getByText('2/2')).toBeVisible();
    expect(await phoneBack(page)).toBe(false);

    await button(page, 'Sair').click();
    await expect(page).toHaveURL(/LoginScreen/);
    await expect.poll(() => eventosDasRegras(server)).toEqual(['ACESSO A TELA', 'CANCELOU']);
  });

  test('a return to the app stays at the rule in sight, and lets in whoever has fulfilled all on the website', async ({
    page,
    server: {control},
  }) => {
    await page.goto('/');
    await button(page, 'Próximo').click();
    await expect(page.getByText('2/2')).toBeVisible();
    // The new third rule shows that the return has loaded the rules again: 2/2 becomes 2/3 with
    // the same heading, so the place is kept instead of starting over at 1/3.
    await control.add('523456-3', 'regras', regrasProntas.avaliacaoInstitucional);
    await sairEVoltar(page);
    await expect(page.getByText('2/3')).toBeVisible();
    await expect(page.getByRole('heading')).toHaveText('Atualização cadastral *');

    await control.set('523456-3', 'regras', []);
    await sairEVoltar(page);
    await expect(page).toHaveURL(/HomeScreen/);
  });
});

test.describe('advice only', () => {
  test.use(login('533456-7'));

  test('may be put off', async ({page, server}) => {
    await page.goto('/');
    await button(page, 'Próximo').click();
    await expect(page.getByText('2/2')).toBeVisible();
    // The second tap hits the screen while it closes.
    const {x, y} = await boxOf(button(page, 'Ignorar avisos'));
    // Taps a position measured beforehand. A click on the locator would wait for the button, which
    // may be gone by the second tap.
    const tap = () => page.touchscreen.tap(x + 20, y + 20);
    await tapAsOnPhone(page, async () => {
      await tap();
      await tap();
    });
    await expect(page).toHaveURL(/HomeScreen/);
    // One IGNOROU for two taps: the second one must not be logged as another decision.
    await expect.poll(() => eventosDasRegras(server)).toEqual(['ACESSO A TELA', 'IGNOROU']);
  });
});

test.describe('a contract to sign', () => {
  test.use(login('573456-1'));

  test('one that was sent waits for its signature', async ({page, server}) => {
    const contrato = {status: 'Aguardando', dtExpiracao: '2099-12-31T23:59:59'};
    // The far expiry date keeps the contract waiting rather than expired whenever the flow runs.
    await server.control.set('573456-1', 'contrato', contrato);
    await page.goto('/');
    await expect(page.getByRole('link', {name: 'Central de Atendimento Drovenalia'})).toBeVisible();
    await button(page, 'Ok, vamos lá!').click();
    await expect(page).toHaveURL(/Aguardando/);
  });

  test('a late answer opens nothing once the student has left', async ({page, server}) => {
    await server.control.fault('getStatusDocumentacaoAssinatura', {hold: true});
    await page.goto('/');
    await button(page, 'Ok, vamos lá!').click();
    await expect(button(page, 'Ok, vamos lá!')).toBeDisabled();
    await button(page, 'Sair').click();
    await expect(page).toHaveURL(/LoginScreen/);
    await server.control.release();
    const pedidos = () => server.control.received('getStatusDocumentacaoAssinatura');
    await expect.poll(pedidos).toMatchObject([{status: 200}]);
    // The login is already in sight, so the check below would pass at once; the 300 ms give a
    // wrong navigation the time to happen.
    await page.waitForTimeout(300);
    await expect(page).toHaveURL(/LoginScreen/);
  });
});

test.describe('the satisfaction survey', () => {
  test.use(login('553456-4'));

  test('keeps its answers until the server has them, and releases its rule', async ({page, server}) => {
    await page.goto('/');
    await button(page, 'Ok, vamos lá!').click();
    await expect(button(page, 'Continuar')).toBeDisabled();
    // A score of 0 has to count as an answer, not as a missing one.
    await page.getByRole('radio', {name: 'Nota 0'}).click();
    await expect(page.getByText('opção selecionada: 0')).toBeVisible();
    await page.getByRole('radio', {name: 'Não'}).click();

    await server.control.fault('postQuizNps', {status: 500});
    await button(page, 'Continuar').click();
    await expect.poll(() => server.control.received('postQuizNps')).toHaveLength(1);
    await expect(button(page, 'Continuar')).toBeEnabled();
    await expect(page.getByText('opção selecionada: 0')).toBeVisible();

    await perderRecibo(page, /\/quiz-nps/);
    await button(page, 'Continuar').click();
    const aviso = page.getByRole('alertdialog');
    await expect(aviso).toContainText('Pesquisa respondida com sucesso!');
    await expect(aviso).toContainText('Agradecemos sua participação em nossa pesquisa!');
    await expect(page).toHaveURL(/HomeScreen/);
    // The first entry is the sending that got the 500; the second is the one that released the
    // rule. Its 0 and false have to be sent as values and not left out.
    const [, enviada] = await server.control.received('postQuizNps');
    expect(JSON.parse(enviada.body)).toEqual({
      nrNota: 0,
      dsOpcaoSelecionada: false,
      cdQuestionario: 'QUIZ_NPS_2026',
      dsOrigemConsulta: 'APP_NORVEL',
    });
    expect(await server.control.get('553456-4', 'regras')).toEqual([]);
  });

  test('releases its rule also when the student has gone back before the server has it', async ({
    page,
    server,
  }) => {
    await server.control.fault('postQuizNps', {hold: true});
    // Installed before the page loads, so that the app's timers run on the clock that is moved
    // forward below.
    await page.clock.install();
    await page.goto('/');
    await button(page, 'Ok, vamos lá!').click();
    await page.getByRole('radio', {name: 'Nota 9'}).click();
    await button(page, 'Continuar').click();
    await expect.poll(() => server.control.received('postQuizNps')).toHaveLength(1);
    await page.clock.fastForward(20_000);
    // Going back has no effect until the app has noticed that the 20 seconds are over.
    await expect(async () => {
      await phoneBack(page);
      await expect(page.getByText('1/1')).toBeVisible({timeout: 3000});
    }).toPass();
    // The survey is stored from here on; the rules screen has to notice this and let the student
    // in without another tap.
    await server.control.release();
    await expect(page).toHaveURL(/HomeScreen/);
  });

  test('its back arrow asks for the rules again', async ({page}) => {
    await page.goto('/');
    await button(page, 'Ok, vamos lá!').click();
    await button(page, 'Voltar').click();
    await expect(page.getByText('1/1')).toBeVisible();
  });
});

test.describe('the institutional evaluation', () => {
  test.use(login('563456-8'));

  const paginas = async (page: Page) =>
    (await readPort(page)).filter(({port}) => port === 'links').map(({args}) => String(args[0]));

  test('opens outside the app with its voucher; with it closed, nothing is asked for', async ({
    page,
    server,
  }) => {
    await server.control.change('', 'servicos', {EXIBIR_CPA: true});
    await page.goto('/');
    await button(page, 'Ok, vamos lá!').click();
    await expect(page).toHaveURL(/HomeScreen/);
    expect(await paginas(page)).toEqual([expect.stringMatching(/\/portal\/#!\/cpa\/validate\/VCH2026A1$/)]);

    await server.control.change('', 'servicos', {EXIBIR_CPA: false});
    // A fresh load also starts a new record of port calls, so the list at the end is empty
    // although a page was opened before.
    await page.goto('/');
    await button(page, 'Ok, vamos lá!').click();
    await expect(page.getByText('Indisponibilidade')).toBeVisible();
    await expect(
      page.getByText('A CPA está fora do período no momento, por favor, tente novamente mais tarde.'),
    ).toBeVisible();
    await expect(page).toHaveURL(/HomeScreen/);
    // The one request comes from the first pass; with EXIBIR_CPA off, the app stops before it asks
    // again.
    expect(await server.control.received('getParametroQuestionarioCpa')).toHaveLength(1);
    expect(await paginas(page)).toEqual([]);
  });
});

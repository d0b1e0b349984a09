/*
 * Opens the welcome and the orientation pages of several students and checks what the frame shows
 * and where the ways in and out lead. The student's login decides which variant appears: an
 * embedded page, a video player or no page at all. Loading is made to fail once in the first two
 * groups of steps, so that the reload button has to bring the content.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {dark, expect, test} from '../fixtures';
import {botao} from './espaco';

/**
 * Returns an options object, which goes to test.use directly or is spread together with others.
 */
const as = (username: string) => ({login: {username, password: 'norvel123'}});

test.describe('the welcome to distance learning', () => {
  test.use(as('473456-1'));

  test('shows its page in full height, and an activity finished there reads so afterwards', async ({
    page,
    server,
  }) => {
    // Only the first request fails, so "Recarregar" succeeds without the fault being cleared.
    await server.control.fault('listarStatusQuestionarios', {status: 500});
    await page.goto('/');
    await page.getByRole('button', {name: 'Conheça o seu curso EAD'}).click();
    await expect(page.getByText('Não foi possível carregar as atividades, tente novamente.')).toBeVisible();
    // While the activities are missing, the page isn't embedded either.
    await expect(page.locator('iframe')).toHaveCount(0);
    await botao(page, 'Recarregar').click();

    await expect(page.frameLocator('iframe').getByText('Olá, calouro!')).toBeVisible();
    await expect(page.getByRole('heading', {name: 'Quer ganhar horas complementares?'})).toBeVisible();
    await expect(
      page.getByText(
        'Chegamos ao final da nossa Ambientação, e eu te convido a realizar as atividades propostas abaixo para ganhar 4 horas complementares. Vamos lá?',
      ),
    ).toBeVisible();
    // The frame has to grow to the full height of its page, which is known only after loading,
    // hence the polling. Until there is a box, the value is undefined and the poll goes on.
    await expect.poll(async () => (await page.locator('iframe').boundingBox())?.height).toBe(2400);
    // Neither the reload above nor the change of height may fetch the embedded page a second time.
    expect(await server.control.received('/bem-vindo')).toHaveLength(1);

    // The name goes on with state and date, so only its start is matched. The locator is looked up
    // anew at each use and therefore still finds the button once its state has changed.
    const atividade = page.getByRole('button', {name: /^CONHEÇA O SEU CURSO/});
    await expect(atividade).toContainText(/Pendente.*Disponível até \d\d\/\d\d\/\d{4} \d\d:\d\d$/);
    await expect(page.getByText('Concluído - Feedback disponível!')).toBeVisible();
    await atividade.click();
    await page.getByRole('button', {name: 'Questão 1,'}).click();
    await page.getByRole('radio').first().click();
    await botao(page, 'Responder').click();
    await botao(page, 'Finalizar').click();
    await botao(page, 'Confirmar').click();
    await expect(page.getByText('PARABÉNS!')).toBeVisible();
    await expect(page.getByText('Questionário finalizado')).toBeVisible();
    await botao(page, 'OK').click();
    await botao(page, 'Voltar').click();
    // The student came back without loading the page again, so the list must have taken up the new
    // state by itself.
    await expect(atividade).toContainText('Concluído');
  });
});

test.describe('the orientation of a medical course', () => {
  const abrir = screenAddress('AmbientacaoGenericaScreen');

  test.describe('that comes second', () => {
    // The dark setting belongs to this test: the notice about dark mode is expected at its end.
    test.use({...as('483456-4'), ...dark});
    test('opens from Home, and can be asked for again', async ({page, server}) => {
      await server.control.fault('findAmbientacaoByCdCurso', {status: 500});
      await page.goto('/');
      await page.getByRole('button', {name: 'Conheça sua Pós Médica'}).click();
      await expect(page.getByText('Não foi possível carregar as informações.')).toBeVisible();
      await botao(page, 'Recarregar').click();
      await expect(page.frameLocator('iframe').getByText('Ambientação de Cardiologia')).toBeVisible();
      await expect(
        page.getByText('Este serviço é externo e pode não se adequar corretamente no modo escuro'),
      ).toBeVisible();
    });
  });

  test.describe('on YouTube', () => {
    test.use(as('383456-0'));
    test('shows the player', async ({page}) => {
      await page.goto(abrir);
      // Only the frame's source is compared, so no video has to be played.
      await expect(page.locator('iframe')).toHaveAttribute('srcdoc', /EXEMPLO_M01/);
    });
  });

  test.describe('without a page', () => {
    test.use(as('393456-3'));
    test('gives way to the welcome, from where the student comes back to Home', async ({page}) => {
      await page.goto('/');
      await page.getByRole('button', {name: 'Conheça sua Pós Médica'}).click();
      // There is nothing to embed, so the app moves on to the welcome.
      await expect(page).toHaveURL(/ConhecaEadGradScreen/);
      await botao(page, 'Voltar').click();
      // Going back must skip the empty orientation, which would lead straight to the welcome
      // again. Home may show its own name or just the root address.
      await expect(page).toHaveURL(/HomeScreen|\/$/);
    });
  });
});

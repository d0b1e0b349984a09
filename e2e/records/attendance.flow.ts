import {screenAddress} from '../../App/core/navigation/screenAddress';
import {drag, eventosDe, expect, pressEscape, test} from '../fixtures';

test.describe('in person', () => {
  test.use({login: {username: '223456-1', password: 'norvel123'}});

  test('absences and class days; the days of one subject never show under another', async ({
    page,
    server,
  }) => {
    await page.goto(screenAddress('FrequenciaScreen', undefined));
    await expect(page.getByText('7.5/3')).toBeVisible();
    await server.control.fault('getFrequenciaPresencial', {hold: true});
    await page.getByRole('button', {name: /Direito Civil/}).click();
    await expect(page.getByText('Carregando...', {exact: true})).toBeVisible();
    await pressEscape(page);
    await expect(page.getByText('Carregando...', {exact: true})).toBeHidden();
    await page.getByRole('button', {name: /Palestras/}).click();
    await server.control.release();
    await expect(
      page.getByText('Não há frequências lançadas para esta disciplina no momento.'),
    ).toBeVisible();
    await pressEscape(page);

    await page.getByRole('button', {name: /Direito Civil/}).click();
    await expect(page.getByText('Aula do 1  ministrada no dia 10/03/2025')).toBeVisible();
    await expect(page.getByText('Faltou')).toHaveCount(1);
  });
});

test.describe('without a network', () => {
  test.use({
    login: {username: '223456-1', password: 'norvel123'},
    allowedErrors: [/ERR_INTERNET_DISCONNECTED/],
  });

  test('pulled down without a network, the cards stay', async ({page, context}) => {
    await page.goto(screenAddress('FrequenciaScreen', undefined));
    await expect(page.getByText('7.5/3')).toBeVisible();
    await context.setOffline(true);
    await drag(page, [200, 130], [0, 200]);
    // Releasing the mouse also opens a card's sheet, which shows the same message.
    await expect(page.getByText('Ocorreu um problema ao carregar os dados').first()).toBeVisible();
    await expect(page.getByText('7.5/3')).toBeVisible();
  });
});

test.describe('at a distance', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('classes watched, and when', async ({page, server}) => {
    await page.goto(screenAddress('FrequenciaScreen', undefined));
    await page.getByRole('button', {name: 'Conceitual'}).click();
    await expect(page.getByText('Outros', {exact: true})).toBeVisible();
    await page.getByRole('button', {name: /Cálculo I/}).click();
    await expect(page.getByText('Data acesso: 10/03/2026 21:40:12')).toBeVisible();
    await expect
      .poll(() => eventosDe(server, 'FrequenciaScreen'))
      .toEqual(['ACESSO A TELA', 'CLICOU | ACESSOU DETALHE FREQUENCIA | CALC1_51_2026']);
  });
});

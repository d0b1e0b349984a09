import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, pressEscape, test} from '../fixtures';

const falha = 'Ocorreu um problema ao carregar os dados';

test.describe('report card', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('a failed load and failed details can be tried again; without a grade there are no details', async ({
    page,
    server,
  }) => {
    await server.control.fault('getNotasEad', {status: 500});
    await page.goto(screenAddress('NotasScreen', undefined));
    await expect(page.getByText(falha)).toBeVisible();
    await expect(page.getByText('Não há notas lançadas no momento.')).toBeHidden();
    await page.getByRole('button', {name: 'Recarregar'}).click();
    await expect(page.getByText('Nota: 8.5')).toBeVisible();
    await expect(page.getByRole('button', {name: /ALGORITMOS/})).toHaveCount(0);

    await server.control.fault('getNotasDetalhes', {status: 500});
    await page.getByRole('button', {name: /CÁLCULO I/}).click();
    await expect(page.getByText('Ocorreu um erro ao carregar os detalhes da disciplina.')).toBeVisible();
    await page.getByRole('button', {name: 'Recarregar'}).click();
    await expect(page.getByText('av1 - prova objetiva')).toBeVisible();
  });

  test('the curriculum, series by series', async ({page}) => {
    await page.goto(screenAddress('MatrizCurricularScreen', undefined));
    await page.getByRole('button', {name: 'Série 2'}).click();
    await expect(page.getByText('ESTRUTURAS DE DADOS')).toBeVisible();
    await expect(page.getByText('CÁLCULO I')).toBeHidden();
  });
});

test.describe('in person', () => {
  test.use({login: {username: '223456-1', password: 'norvel123'}});

  test('current subjects with every column, digital ones with their average', async ({page, server}) => {
    await server.control.fault('getNotasTeluma', {hold: true});
    await page.goto(screenAddress('NotasScreen', undefined));
    await expect(page.getByText('Bim 1: 7.5')).toBeVisible();
    await page.getByRole('checkbox', {name: 'Disciplinas Digitais'}).click();
    await expect(page.getByText('Não há notas lançadas no momento.')).toBeHidden();
    await server.control.release();
    await expect(page.getByText('Média Final: 8.7')).toBeVisible();
    await page.getByRole('button', {name: /METODOLOGIA/}).click();
    await expect(page.getByText('---')).toBeVisible();
    await pressEscape(page);

    await page.getByRole('checkbox', {name: 'Disciplinas atuais'}).click();
    await page.getByRole('button', {name: /DIREITO CIVIL/}).click();
    await expect(page.getByText('S2B4', {exact: true})).toBeVisible();
  });
});

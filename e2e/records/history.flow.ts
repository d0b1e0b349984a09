/*
 * Checks that the academic history and the document list cope with failed and empty answers. Each
 * test sets a fault on the local server before opening the screen, so that the first load meets
 * it, and then reloads to get the normal answer.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

test('the parts of the history fail and load apart', async ({page, server}) => {
  // Both parts of the screen ask this endpoint, so two failures bring up both messages and are
  // then used up; the next request succeeds.
  await server.control.fault('getDadosGeraisECadastrais', {status: 500, times: 2});
  await page.goto(screenAddress('HistoricoAcademicoScreen', undefined));
  const gerais = page.getByText('Ocorreu um erro ao carregar os seus dados gerais.');
  const cadastrais = page.getByText('Ocorreu um erro ao carregar os seus dados cadastrais.');
  await expect(gerais).toBeVisible();
  await expect(cadastrais).toBeVisible();
  // Reloads just the first part, so the message of the other one has to stay.
  await page.getByRole('button', {name: 'Recarregar'}).first().click();
  await expect(page.getByText('340 Polo Centro')).toBeVisible();
  await expect(cadastrais).toBeVisible();

  await page.getByRole('button', {name: /INTRODUÇÃO À ENGENHARIA/}).click();
  await expect(page.getByText('Item Avaliativo: Mapa conceitual')).toBeVisible();
  expect(await server.control.received('getConteudoHistoricoAcademico')).toHaveLength(1);
});

test('documents with their marks; a failed list can be tried again', async ({page, server}) => {
  await server.control.fault('getDocumentacaoAcademica', {status: 500});
  await page.goto(screenAddress('DocumentacaoAcademicaScreen', undefined));
  await expect(page.getByText('Ocorreu um erro ao carregar a documentação acadêmica.')).toBeVisible();
  await page.getByRole('button', {name: 'Recarregar'}).click();
  await expect(page.getByText('Entregue/Validado')).toBeVisible();
  await expect(page.getByText('Documento: - -')).toBeVisible();
  await expect(page.getByText('Em conferência no polo')).toBeVisible();

  // An empty list with status 200 is no failure and gets a text of its own.
  await server.control.fault('getDocumentacaoAcademica', {status: 200, body: []});
  await page.goto(screenAddress('DocumentacaoAcademicaScreen', undefined));
  await expect(page.getByText('Não há documentos para serem exibidos aqui')).toBeVisible();
});

import {expect, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

test('course progress: a failure is no course without progress', async ({page, server}) => {
  await server.control.fault('getAndamentoDoCurso', {status: 500});
  await server.control.change('123456-7', 'andamentoDoCurso', {
    atv_complementares: {percent: 100 / 3, total: 360, cursadas: 120, totalExtensao: 40},
  });
  await page.goto('/');
  await expect(page.getByText('Não foi possível carregar o andamento do curso.')).toBeVisible();
  await expect(page.getByText('0%')).toHaveCount(0);

  await page.getByRole('button', {name: 'Recarregar'}).click();
  await expect(page.getByText('Você já concluiu 17 de 40 disciplinas obrigatórias')).toBeVisible();
  await expect(page.getByRole('progressbar', {name: 'Atividades de Extensão'})).toHaveAttribute(
    'aria-valuenow',
    '75',
  );
  for (const text of ['42.5%', '33.33%', '75%', 'Carga Horária cumprida: 120h', 'A cumprir: 10h'])
    await expect(page.getByText(text, {exact: true})).toBeVisible();

  await page.getByRole('button', {name: 'ver horas protocoladas'}).click();
  await expect(page).toHaveURL(/HorasProtocoladasScreen/);
});

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {boxOf, expect, tapTwice, test} from '../fixtures';

test.use({login: {username: '473456-1', password: 'norvel123'}});

const disciplina = {cdShortname: 'VAVID_51_2026', nmDisciplina: 'VAVERAV-ID'};

test('a subject has its mock exams: one is taken, the answer key of another is seen', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('DisciplinaScreen', {disciplina}));
  await page.getByRole('button', {name: 'Simulado Vaverav-id'}).click();
  await expect(page.getByText('avaliação disponível')).toBeVisible();
  await expect(page.getByText('agendamento pendente')).toBeVisible();

  await page.getByRole('tab', {name: 'Simulados encerrados'}).click();
  await expect(page.getByText('Tempo de Início da Avaliação Expirado')).toBeVisible();
  await expect(page.getByRole('button', {name: 'Realizar avaliação'})).toHaveCount(0);
  await tapTwice(page.getByRole('button', {name: 'Visualizar Gabarito'}));
  const gabarito = page.frameLocator('iframe');
  await expect(gabarito.getByText('Gabarito 7202')).toBeVisible();
  await page
    .getByRole('button', {name: 'Dispensar'})
    .last()
    .click({position: {x: 200, y: 5}});
  await expect(page.locator('iframe')).toHaveCount(0);

  await page.getByRole('tab', {name: 'Simulados ativos'}).click();
  await page.getByRole('button', {name: 'Realizar avaliação'}).click();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', {name: 'Responder questões'}).click();
  await expect(page.getByText(/Tempo restante: 00:59:/)).toBeVisible();
  const ultimaColuna = page.frameLocator('iframe').getByRole('cell', {name: 'Solução'});
  for (const trecho of [page.getByText(/^É um direito garantido/), ultimaColuna]) {
    const {x, width} = await boxOf(trecho);
    expect(x + width).toBeLessThanOrEqual(412);
  }
  await page.getByRole('button', {name: 'Finalizar avaliação'}).click();
  await page.getByRole('button', {name: 'Sim'}).click();
  await expect(page.getByText('Você finalizou a avaliação')).toBeVisible();
  await page.getByRole('button', {name: 'OK'}).click();
  await expect(page).toHaveURL(/DisciplinaScreen/);
  const [fim] = await server.control.received('updateHorarioFinalSimuladoEnade');
  expect(JSON.parse(fim.body)).toEqual({idQuestionarioAluno: 7201});
  const eventos = (await server.control.received('/evento/')).map(({body}) => JSON.parse(body));
  expect(eventos.filter(({cdTela}) => cdTela === 'SimuladoEnadeComponent')).toMatchObject([
    {
      idTipoEvento: {dsTipoEvento: 'ACESSAR'},
      cdItemTela: 'ACESSAR A AVALIACAO',
      cdConteudo: 7201,
      vlStatus: 1,
    },
  ]);
});

import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {eventosDe, expect, sairEVoltar, tapTwice, test} from '../fixtures';
import {lerAviso} from '../lerAviso';

const ALUNA = '233456-4';

test.use({login: {username: ALUNA, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});

async function escolher(page: Page, campo: RegExp, opcao: string | RegExp) {
  await botao(page, campo).click();
  await page.getByRole('menuitem', {name: opcao}).click();
  await expect(page.getByRole('menuitem')).toHaveCount(0);
}
const escolherTipo = (page: Page, tipo: string) => escolher(page, /^Opções de agendamento/, tipo);
const escolherSala = (page: Page, sala: string) => escolher(page, /^Salas/, new RegExp(sala));

test('a student books an orientation class; the server refuses to delete it, then does', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('AmbientacaoPresencialScreen'));
  await escolherTipo(page, 'biblioteca');
  await expect(page.getByText('Não há salas disponíveis para essa opção.')).toBeVisible();
  await expect(botao(page, 'Agendar')).toBeDisabled();

  await escolherTipo(page, 'ambientação geral');
  await escolherSala(page, '19:00 - AUDITÓRIO');
  await expect(page.getByText('As vagas para essa sala foram todas preenchidas.')).toBeVisible();
  await expect(botao(page, 'Agendar')).toBeDisabled();
  await escolherSala(page, '08:00 - SALA 12');
  await expect(page.getByText('Existe(m) 5 vaga(s) para essa opção.')).toBeVisible();
  await tapTwice(botao(page, 'Agendar'));

  await expect(page.getByRole('heading', {name: 'SUCESSO!'})).toBeVisible();
  await expect(page.getByText('Seu agendamento foi realizado com sucesso!')).toBeVisible();
  await botao(page, 'Ok').click();
  await expect(page.getByText('Turma: SALA 12')).toBeVisible();
  await expect(botao(page, 'Opções de agendamento')).toBeVisible();
  await expect(page.getByText('Hora: 08:00 - 10:00')).toHaveCount(2);

  const turmas = await server.control.get<object[]>('', 'turmasAmbientacao');
  const reservas = await server.control.received('postAmbientacaoPresencialAgendar');
  expect(reservas.map(({body}) => JSON.parse(body))).toEqual([
    {
      cdAluno: {aluno: ALUNA},
      cdCandidato: null,
      cdConcurso: null,
      flConfirmacao: false,
      flFrequencia: false,
      idUsuario: null,
      idPortalTurma: turmas[0],
    },
  ]);

  // The class that is over has no such button.
  await server.control.fault('deleteAmbientacaoPresencialAgendar', {status: 500, hold: true});
  const excluir = async () => {
    await botao(page, 'Excluir agendamento').click();
    await expect(
      page.getByText('Deseja realmente deletar este agendamento? Esta operação é irreversível.'),
    ).toBeVisible();
    await botao(page, 'Excluir').click();
  };
  await excluir();
  await expect(page.getByText('Turma: SALA 12')).toHaveCount(0);
  await server.control.release();
  await expect(page.getByText('OCORREU UM ERRO!')).toBeVisible();
  await expect(page.getByRole('heading', {name: 'SUCESSO!'})).toHaveCount(0);
  await expect(page.getByText('Turma: SALA 12')).toBeVisible();
  await botao(page, 'Ok').click();

  await escolherTipo(page, 'laboratórios');
  await escolherSala(page, 'LABORATÓRIO DE ANATOMIA');
  await excluir();
  await expect(page.getByText('Seu agendamento foi removido com sucesso!')).toBeVisible();
  await expect(botao(page, /^Salas, .*LABORATÓRIO DE ANATOMIA$/)).toBeVisible();
  await expect(page.getByText('Turma: SALA 12')).toHaveCount(0);
  expect(await server.control.get(ALUNA, 'inscricoesAmbientacao')).toHaveLength(1);
  await expect
    .poll(() => eventosDe(server, 'AmbientacaoPresencialScreen'))
    .toEqual(['ACESSO A TELA', 'REALIZOU AGENDAMENTO', 'REMOVEU AGENDAMENTO', 'REMOVEU AGENDAMENTO']);
});

test('a refused booking says why and keeps the choice; a failed load can be repeated', async ({
  page,
  server,
}) => {
  await server.control.fault('getAmbientacaoPresencialTurmasAbertas', {status: 200, body: {erro: true}});
  await page.goto(screenAddress('AmbientacaoPresencialScreen'));
  await expect(page.getByText('Turma: SALA 3')).toBeVisible();
  await expect(page.getByText('Ocorreu um problema ao carregar os dados')).toBeVisible();
  await botao(page, 'Recarregar').click();

  await escolherTipo(page, 'laboratórios');
  await escolherSala(page, 'LABORATÓRIO DE ANATOMIA');
  await expect(page.getByText('Existe(m) 1 vaga(s) para essa opção.')).toBeVisible();
  await server.control.add(ALUNA, 'inscricoesAmbientacao', {id: 622, idPortalTurma: {nmTurma: 'SALA 4'}});
  await sairEVoltar(page);
  await expect(page.getByText('Turma: SALA 4')).toBeVisible();
  await expect(botao(page, /^Salas, .*LABORATÓRIO DE ANATOMIA$/)).toBeVisible();
  await server.control.change('', 'vagasAmbientacao', {613: 0});
  await botao(page, 'Agendar').click();
  await expect(page.getByText('As vagas para essa sala acabaram.')).toBeVisible();
  await botao(page, 'Ok').click();
  await expect(botao(page, /^Salas, .*LABORATÓRIO DE ANATOMIA$/)).toBeVisible();
  await expect(page.getByText('As vagas para essa sala foram todas preenchidas.')).toBeVisible();
});

test('whoever reports an error on the way finds the chosen class again', async ({page}) => {
  const vagas = page.getByText('Existe(m) 5 vaga(s) para essa opção.');
  await page.goto(screenAddress('AmbientacaoPresencialScreen'));
  await escolherTipo(page, 'ambientação geral');
  await escolherSala(page, '08:00 - SALA 12');
  await expect(vagas).toBeVisible();
  await botao(page, 'Mais opções').click();
  await page.getByRole('menuitem', {name: 'Reportar Erro'}).click();
  await botao(page, 'Confirmar').click();
  await page.getByLabel('Mensagem', {exact: true}).fill('A sala não existe');
  await botao(page, 'Confirmar').click();
  await lerAviso(page, 'SUCESSO!', 'O erro foi reportado! Agradecemos o feedback!');
  await page.goBack();
  await expect(page).toHaveURL(/AmbientacaoPresencialScreen/);
  await expect(vagas).toBeVisible();
  await expect(botao(page, 'Agendar')).toBeEnabled();
});

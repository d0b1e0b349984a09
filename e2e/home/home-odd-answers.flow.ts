import type {Fault} from '../../local-server/faults';
import {expect, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

const paginaDeManutencao: Fault = {
  status: 200,
  body: '<!DOCTYPE html><html><body>Em manutenção</body></html>',
  headers: {'content-type': 'text/html'},
};
const responder = (body: unknown): Fault => ({status: 200, body});

const respostas: [nome: string, alvo: string, resposta: Fault][] = [
  ['a page in place of the switches', 'getControleServicoByPlataforma', paginaDeManutencao],
  ['a page in place of the permissions', '/permissao/autorizacao', paginaDeManutencao],
  [
    'a message in place of the permissions',
    '/permissao/autorizacao',
    responder({message: 'Tente mais tarde'}),
  ],
  ['nothing but null among the subjects', 'listarDisciplinas', responder([null])],
  ['nothing but null among the banners', 'getNovoMuralAvisosPaginaInicial', responder([null])],
  [
    'a course list that is none',
    '/usuario/info-login',
    responder({cdUsuario: '123456-7', nmUsuario: 'CAMILA', nmPerfil: 'aluno', cursoList: {erro: true}}),
  ],
];

for (const [nome, alvo, resposta] of respostas) {
  test(`after ${nome} home stands, and so it does after a restart`, async ({page, server}) => {
    await page.addInitScript(() => {
      // An earlier version of the app has left an empty entry.
      localStorage['menu_123456-7'] ??= '[null,{"id":"NOTAS","title":"Notas","action":"NotasScreen"}]';
    });
    await server.control.fault(alvo, {...resposta, times: null});
    await page.goto('/');
    await expect(page.getByText('Você já concluiu 17 de 40 disciplinas obrigatórias')).toBeVisible();
    await expect(page.getByRole('progressbar', {name: 'Carregando'})).toHaveCount(0);
    await expect(page.getByRole('button', {name: /^Matriculadas, \d disciplinas/})).toBeVisible();
    await expect(page.getByText('Ocorreu um erro ao exibir este conteúdo.')).toHaveCount(0);

    await server.control.clearFaults();
    await page.reload();
    await expect(page.getByRole('button', {name: 'Matriculadas, 4 disciplinas'})).toBeVisible();
    await expect(page.getByRole('button', {name: 'Aviso da universidade'}).first()).toBeVisible();
    await expect(page.getByTestId('atalhos').getByRole('button').first()).toHaveText('Notas');
    await expect(page.getByTestId('atalhos').getByRole('button')).toHaveCount(5);
  });
}

test.describe('a block that fails', () => {
  test.use({allowedErrors: [/Cannot convert object to primitive value/]});

  test('leaves the others alone, and can be tried again', async ({page, server}) => {
    const ilegivel = {
      cdShortname: 'CALC1',
      nmDisciplina: {toString: null},
      flAtivo: true,
      flCurricular: false,
    };
    await server.control.fault('listarDisciplinas', responder([ilegivel]));
    await page.goto('/');
    await expect(page.getByText('Ocorreu um erro ao exibir este conteúdo.')).toHaveCount(1);
    await expect(page.getByRole('button', {name: 'Biblioteca'})).toBeVisible();
    await expect(page.getByText('Você já concluiu 17 de 40 disciplinas obrigatórias')).toBeVisible();
    await page.getByRole('button', {name: 'Recarregar'}).click();
    await expect(page.getByRole('button', {name: 'Matriculadas, 4 disciplinas'})).toBeVisible();
  });
});

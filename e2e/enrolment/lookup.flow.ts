import type {Sessao} from '../../local-server/main/account/usageLog';
import {fecharFolha} from '../fecharFolha';
import {eventosDe, expect, readPort, test} from '../fixtures';
import {escolherCurso, preencherCadastro, preencherDados} from '../recruitment/passos';
import {buscarCpf, MARIA} from './passos';

const LISTA = 'CaptacaoAcompanhamentoListagemScreen';

test('a CPF without applications leads to a new one, and its steps back to the login screen', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await page.getByText('Minha Inscrição').click();
  const cpf = page.getByLabel('CPF');
  const buscar = page.getByRole('button', {name: 'Buscar'});
  const invalido = page.getByText('CPF inválido');
  await cpf.pressSequentially('52998224726');
  await expect(invalido).toBeVisible();
  await expect(buscar).toBeDisabled();
  await cpf.press('Backspace');
  await expect(invalido).toBeHidden();
  await cpf.press('Enter');
  await expect(invalido).toBeVisible();

  await cpf.press('End');
  await cpf.press('5');
  await expect(invalido).toBeHidden();
  await buscar.click();
  await expect(
    page.getByText('Você não possui inscrições no momento, clique aqui e inscreva-se.'),
  ).toBeVisible();
  const [{body}] = await server.control.received('postListaConcursoLyceum');
  expect(JSON.parse(body)).toEqual({cdCpf: '529.982.247-25'});

  await server.control.fault('/controle-servico/ativa/', {hold: true});
  await page.getByText('clique aqui').click();
  await expect(page.getByText('Redirecionando...')).toBeVisible();
  await server.control.release();
  // While the login screen's sheet closes, it takes the focus from the field that is typed in.
  await expect(page.getByText('Digite seu CPF')).toHaveCount(0);
  await preencherDados(page, false);
  await escolherCurso(page);
  await page.getByText('Quero me inscrever').first().click();
  await page.getByRole('button', {name: 'Vestibular'}).click();
  await preencherCadastro(page);
  await page.getByRole('button', {name: 'Continuar'}).click();
  await page.getByRole('button', {name: 'Seguir para matrícula'}).click();
  await expect(page.getByText('Realizar o Vestibular', {exact: true})).toBeVisible();
  await page.getByRole('button', {name: 'Voltar'}).click();
  await expect(page.getByText('Inscreva-se')).toBeVisible();
});

test('while people apply on the web, the link opens the site over a fresh login screen, and waits 20 seconds at most', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await server.control.change('', 'servicos', {CAPTACAO_INSCRICAO_WEB: true});
  await buscarCpf(page, '529.982.247-25');
  await server.control.fault('/controle-servico/ativa/', {hold: true});
  await page.getByText('clique aqui').click();
  await expect.poll(() => server.control.received('/controle-servico/ativa/')).toHaveLength(1);
  await page.clock.runFor(20_000);
  await expect(page.getByText('Redirecionando...')).toBeHidden();
  await server.control.release();

  const site = page.waitForEvent('popup');
  await page.getByText('clique aqui').click();
  await expect(await site).toHaveURL(/\/inscricoes\/\?utm_source=optimize/);
  await expect(page.getByText('Digite seu CPF')).toBeHidden();
  await expect(page.getByText('Inscreva-se')).toHaveCount(1);
});

test('the applications of a CPF, each with its kind, and the ways out', async ({page, server}) => {
  await server.control.fault('postListaConcursoLyceum', {status: 404, body: '<html>Em manutenção</html>'});
  await buscarCpf(page, MARIA);
  const buscar = page.getByRole('button', {name: 'Buscar'});
  await expect
    .poll(async () => (await server.control.received('postListaConcursoLyceum')).map(({status}) => status))
    .toEqual([404]);
  await expect(buscar).toBeEnabled();
  await expect(page.getByText('Você não possui inscrições')).toBeHidden();

  await buscar.click();

  await expect(page.getByText('Seja bem-vindo(a), Maria!')).toBeVisible();
  const cartoes = page.getByRole('button').filter({hasText: 'Nº da Inscrição:'});
  await expect(cartoes).toHaveText([
    'GraduaçãoADMINISTRAÇÃOPolo: Maringá - PRData de Inscrição: 09/01/2026Nº da Inscrição: 880201',
    'GraduaçãoSEGURANÇA PÚBLICAPolo: Curitiba - PRData de Inscrição: 10/01/2026Nº da Inscrição: 880202',
    'Pós GraduaçãoMBA EM GESTÃO ESTRATÉGICA DE PESSOASPolo: LisboaData de Inscrição: 11/01/2026Nº da Inscrição: 880203',
  ]);
  await page.getByText('0800 100 0000').click();
  await expect
    .poll(async () => (await readPort(page)).filter(({operation}) => operation === 'open'))
    .toMatchObject([{port: 'links', args: ['tel:0800 100 0000']}]);

  // A postgraduate course has no entrance exam, so the fee is the only step.
  await cartoes.last().click();
  await expect(page.getByText('1ª Mensalidade')).toBeVisible();
  await expect(page.getByText('Realizar o Vestibular', {exact: true})).toBeHidden();
  await page.getByRole('button', {name: 'Voltar'}).last().click();
  const [sessao] = await server.control.get<Sessao[]>('', 'sessoes');
  expect(sessao).toMatchObject({cdUsuario: MARIA});
  await expect
    .poll(() => eventosDe(server, LISTA))
    .toEqual(['ACESSO A TELA | 1', 'ENTROU NO DETALHE | ITEM DA LISTA | EPOS_MBA']);
  expect(await server.control.get('', 'eventos')).toMatchObject([{idSessao: {id: sessao.id}}, {}]);

  await page.getByRole('button', {name: 'Sair'}).click();
  await expect(page.getByText('Você irá voltar para a tela de login.')).toBeVisible();
  await page.getByRole('button', {name: 'Cancelar'}).click();
  await expect(cartoes).toHaveCount(3);
  await page.goBack();
  await expect(page.getByText('Inscreva-se')).toBeVisible();
});

test('a list that comes after the sheet was closed stays away', async ({page, server}) => {
  await server.control.fault('postListaConcursoLyceum', {hold: true});
  await buscarCpf(page, MARIA);
  await expect.poll(async () => (await server.control.received('postListaConcursoLyceum')).length).toBe(1);
  await fecharFolha(page, 'Digite seu CPF');
  await server.control.release();
  await expect
    .poll(async () => (await server.control.received('postListaConcursoLyceum')).at(-1)?.status)
    .toBe(200);
  await page.getByText('Minha Inscrição').click();
  await expect(page.getByText('Digite seu CPF')).toBeVisible();
  expect(await server.control.received('/api/sessao/')).toEqual([]);
});

for (const [estado, fault] of [
  ['silent', {end: 'never'}],
  ['broken', {status: 500}],
] as const)
  test(`the CPF that is looked for stays, and a ${estado} usage log keeps nobody from the list`, async ({
    page,
    server,
  }) => {
    await server.control.fault('/api/sessao/', fault);
    await server.control.fault('postListaConcursoLyceum', {hold: true});
    await buscarCpf(page, MARIA);
    await expect(page.getByLabel('CPF')).not.toBeEditable();
    await expect(page.getByRole('button', {name: 'Limpar'})).toBeDisabled();
    await server.control.release();
    await expect(page.getByText('Seja bem-vindo(a), Maria!')).toBeVisible({timeout: 8000});
  });

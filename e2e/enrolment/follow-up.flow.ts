import {expect, readPort, test} from '../fixtures';
import {abrirEtapas, buscarCpf, MARIA} from './passos';

const abertos = async (page: Parameters<typeof readPort>[0]) =>
  (await readPort(page))
    .filter(({port, operation}) => port === 'links' && operation === 'open')
    .map(({args}) => new URL(String(args[0])));

test('a timeline whose read fails can be tried again, and the other reads were sent all the same', async ({
  page,
  server,
}) => {
  await server.control.fault('getDadosVestibular', {status: 500});
  await abrirEtapas(page, server);
  await expect(page.getByText('Sem informações a serem exibidas.')).toBeVisible();
  const lidas = async () =>
    (await server.control.received('/candidato/v1/')).map(({endpoint}) => endpoint).sort();
  const todas = [
    'getCandidatoVirouAluno',
    'getDadosAproveitamento',
    'getDadosCampanhaTroteDoBem',
    'getDadosMensalidade',
    'getDadosVestibular',
  ];
  await expect.poll(lidas).toEqual(todas);
  await page.getByRole('button', {name: 'Recarregar'}).click();
  await expect(page.getByText('Realizar o Vestibular', {exact: true})).toBeVisible();
  await expect(page.getByRole('img', {name: 'Bloqueada'})).toHaveCount(3);
  const pedidos = await server.control.received('/candidato/v1/');
  expect(pedidos.filter(({headers}) => headers.authorization)).toEqual([]);
});

test('the course and bonus sheets, after which the steps are read again', async ({page, server}) => {
  const precos = {EGRAD_ADM: {vlPrimeira: 99.9, vlDemais: '99.90', vlDemaisBruto: '199.90'}};
  await server.control.change('', 'precos', precos);
  await abrirEtapas(page, server);
  await page.getByRole('button', {name: 'Meu curso'}).click();
  await expect(page.getByText('1° Mensalidade*')).toBeVisible();
  await expect(page.getByText('De R$ 199,90 Por R$ 99,90*')).toBeVisible();
  await expect(page.getByText('Endereço: Avenida guedner & filhos, 1610, centro - 87050-390')).toBeVisible();
  await page.getByRole('button', {name: 'Informações sobre o desconto'}).click();
  await expect(page.getByText('**Valor com 50% de desconto.')).toBeVisible();
  await page.getByRole('button', {name: 'Ver regulamento'}).click();
  await expect.poll(() => abertos(page)).toMatchObject([{pathname: '/site/ead/regulamentos/'}]);
  await page.getByRole('button', {name: 'Como chegar?'}).click();
  await expect.poll(async () => (await abertos(page)).length).toBe(2);
  expect((await abertos(page))[1].searchParams.get('q')).toBe(
    'Avenida Guedner & Filhos,1610,87050-390, Maringá - Paraná, Brasil',
  );

  const coordenador = page.getByText('Coordenador: Profa. Dra. Helena Prado Vasconcelos');
  await expect(coordenador).toBeVisible();
  await page.getByRole('button', {name: 'Onde você pode trabalhar?'}).click();
  await expect(page.getByText('Empresas, órgãos públicos e negócios próprios')).toBeVisible();
  await expect(coordenador).toBeHidden();

  await server.control.change('', 'vestibulares', {880201: {flVestibular: '1', flAprovado: '1'}});
  await page.getByRole('button', {name: 'Fechar'}).click();
  await expect(page.getByRole('img', {name: 'Bloqueada'})).toHaveCount(1);

  await page.getByRole('button', {name: 'Bônus'}).click();
  await expect(page.getByText('Aula inaugural')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(1);
  await page.getByRole('button', {name: 'Como organizar os seus estudos'}).click();
  await expect.poll(async () => (await abertos(page)).length).toBe(3);
  await page.getByRole('button', {name: 'Fechar'}).click();

  await server.control.set('', 'bonus', {});
  await page.getByRole('button', {name: 'Bônus'}).click();
  await expect(page.getByText('Ocorreu um erro ao carregar as informações.')).toBeVisible();
});

test('an applicant who has become a student signs in with the new R.A.', async ({page, server}) => {
  await server.control.change('', 'novosAlunos', {880201: {nrAluno: '143456-4'}});
  await buscarCpf(page, MARIA);
  await page.getByText('ADMINISTRAÇÃO').click();
  await expect(page.getByText('Parabéns, Maria!')).toBeVisible();
  await expect(page.getByText('Seu R.A: 143456-4')).toBeVisible();
  await expect(page.getByRole('button', {name: 'Meu curso'})).toBeHidden();
  await page.getByRole('button', {name: 'Acessar Área do Aluno'}).click();
  await page.getByText('Entrar').click();
  await expect(page.getByLabel('CPF ou R.A.')).toHaveValue('143456-4');
  await page.getByRole('button', {name: 'Próximo'}).click();
  await page.locator('#SenhaTextField').fill('norvel123');
  await page.getByRole('button', {name: 'Entrar'}).last().click();
  await expect(page.getByText('Maria').first()).toBeVisible();
});

import type {Page} from '@playwright/test';

import {deixarVencer, expect, readPort, test} from '../fixtures';

const button = (page: Page, name: string) => page.getByRole('button', {name});
const as = (username: string) => ({login: {username, password: 'norvel123'}});

async function banners(page: Page) {
  const names = await page.getByRole('button').evaluateAll(all => all.map(one => one.ariaLabel ?? ''));
  const known =
    /^(Meus Comp|Aula Ina|Palvinco|Semana de|Vaverav|Projeto de Ext|Conheça|Acesse o espaço)[^,]*/;
  return names.flatMap(name => known.exec(name)?.[0] ?? []);
}

const people: [string, string, string[]][] = [
  ['a plain student', '123456-7', ['Meus Compromissos']],
  ['a medical post-graduate', '333456-9', ['Meus Compromissos', 'Conheça sua Pós Médica']],
  [
    'a student with everything',
    '473456-1',
    [
      'Meus Compromissos',
      'Aula Inaugural',
      'Palvinco - Afiliado',
      'Palvinco',
      'Semana de Conhecimentos Gerais',
      'Vaverav-id',
      'Projeto de Extensão',
      'Conheça o seu curso EAD',
      'Acesse o espaço calouro',
    ],
  ],
];
for (const [name, username, expected] of people) {
  test.describe(name, () => {
    test.use(as(username));
    test('sees the banners that are meant for this student', async ({page, server}) => {
      await server.control.change('', 'servicos', {
        PALVINCO: true,
        PALVINCO_NOVO: true,
        EXIBIR_CONHECA_EAD: true,
        ESPACO_CALOURO_APP: true,
      });
      await page.goto('/');
      await expect(button(page, 'Meus Compromissos')).toBeVisible();
      await expect.poll(() => banners(page)).toEqual(expected);
    });
  });
}

test.describe('a student whose type cannot be looked up', () => {
  test.use(as('473456-1'));
  test('sees all banners but those of the referral programmes', async ({page, server}) => {
    await server.control.change('', 'servicos', {PALVINCO: true, PALVINCO_NOVO: true});
    await server.control.fault('getTipoAluno', {status: 500, times: null});
    await page.goto('/');
    await expect(button(page, 'Projeto de Extensão')).toBeVisible();
    await expect(button(page, 'Palvinco')).toHaveCount(0);
  });
});

test.describe('what the banners open', () => {
  test.use(as('473456-1'));

  test('subjects, their environment, the orientation', async ({page}) => {
    await page.goto('/');
    await button(page, 'Aula Inaugural').click();
    await page.getByText('AULA INAUGURAL DO CURSO').click();
    await expect(page).toHaveURL(/DisciplinaScreen/);
    await button(page, 'Voltar').click();
    await button(page, 'Vaverav-id').click();
    await expect(page).toHaveURL(/DisciplinaScreen/);
    await button(page, 'Voltar').click();
    await button(page, 'Acesse o espaço calouro').click();
    await expect(page).toHaveURL(/EspacoCalouroScreen/);
  });

  test("the portal's page gets tokens that still hold, which no event tells", async ({page, server}) => {
    await page.goto('/');
    const opened = async () => (await readPort(page)).filter(({port}) => port === 'links');
    const abrir = async (vezes: number) => {
      await button(page, 'Projeto de Extensão').click();
      await expect.poll(async () => (await opened()).length).toBe(vezes);
      const [address] = (await opened())[vezes - 1].args as [string];
      return /\/portal\/#!\/extensao\/t\/([^/]+)\/r\/[^/]+$/.exec(address)?.[1];
    };
    const vencido = await abrir(1);
    await deixarVencer(page, server);
    const token = await abrir(2);
    expect(token).toBeTruthy();
    expect(token).not.toBe(vencido);
    const events = (await readPort(page)).filter(({port}) => port !== 'links' && port !== 'keyValue');
    expect(JSON.stringify(events)).not.toContain(token);
    expect(JSON.stringify((await server.control.received('/evento')).map(({body}) => body))).not.toContain(
      token,
    );
  });
});

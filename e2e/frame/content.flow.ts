import {boxOf, drag, expect, phoneBack, readPort, test} from '../fixtures';

test('a text shows its formulas, tables and pictures and runs nothing; in an option they choose it', async ({
  page,
}) => {
  await page.goto('/gallery?page=html');
  await expect(page.getByRole('img', {name: '\\ce{2H2 + O2 -> 2H2O}'})).toBeVisible();
  await expect(page.getByText('position: absolute; width: 50%; color: red;')).toBeVisible();

  const table = page.frameLocator('iframe').nth(0);
  await expect(table.getByRole('cell', {name: 'Fevereiro'})).toBeVisible();
  await expect(table.locator('svg')).toBeVisible();
  await table.getByRole('link', {name: 'fonte'}).click();
  await expect.poll(() => readPort(page)).toContainEqual(expect.objectContaining({port: 'links'}));

  const hostile = page.frameLocator('iframe').nth(1);
  await expect(hostile.getByRole('cell', {name: 'Antes'})).toBeVisible();
  await expect(hostile.getByText('INVADIDO')).toHaveCount(0);

  const matriz = page.getByRole('radio').nth(3);
  const [drawing, option] = [await boxOf(matriz.locator('svg').first()), await boxOf(matriz)];
  expect(drawing.y).toBeGreaterThan(option.y);
  expect(drawing.y + drawing.height).toBeLessThan(option.y + option.height);

  const [tabela, figura] = [page.getByRole('radio').nth(0), page.getByRole('radio').nth(1)];
  await tabela.locator('iframe').contentFrame().getByRole('cell', {name: 'Janeiro'}).click();
  await expect(tabela).toBeChecked();
  await figura.click();
  await expect(figura).toBeChecked();
  await figura.getByRole('button').click();
  const picture = page.getByLabel('Imagem ampliada');
  await expect(picture).toBeVisible();
  const width = async () => (await picture.boundingBox())?.width ?? 0;
  const before = await width();
  await picture.dblclick();
  await expect.poll(width).toBeGreaterThan(before * 1.5);
  await phoneBack(page);
  await expect(picture).toHaveCount(0);
});

test('what was pasted from elsewhere is there, fits the phone and can be read in the dark', async ({
  page,
}) => {
  await page.goto('/gallery?page=html&tema=dark');
  await expect(page.getByText('Um cubo tem 10 cm de aresta.')).toBeVisible();
  await expect(page.getByText('Normal', {exact: true})).toHaveCount(0);
  await expect(page.getByText('Qual é o seu volume?')).toBeVisible();
  const {x, width} = await boxOf(page.getByText(/^Escreva a resposta/));
  expect(x + width).toBeLessThanOrEqual(412);
  const figura = page.getByRole('button', {name: 'Discos da lista'}).locator('div:has(+ img)');
  await expect(figura).toHaveCSS('background-size', 'contain');
  await expect(async () => {
    const box = await boxOf(figura);
    expect(box.x + box.width).toBeLessThanOrEqual(x + width);
  }).toPass();

  await expect(page.getByRole('img', {name: 'πr^2'})).toBeVisible();
  const quadros = page.locator('iframe');
  const desenho = quadros.nth(3).contentFrame();
  await expect(desenho.getByText('r = 3 cm')).toBeVisible();
  await expect(desenho.locator('svg')).toHaveCSS('background-color', 'rgb(255, 255, 255)');
  await expect(quadros.nth(4).contentFrame().locator('audio')).toBeVisible();

  const legenda = quadros.nth(5).contentFrame().locator('caption');
  await expect(legenda).toHaveCSS('color', 'rgb(0, 0, 0)');
  await expect(legenda).toHaveCSS('background-color', 'rgb(255, 255, 255)');
  const celula = (posicao: number) => quadros.nth(6).contentFrame().getByRole('cell').nth(posicao);
  await expect(celula(0)).toHaveCSS('color', 'rgb(0, 0, 0)');
  await expect(celula(1)).toHaveCSS('color', 'rgb(85, 85, 85)');
  await expect(celula(3)).toHaveCSS('color', 'rgb(255, 255, 255)');
});

test('a page in the app loads on the second try, reports to the screen and can not reach it', async ({
  page,
}) => {
  await page.goto('/gallery?page=web');
  await expect(page.frameLocator('iframe').nth(1).getByText('barrado, barrado, barrado')).toBeVisible();
  await page.getByRole('button', {name: 'Recarregar'}).click();
  await expect(page.getByText(/Mensagem da página: \d+/)).toBeVisible();
  const answer = page.frameLocator('iframe').last();
  await expect(answer.getByText('curso: Direito & Letras')).toBeVisible();
});

test('a carousel turns by itself and by mouse, past its end too', async ({page}) => {
  await page.emulateMedia({reducedMotion: 'no-preference'});
  await page.goto('/gallery?page=accordions');
  const dots = page.getByRole('slider', {name: /^Página \d de 3$/});
  await expect(dots).toHaveAccessibleName('Página 2 de 3');
  const first = page.getByText('Página 2', {exact: true});
  await first.scrollIntoViewIfNeeded();
  const {y} = (await first.boundingBox())!;
  await drag(page, [60, y], [250, 0]);
  await expect(dots).toHaveAccessibleName('Página 1 de 3');
  await drag(page, [60, y], [250, 0]);
  await expect(dots).toHaveAccessibleName('Página 3 de 3');
});

test('a carousel turns no page by itself where less motion is asked for', async ({page}) => {
  await page.emulateMedia({reducedMotion: 'reduce'});
  await page.goto('/gallery?page=accordions');
  const pages = page.getByRole('slider', {name: /^Página \d de 3$/});
  await expect(pages).toBeVisible();
  await page.waitForTimeout(4000);
  await expect(pages).toHaveAccessibleName('Página 1 de 3');
});

test('a list that failed loads again; pulled down, it keeps its rows under the message of a failure', async ({
  page,
}) => {
  await page.goto('/gallery?page=longLists');
  await page.getByRole('button', {name: 'Recarregar'}).click();
  const row = page.getByText('Disciplina 1', {exact: true});
  await expect(row).toBeVisible();
  const loading = page.getByLabel('Carregando');
  await expect(loading).toHaveCount(0);
  await drag(page, [200, 130], [0, 200]);
  await expect(loading).toBeVisible();
  await expect(page.getByText('Ocorreu um problema ao carregar os dados')).toBeVisible();
  await expect(row).toBeVisible();
});

test('a filter chip takes a press in its middle', async ({page}) => {
  await page.goto('/gallery?page=buttons');
  const chip = page.getByRole('checkbox', {name: 'Vencido'});
  await chip.click();
  await expect(chip).toBeChecked();
});

test('a masked field takes digits in its middle, a paste and a deletion where the caret stands', async ({
  page,
}) => {
  await page.goto('/gallery?page=fields');
  const cpf = page.getByLabel('CPF do titular');
  await cpf.click();
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  await page.keyboard.type('5298224725');
  await expect(cpf).toHaveValue('529.822.472-5');
  await press('Home', 'ArrowRight', 'ArrowRight', 'ArrowRight', 'ArrowRight');
  await page.keyboard.type('9');
  await expect(cpf).toHaveValue('529.982.247-25');
  await press('Backspace');
  await page.keyboard.type('9');
  await expect(cpf).toHaveValue('529.982.247-25');

  await press('Control+a');
  await page.keyboard.insertText('CPF: 111.444.777-35 ');
  await expect(cpf).toHaveValue('111.444.777-35');
});

test('a sound plays to its end and stands at its start again', async ({page}) => {
  await page.goto('/gallery?page=audio');
  const bar = page.getByText(/ \/ 0:19$/);
  await expect(bar).toHaveText('0:00 / 0:19');
  await page.getByRole('button', {name: 'Reproduzir'}).first().click();
  await expect(bar).not.toHaveText('0:00 / 0:19');
  const {x, y, width, height} = await boxOf(page.getByLabel('Posição do áudio').first());
  await page.mouse.click(x + width * 0.6, y + height / 2);
  await expect(bar).toHaveText(/^0:1/);
  await expect(bar).toHaveText('0:00 / 0:19');
  await expect(page.getByRole('button', {name: 'Pausar'})).toHaveCount(0);
});

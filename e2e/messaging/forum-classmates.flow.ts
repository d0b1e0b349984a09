import {expect, linksAbertos, test} from '../fixtures';
import {abrirTopico, aluna, button, cartoes} from './forumPage';

test.use({login: aluna});

const MACROS = `\\def\\a{${'x^2'.repeat(10)}}\\def\\b{${'\\a'.repeat(10)}}\\def\\c{${'\\b'.repeat(10)}}\\c`;

for (const [nome, dsTexto, mostrado] of [
  [
    'a drawing of its own',
    `<svg/><matstyle="<hjax tex="x" svg="<svg viewBox='0 0 9 9'><rect width='9' height='9'/></svg>" width="360" height="700" rise="650">Desenho</mathjax></svg>`,
    'Desenho',
  ],
  ['a formula of 6,000 elements', `!@${'<b>'.repeat(6000)}Fórmula@!`, '<b><b>'],
  ['formulas that grow a thousandfold', `!@${MACROS}@! `.repeat(10), '\\def\\a'],
  ['700 kB of elements', 'Início<b>a</b>'.repeat(50_000), 'Início'],
  ['a height without an end', '<p style="height:1e9px">Alto</p><br>'.repeat(9000), 'Alto'],
  ['a copied formula', '<p>Vale <math><mfrac><mn>1</mn><mn>2</mn></mfrac></math>.</p>', 'Vale 1/2.'],
] as const)
  test(`a classmate's post with ${nome} leaves the topic to all others`, async ({page, server}) => {
    for (const texto of ['Na primeira.', dsTexto, 'Na última.'])
      await server.control.add(aluna.username, 'postsDoForum', {idTopico: 712, dsTexto: texto});
    await abrirTopico(page, server, 712);
    await expect(cartoes(page, mostrado)).toBeVisible();
    await expect(cartoes(page, 'Na primeira.')).toBeVisible();
    await page.getByLabel('Resposta', {exact: true}).click();
    await page.keyboard.type('Na minha.');
    await button(page, 'Enviar').click();
    await expect(cartoes(page, 'Na minha.')).toHaveCount(2);
  });

test('where a link reads like another address, only its real one can be pressed', async ({page, server}) => {
  const dsTexto = '<p><a href="https://outro.example/a">https://www.norvel.example/boleto</a></p>';
  await server.control.add(aluna.username, 'postsDoForum', {idTopico: 712, dsTexto});
  await abrirTopico(page, server, 712);
  await expect(page.getByText('https://www.norvel.example/boleto (https://outro.example/a)')).toBeVisible();
  await page.getByRole('link', {name: /example/}).click();
  expect(await linksAbertos(page)).toEqual(['/a']);
});

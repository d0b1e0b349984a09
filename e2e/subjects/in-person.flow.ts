/*
 * Checks what is particular to an in-person subject: the menu behind its header, with teachers and
 * institutional evaluation, and the teaching plan. Each test starts on the subject's page with a
 * voucher for the evaluation already in place.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, readPort, test} from '../fixtures';

test.use({login: {username: '223456-1', password: 'norvel123'}});

const civil = {
  cdShortname: 'DCIV1_51_2026',
  nmDisciplina: 'DIREITO CIVIL I',
  dsCaminhoTemplate: 'template-presencial-1',
};

test.beforeEach(async ({page, server}) => {
  // The voucher has to be set before the page loads, so that the page finds it on its first
  // request.
  await server.control.change('223456-1', 'vouchersDisciplina', {2: 'AVALIA-2026'});
  await page.goto(screenAddress('DisciplinaScreen', {disciplina: civil}));
});

test('the header of an in-person subject tells who teaches it, and leads to the evaluation', async ({
  page,
  server,
}) => {
  // One failing part is enough to show the error for the whole sheet; the reload then brings both
  // people.
  await server.control.fault('getCoordenador', {status: 500});
  const cabecalho = page.getByRole('button', {name: /^DIREITO CIVIL I/});
  await cabecalho.click();
  await expect(page.getByText('Avaliação Institucional')).toBeVisible();
  await expect(page.getByText('Acompanhamento')).toHaveCount(0);
  await page.getByText('Informações da disciplina').click();
  await expect(page.getByText('Ocorreu um erro ao carregar os dados')).toBeVisible();
  await page.getByText('Recarregar').click();
  await expect(page.getByText('HELENA CARVALHO DIAS (helena.dias@drovenalia.example)')).toBeVisible();
  await expect(page.getByText('INÊS AMARAL (ines.amaral@drovenalia.example)')).toBeVisible();

  // The click near the top edge closes the sheet, which would otherwise lie over the header.
  await page.getByRole('button', {name: 'Dispensar'}).click({position: {x: 200, y: 20}});
  await cabecalho.click();
  await page.getByText('Avaliação Institucional').click();
  // The calls are searched as one text, so it doesn't matter which port opened the address.
  await expect
    .poll(async () => JSON.stringify(await readPort(page)))
    .toContain('/#!/cpa/validate/AVALIA-2026');
});

test('an in-person subject has its plan, asked for part by part', async ({page, server}) => {
  await page.getByRole('button', {name: 'Arquivos'}).click();
  await page.getByText('Plano de ensino').click();
  await expect(page.getByText('Pessoas, bens e fatos jurídicos.')).toBeVisible();
  await expect(page.getByText('• Casos de direito civil')).toBeVisible();
  // A leading slash makes the first piece empty, so index 5 is the fifth segment: "/a/b/c/d/comum"
  // gives "comum". The comparison below also fixes the order and rules out repeated requests.
  const partes = (await server.control.received('/plano-ensino/')).map(({path}) => path.split('/')[5]);
  expect(partes).toEqual([
    'especifico',
    'comum',
    'coordenacaoByCursoAndTipo',
    'diretorCurso',
    'professorAtivo',
    'bibliografiaComum',
    'bibliografiaEspecifico',
    'habilidades',
  ]);
});

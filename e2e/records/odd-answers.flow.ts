/*
 * Feeds the grades, attendance, documents and hours screens with answers of status 200 whose
 * content is odd, and checks that they still show what can be shown. The helpers build such
 * answers as faults, which must be set before the screen is opened. The two groups differ in their
 * login and so in the endpoints their screens ask.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {Fault} from '../../local-server/faults';
import {expect, test} from '../fixtures';

/**
 * With times null the fault does not wear off, so a repeated request gets the same odd answer.
 */
const todas = (body: unknown): Fault => ({status: 200, body, times: null});

/**
 * Builds a list of six entries: null, an empty object, and four objects in which all the named
 * fields share one value. For 'nome status' the fourth entry is {nome: 7, status: 7} and the fifth
 * {nome: '7', status: '7'}.
 */
const estranhos = (campos: string) =>
  todas([
    null,
    {},
    ...[null, 7, '7', ''].map(valor => Object.fromEntries(campos.split(' ').map(campo => [campo, valor]))),
  ]);

test.describe('at a distance', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('odd values take no screen down', async ({page, server}) => {
    const {fault} = server.control;
    await fault('getNotasEad', estranhos('disciplina nome ano semestre sit_detalhe nota_final'));
    await fault('getNotasDetalhes', estranhos('descricao conceito'));
    await page.goto(screenAddress('NotasScreen', undefined));
    await page.getByText('Nota: 7').first().click();
    await expect(page.getByText('7', {exact: true}).last()).toBeVisible();
    // This would also pass on an empty page, so it has to follow the checks that the grades are
    // there.
    await expect(page.getByText(/undefined|null/)).toHaveCount(0);

    await fault('getFrequenciaEad', estranhos('NR_ANO NR_SEMESTRE NM_DISCIPLINA QTDE_AULA'));
    await page.goto(screenAddress('FrequenciaScreen', undefined));
    await page.getByRole('button', {name: 'Conceitual'}).click();
    await expect(page.getByText('7/7')).toBeVisible();

    await fault('getDocumentacaoAcademica', estranhos('nome status'));
    await page.goto(screenAddress('DocumentacaoAcademicaScreen', undefined));
    await expect(page.getByText('Documento: 7').first()).toBeVisible();

    await fault('getCertificadosPiscometrico', estranhos('idCertificado dsDescricao dtInicio dtFim'));
    await page.goto(screenAddress('HorasProtocoladasScreen', undefined));
    await page.getByText('Certificados', {exact: true}).click();
    await expect(page.getByText('Oficina de programação')).toBeVisible();
    // Read as a timestamp, 7 lies just after the start of 1970 in UTC, which is still 31 December
    // 1969 in a time zone behind UTC.
    await expect(page.getByText('Início: 31/12/1969')).toBeVisible();
  });

  test('an answer without a list hides no certificates, and no hours are no blank page', async ({
    page,
    server,
  }) => {
    // The certificates come from more than one endpoint, so those of the others must still be
    // listed when this one sends no list.
    await server.control.fault('getCertificadosAtvCompl', todas(''));
    await server.control.fault('getListaAtividadeComplementar', todas(''));
    await page.goto(screenAddress('HorasProtocoladasScreen', undefined));
    await expect(
      page.getByText('Não foi possível carregar as informações de horas protocoladas.'),
    ).toBeVisible();
    await page.getByText('Certificados', {exact: true}).click();
    await expect(page.getByText('Liderança e trabalho em equipe')).toBeVisible();
  });
});

test.describe('in person', () => {
  test.use({login: {username: '223456-1', password: 'norvel123'}});

  test('odd values take no screen down', async ({page, server}) => {
    const {fault} = server.control;
    await fault('frequenciaPresencial', estranhos('NOME_DISCIPLINA ANO SEMESTRE AULAS_PREVISTAS FALTAS'));
    await page.goto(screenAddress('FrequenciaScreen', undefined));
    // With 7 in both number fields the screen shows 1.75, a quarter of 7, before the 7.
    await expect(page.getByText('1.75/7').first()).toBeVisible();

    await fault('getNotasTeluma', estranhos('nome conceito'));
    await page.goto(screenAddress('NotasScreen', undefined));
    await page.getByRole('checkbox', {name: 'Disciplinas Digitais'}).click();
    await expect(page.getByText('LIBRAS')).toBeVisible();
  });
});

/*
 * Opens the record screens as students who have little or nothing on record. It checks that an
 * opening reaches the usage log once, that empty records get a text of their own, and that a
 * student without a course causes no requests for grades or attendance.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {eventosDe, expect, test} from '../fixtures';

// The screen's name in the usage log, if it differs.
const telas = {
  NotasScreen: 'NotaScreen',
  FrequenciaScreen: undefined,
  PresencaScreen: undefined,
  HistoricoAcademicoScreen: undefined,
  DocumentacaoAcademicaScreen: undefined,
  HorasProtocoladasScreen: undefined,
};

test.describe('a new student', () => {
  test.use({login: {username: '263456-5', password: 'norvel123'}});

  test('each opening is logged once, except that of the curriculum', async ({page, server}) => {
    // The default applies when the value is undefined: FrequenciaScreen is looked up under its own
    // name, NotasScreen under 'NotaScreen'.
    for (const [rota, nome = rota] of Object.entries(telas)) {
      await page.goto(screenAddress(rota as keyof typeof telas, undefined));
      await expect.poll(() => eventosDe(server, nome)).toEqual(['ACESSO A TELA']);
    }
    await page.goto(screenAddress('MatrizCurricularScreen', undefined));
    await expect(page.getByRole('button', {name: 'Série 1'})).toBeVisible();
    // An event that must not come cannot be polled for, so the check waits until the curriculum is
    // on the page.
    expect(await eventosDe(server, 'MatrizCurricularScreen')).toEqual([]);
  });

  test('nothing completed yet', async ({page}) => {
    await page.goto(screenAddress('HistoricoAcademicoScreen', undefined));
    await expect(page.getByText('Não há Histórico.')).toBeVisible();
  });
});

test.describe('in person, without a course yet', () => {
  test.use({login: {username: '273456-9', password: 'norvel123'}});

  test('there are no grades and no attendance to show, and nothing is asked for', async ({page, server}) => {
    await page.goto(screenAddress('NotasScreen', undefined));
    await expect(page.getByText('Não há notas lançadas no momento.')).toBeVisible();
    await page.goto(screenAddress('FrequenciaScreen', undefined));
    await expect(page.getByText('Nenhuma frequência encontrada')).toBeVisible();
    // Read after both texts have appeared, when the screens have already decided what to show.
    expect(await server.control.received('getNotasPresencial')).toEqual([]);
    expect(await server.control.received('frequenciaPresencial')).toEqual([]);
  });
});

/*
 * Runs the grid of categories, its sheet and the list inside it against a local server, from the
 * press on a tile to the opened screen or the message. Each test first sets data or faults on the
 * server, then renders, because the lists are requested on rendering. Tiles are found by their
 * accessible name, which contains the count, so finding one also checks the number and waits for
 * loading to end.
 */
import {act, screen, userEvent, waitFor} from '@testing-library/react-native';

import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import type {Disciplina} from '../../../../local-server/main/subjects/subjects';
import {SharedGridCategoriasDisciplinasComponent} from './SharedGridCategoriasDisciplinasComponent';

const server = localServer();
/**
 * Matches the full label, such as "Cursadas, 0 disciplinas"; while the tile still says that it is
 * loading, the search goes on.
 */
const tile = (name: string) => screen.findByRole('button', {name});

test('a wrapped subject opens by its own short name, with its fields over those of the look-up', async () => {
  const [calculo] = await server.control.get<Disciplina[]>('123456-7', 'disciplinas');
  const {cdShortname} = calculo;
  // Differs from the stored subject in name and template path, so that the result shows which
  // source each field came from.
  const disciplina = {cdShortname, nmDisciplina: 'CÁLCULO I - SUB', dsCaminhoTemplate: 'old'};
  // The entry wraps the subject, and `tpProva` lies outside it, where the mark has to find it.
  await server.control.set('123456-7', 'disciplinasSub', [{disciplina, tpProva: 'PROVA ONLINE'}]);

  await renderInApp(<SharedGridCategoriasDisciplinasComponent />, {routes: ['DisciplinaScreen']});
  const user = userEvent.setup();
  await user.press(await tile('Praxa Sub e Provas Online, 1 disciplinas'));
  expect(await screen.findByText('#prova online')).toBeTruthy();
  await user.press(screen.getByText('Cálculo i - sub'));

  const opened = await screen.findByText(/^DisciplinaScreen/);
  // The sheet has to close after the subject opened. Hidden elements count too, as a covered sheet
  // could otherwise pass for a closed one.
  await waitFor(() => expect(screen.queryByText('#prova online', {includeHiddenElements: true})).toBeNull());
  const params = JSON.parse(String(opened.props.children.at(-1)));
  // The name comes from the pressed entry, `cdDisciplina` is filled in from the look-up, and the
  // template path is the looked-up one despite the "old" value in the entry.
  expect(params.disciplina).toMatchObject({
    cdShortname,
    nmDisciplina: 'CÁLCULO I - SUB',
    cdDisciplina: calculo.cdDisciplina,
    dsCaminhoTemplate: 'template-1',
  });
});

test('a subject looked up while its sheet closes does not open', async () => {
  // Holds the answer back, which leaves time to dismiss the sheet in the middle of the look-up.
  await server.control.fault('getDisciplinasByShortname', {hold: true});
  await renderInApp(<SharedGridCategoriasDisciplinasComponent />, {routes: ['DisciplinaScreen']});
  const user = userEvent.setup();
  await user.press(await tile('Matriculadas, 4 disciplinas'));
  await user.press(await screen.findByText('Cálculo i'));
  const fora = screen.getByRole('button', {name: 'Dispensar'});
  // A press on a disabled button would do nothing, and the sheet would stay open.
  await waitFor(() => expect(fora).toBeEnabled());
  await user.press(fora);
  await server.control.release();
  // That something does not happen can't be awaited, so the test gives a late opening time to show
  // itself.
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  // Proves that the look-up did succeed; otherwise the missing screen would say nothing about the
  // closed sheet.
  expect(await server.control.received('getDisciplinasByShortname')).toMatchObject([{status: 200}]);
  expect(screen.queryByText(/^DisciplinaScreen/)).toBeNull();
});

test('a pending subject tells that it cannot be opened yet', async () => {
  await renderInApp(<SharedGridCategoriasDisciplinasComponent />);
  const user = userEvent.setup();
  await user.press(await tile('Pendentes, 2 disciplinas'));
  await user.press(await screen.findByText('Redes de computadores'));
  expect(await screen.findByText('Disciplina pendente')).toBeTruthy();
  expect(screen.getByText('Ainda não é possível consultar detalhes dessa disciplina.')).toBeTruthy();
});

test('a list that never came loads again in the open sheet', async () => {
  // Only the first read fails, so the reload from the sheet gets the list.
  await server.control.fault('listarDisciplinas', {status: 500});
  await renderInApp(<SharedGridCategoriasDisciplinasComponent />);
  const user = userEvent.setup();
  await user.press(await tile('Cursadas, não carregou'));
  expect(await screen.findByText('Não foi possível carregar as disciplinas.')).toBeTruthy();
  await user.press(screen.getByText('Recarregar'));
  expect(await screen.findByText('Lógica matemática')).toBeTruthy();
});

test('a slow list shows, also when it is read again meanwhile and that gets no answer', async () => {
  await server.control.fault('listarDisciplinas', {hold: true});
  // The faults apply in order: the first read is held until released, the second never ends.
  await server.control.fault('listarDisciplinas', {end: 'never'});
  await renderInApp(<SharedGridCategoriasDisciplinasComponent />);
  // The first request has to be there before the save is announced, or the faults would meet the
  // wrong reads.
  await waitFor(async () => expect(await server.control.received('listarDisciplinas')).toHaveLength(1));
  await act(announceSave);
  await server.control.release();
  expect(await tile('Matriculadas, 4 disciplinas')).toBeTruthy();
  // Once the second read is under way, the tile must still show its count.
  await waitFor(async () => expect(await server.control.received('listarDisciplinas')).toHaveLength(2));
  expect(await tile('Matriculadas, 4 disciplinas')).toBeTruthy();
});

test('an empty list does not read like one that never came', async () => {
  // An empty array is an answer, unlike no data, so the tile counts 0 and the sheet offers no
  // reload.
  await server.control.set('123456-7', 'disciplinas', []);
  await renderInApp(<SharedGridCategoriasDisciplinasComponent />);
  await userEvent.setup().press(await tile('Cursadas, 0 disciplinas'));
  expect(await screen.findByText('Nenhuma disciplina encontrada')).toBeTruthy();
  expect(screen.queryByText('Recarregar')).toBeNull();
});

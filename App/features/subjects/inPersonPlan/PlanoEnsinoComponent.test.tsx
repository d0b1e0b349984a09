/*
 * Checks the in-person teaching plan at two levels: the whole component against a local server
 * with two failing endpoints, and the function that builds the key for the plan's requests.
 */
import {screen, userEvent} from '@testing-library/react-native';

import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {DisciplinaContext} from '../public/DisciplinaContext';
import {chaveDoPlano} from './buscarPlanoPresencial';
import PlanoEnsinoComponent from './PlanoEnsinoComponent';

const server = localServer();
const civil = {cdShortname: 'DCIV1_51_2026', cdDisciplina: 'DCIV1', ano: 2026, semestre: 1, cdTurma: 'A'};

test('one failing part leaves a gap, stops none of the others and can be asked for again', async () => {
  // The reload below expects this part to arrive, so the fault must not outlast the first request.
  await server.control.fault('getPlanoEnsinoParteComum', {status: 500});
  await server.control.fault('getPlanoEnsinoBibliografiaComum', {status: 500});
  await renderInApp(
    <DisciplinaContext value={[{...civil, idCurso: {cdCurso: 'DIR', nmCurso: 'Direito'}}]}>
      <PlanoEnsinoComponent />
    </DisciplinaContext>,
    {login: '223456-1'},
  );
  // Waits until the placeholder has gone. The plan appears in one piece, so the checks after this
  // one need no waiting.
  expect(await screen.findByText('Duas provas escritas e um seminário em grupo.')).toBeTruthy();
  expect(screen.getByText('Direito')).toBeTruthy();
  expect(screen.getByText('Mestra')).toBeTruthy();
  expect(screen.queryByText('Pessoas, bens e fatos jurídicos.')).toBeNull();
  // A bibliography is withheld when the other one fails, whereas the skills on the next line
  // depend on their own request alone.
  expect(screen.queryByText('• Casos de direito civil')).toBeNull();
  expect(screen.getByText('• Redigir um parecer curto')).toBeTruthy();

  await userEvent.press(screen.getByRole('button', {name: 'Recarregar'}));
  expect(await screen.findByText('Pessoas, bens e fatos jurídicos.')).toBeTruthy();
  // The button can only disappear if flIncompleto starts from false again with the second load.
  expect(screen.queryByRole('button', {name: 'Recarregar'})).toBeNull();
});

// Both rows reach the same key by different ways. In the first, curso.idCurso supplies "DIR"
// before the "OUTRO" of disciplina is looked at. In the second, semestre and cdTurma are null in
// disciplina and come from curso, the last record.
test.each([
  [
    "the course's own fields win",
    {cdDisciplina: 'X', cdCurso: 'OUTRO'},
    {ano: 2026, semestre: 2, cdTurma: 'B', idCurso: {cdCurso: 'DIR'}},
  ],
  [
    'an empty field comes from the next record',
    {cdDisciplina: 'X', ano: 2026, semestre: null, cdTurma: null, idCurso: {cdCurso: 'DIR'}},
    {cdDisciplina: null, semestre: 2, cdTurma: 'B', idCurso: null},
  ],
])('the key of the plan: %s', (_, disciplina, curso) => {
  expect(chaveDoPlano(disciplina, {cdShortname: 'X', ...curso})).toEqual({
    cdCurso: 'DIR',
    cdDisciplina: 'X',
    ano: 2026,
    semestre: 2,
    cdTurma: 'B',
  });
});

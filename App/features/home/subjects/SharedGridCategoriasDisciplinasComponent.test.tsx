import {screen, userEvent, waitFor} from '@testing-library/react-native';

import type {Disciplina} from '../../../../local-server/main/subjects';
import {localServer} from '../../../testing/localServer';
import {renderInApp} from '../../../testing/renderInApp';
import {SharedGridCategoriasDisciplinasComponent} from './SharedGridCategoriasDisciplinasComponent';

const server = localServer();

test('a wrapped subject opens by its own short name, with its fields over those of the look-up', async () => {
  const [calculo] = await server.control.get<Disciplina[]>('123456-7', 'disciplinas');
  const {cdShortname} = calculo;
  const disciplina = {cdShortname, nmDisciplina: 'CÁLCULO I - SUB', dsCaminhoTemplate: 'old'};
  await server.control.set('123456-7', 'disciplinasSub', [{disciplina, tpProva: 'PROVA ONLINE'}]);

  await renderInApp(<SharedGridCategoriasDisciplinasComponent />, {routes: ['DisciplinaScreen']});
  const user = userEvent.setup();
  await user.press(await screen.findByRole('button', {name: 'Praxa Sub e Provas Online, 1 disciplinas'}));
  expect(await screen.findByText('#prova online')).toBeTruthy();
  await user.press(screen.getByText('Cálculo i - sub'));

  const opened = await screen.findByText(/^DisciplinaScreen/);
  await waitFor(() => expect(screen.queryByText('#prova online', {includeHiddenElements: true})).toBeNull());
  const params = JSON.parse(String(opened.props.children.at(-1)));
  expect(params.disciplina).toMatchObject({
    cdShortname,
    nmDisciplina: 'CÁLCULO I - SUB',
    cdDisciplina: calculo.cdDisciplina,
    dsCaminhoTemplate: 'template-1',
  });
});

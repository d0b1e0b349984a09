/*
 * Checks what a selection field shows for values that its list does or doesn't contain, by the
 * button's accessible name: the label, then the shown text if there is one.
 */
import {render, screen} from '@testing-library/react-native';

import {AppProviders} from '@/AppProviders';
import {CampoSelecao} from './CampoSelecao';
import {type Opcao, opcoes} from './opcoes';

const CIDADES = [{valor: '4115200', rotulo: 'Maringá'}];

// '1969' is missing from its list too, but is shown because the years offered have equal value and
// label, which marks a list of plain numbers.
it.each<[string, string, Opcao[] | undefined, string]>([
  ['the name of a code', '4115200', CIDADES, 'Campo, Maringá'],
  ['nothing for a code of another list', '3509502', CIDADES, 'Campo'],
  ['nothing for a code whose list has not come', '4115200', undefined, 'Campo'],
  ['a year that is no longer offered', '1969', opcoes('1971', '1970'), 'Campo, 1969'],
  ['a text that is no option', 'Londrina', CIDADES, 'Campo, Londrina'],
])('shows %s', async (_caso, valor, lista, name) => {
  const mudar = () => undefined;
  await render(
    <CampoSelecao
      nome="campo"
      valor={valor}
      rotulo="Campo"
      opcoes={lista}
      onMudar={mudar}
      onEscolher={mudar}
    />,
    {wrapper: AppProviders},
  );
  expect(await screen.findByRole('button', {name})).toBeTruthy();
});

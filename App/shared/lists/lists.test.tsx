import {act, render, screen, userEvent} from '@testing-library/react-native';
import {createRef} from 'react';
import {Text} from 'react-native';

import {AppProviders} from '../../AppProviders';
import {SemConteudoComponent} from './SemConteudoComponent';
import {SharedContainerListagemComponent} from './SharedContainerListagemComponent';
import {SharedLista} from './SharedLista';
import {SharedMestreDetalheComponent, type SharedMestreDetalheHandle} from './SharedMestreDetalheComponent';

const show = (element: React.ReactElement) => render(element, {wrapper: AppProviders});
const user = userEvent.setup();

test('an empty list says so; a failed one offers to load again', async () => {
  const onRefresh = jest.fn();
  const linha = (nome: string) => <Text>{nome}</Text>;
  const vazio = <SemConteudoComponent texto="Nenhuma nota lançada" />;

  await show(<SharedLista dados={[]} linha={linha} vazio={vazio} onRefresh={onRefresh} />);
  expect(screen.getByText('Nenhuma nota lançada')).toBeOnTheScreen();
  expect(screen.queryByText('Recarregar')).toBeNull();

  await show(<SharedLista dados={undefined} linha={linha} vazio={vazio} flFalhou onRefresh={onRefresh} />);
  expect(screen.queryByText('Nenhuma nota lançada')).toBeNull();
  expect(screen.getByText('Não foi possível carregar o conteúdo')).toBeOnTheScreen();
  await user.press(screen.getByText('Recarregar'));
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test('a card answers a touch unless it is told not to', async () => {
  const onPress = jest.fn();
  await show(
    <>
      <SharedContainerListagemComponent onPress={onPress}>
        <Text>Sim</Text>
      </SharedContainerListagemComponent>
      <SharedContainerListagemComponent onPress={onPress} flTouchable={false}>
        <Text>Não</Text>
      </SharedContainerListagemComponent>
    </>,
  );
  await user.press(screen.getByText('Sim'));
  await user.press(screen.getByText('Não'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the detail takes the place of the master until the screen goes back', async () => {
  const ref = createRef<SharedMestreDetalheHandle<{nome: string}>>();
  await show(
    <SharedMestreDetalheComponent
      ref={ref}
      componenteDetalhe={({nome}: {nome: string}) => <Text>{nome}</Text>}
      propsComponenteDetalhe={{nome: 'Padrão', onVoltar: () => ref.current?.exibirMestre()}}>
      <Text>Lista</Text>
    </SharedMestreDetalheComponent>,
  );
  await act(() => ref.current?.exibirDetalhe({nome: 'Cálculo I'}));
  expect(screen.getByText('Cálculo I')).toBeOnTheScreen();
  expect(screen.queryByText('Lista')).toBeNull();

  await user.press(screen.getByText('Voltar'));
  expect(await screen.findByText('Lista')).toBeOnTheScreen();
  expect(screen.queryByText('Cálculo I')).toBeNull();
});

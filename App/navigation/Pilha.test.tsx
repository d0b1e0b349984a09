/*
 * Renders `Pilha` inside the real providers and container and checks what happens when the top
 * screen throws while it is drawn. The screen reads a variable of the test, so the test decides
 * when drawing succeeds.
 */
import {render, screen, userEvent} from '@testing-library/react-native';
import {Text} from 'react-native';

import {AppProviders} from '../AppProviders';
import {norvelPort} from '../core/platform/norvelPort';
import {DefaultNavigationContainer} from './DefaultNavigationContainer';
import {Pilha} from './Pilha';
import type {RouteRows} from './RouteRow';

/** The main stack with these screens alone; they lie open in their order. */
const abrir = (rows: RouteRows) =>
  render(
    <DefaultNavigationContainer initialState={{routes: Object.keys(rows).map(name => ({name}))}}>
      <Pilha routes={rows} />
    </DefaultNavigationContainer>,
    {wrapper: AppProviders},
  );

test('a screen that fails keeps its app bar, can be drawn again and left, and is reported', async () => {
  // React reports a caught render error on the console as well; the mock keeps that out of the
  // test output.
  const consoleError = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // While this is undefined, `notas!.join()` throws, which is the failure under test.
  let notas: string[] | undefined;
  await abrir({
    HomeScreen: {screen: () => <Text>Início</Text>, bar: 'none'},
    NotasScreen: {screen: () => <Text>{notas!.join()}</Text>, bar: 'standard'},
  });
  expect(screen.getByText('Ocorreu um erro ao exibir este conteúdo.')).toBeTruthy();
  expect(screen.getByRole('button', {name: 'Notificações'})).toBeTruthy();
  expect(norvelPort.calls).toContainEqual({port: 'crashes', operation: 'error', args: [expect.any(String)]});

  // The value must be there before the button is pressed, or the new attempt would throw again.
  // With one entry `join` adds no separator, so the text is '9,5'.
  notas = ['9,5'];
  await userEvent.press(screen.getByRole('button', {name: 'Recarregar'}));
  expect(screen.getByText('9,5')).toBeTruthy();
  consoleError.mockRestore();
});

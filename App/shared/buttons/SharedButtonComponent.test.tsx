import {render, screen, userEvent} from '@testing-library/react-native';

import {AppProviders} from '../../AppProviders';
import {SharedButtonComponent} from './SharedButtonComponent';

test.each([
  ['a ready', {}, 1],
  ['a busy', {loading: true}, 0],
  ['a disabled', {disabled: true}, 0],
])('%s button', async (_, props, presses) => {
  const onPress = jest.fn();
  await render(
    <SharedButtonComponent onPress={onPress} {...props}>
      Enviar
    </SharedButtonComponent>,
    {wrapper: AppProviders},
  );
  await userEvent.press(screen.getByRole('button', {name: 'Enviar'}));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

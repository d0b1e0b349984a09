/*
 * Checks that `SharedButtonComponent` passes on a press only when it is neither busy nor disabled,
 * and that its accessible name tells of loading and afterwards returns to what it was.
 */
import {render, screen, userEvent} from '@testing-library/react-native';

import {AppProviders} from '@/AppProviders';
import {SharedButtonComponent} from './SharedButtonComponent';

// The last column is the number of calls expected from one press.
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
  // The press starts at the label, so the touchable around it has to receive it.
  await userEvent.press(screen.getByText('Enviar'));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test.each([
  [undefined, 'Enviar'],
  ['Enviar a foto', 'Enviar a foto'],
])(
  'a button with the name %p of its own loads, and then has its old name',
  async (accessibilityLabel, name) => {
    // With `undefined` the name comes from the text inside the button, otherwise from the label.
    const button = (loading: boolean) => (
      <SharedButtonComponent onPress={jest.fn()} loading={loading} accessibilityLabel={accessibilityLabel}>
        Enviar
      </SharedButtonComponent>
    );
    const {rerender} = await render(button(true), {wrapper: AppProviders});
    // Android's own word for "busy" would stay in the name.
    expect(screen.getByRole('button')).not.toBeBusy();
    expect(screen.getByRole('button')).toHaveAccessibleName(/Carregando/);
    // The same mounted button is rendered again, so a name left over from loading would show up
    // here.
    await rerender(button(false));
    expect(screen.getByRole('button')).toHaveAccessibleName(name);
  },
);

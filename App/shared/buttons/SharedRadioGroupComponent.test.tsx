/*
 * Checks that `SharedRadioGroupComponent` uses its default only at the start, then follows the
 * presses and reports each one, even on the option already chosen.
 */
import {render, screen, userEvent} from '@testing-library/react-native';
import {Text} from 'react-native';

import {AppProviders} from '@/AppProviders';
import {SharedRadioGroupComponent} from './SharedRadioGroupComponent';

const parcelas = [{vezes: 1}, {vezes: 3}];

// The component library animates its radio buttons.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('keeps its own choice, whatever the default becomes, and tells of every press', async () => {
  const onValueChange = jest.fn();
  // User events wait on timers between their steps, so under fake timers they must move the clock
  // themselves or the test would hang.
  const user = userEvent.setup({advanceTimers: jest.advanceTimersByTime});
  const group = (defaultValue: number) => (
    <SharedRadioGroupComponent
      opcoes={parcelas}
      onExtrairKey={({vezes}) => vezes}
      renderItem={({vezes}) => <Text>{`${vezes} vezes`}</Text>}
      defaultValue={defaultValue}
      onValueChange={onValueChange}
    />
  );
  await render(group(1), {wrapper: AppProviders});
  // The default changes from 1 to 3 in the mounted group, and option 1 must stay chosen.
  await screen.rerender(group(3));
  // A function, so that each use looks up the option that is checked at that moment.
  const chosen = () => screen.getByRole('radio', {checked: true});
  expect(chosen()).toHaveTextContent('1 vezes');

  await user.press(screen.getByText('3 vezes'));
  await user.press(chosen());
  expect(chosen()).toHaveTextContent('3 vezes');
  // The second `[3]` comes from pressing the chosen option again.
  expect(onValueChange.mock.calls).toEqual([[3], [3]]);
});

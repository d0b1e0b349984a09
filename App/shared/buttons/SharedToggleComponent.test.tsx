/*
 * Checks that `SharedToggleComponent` changes its selection and reports it exactly once for a
 * touch, a screen reader's press and a call through the ref.
 */
import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {createRef} from 'react';

import {AppProviders} from '@/AppProviders';
import {SharedToggleComponent, type SharedToggleHandle} from './SharedToggleComponent';

const selected = () => screen.getByRole('tab', {selected: true});

it('tells of each touch once, also on the selected option, of a screen reader and of the screen itself', async () => {
  const user = userEvent.setup();
  const onChange = jest.fn();
  const toggle = createRef<SharedToggleHandle>();
  await render(<SharedToggleComponent ref={toggle} onChange={onChange} />, {wrapper: AppProviders});
  expect(selected()).toHaveTextContent('Pagamentos');

  await user.press(screen.getByRole('tab', {name: 'Acordo Online'}));
  expect(selected()).toHaveTextContent('Acordo Online');
  // A touch on the selected option reports again, but only through its press-in.
  await user.press(selected());
  // Fires `onPress` without a press-in, as a screen reader does.
  await fireEvent.press(screen.getByRole('tab', {name: 'Pagamentos'}));
  expect(selected()).toHaveTextContent('Pagamentos');
  await act(() => toggle.current?.handleToggle(1));
  expect(selected()).toHaveTextContent('Acordo Online');
  // In order: the touch on the second option, the touch repeated on it, the screen reader's press
  // on the first, and the call through the ref.
  expect(onChange.mock.calls).toEqual([[1], [1], [0], [1]]);
});

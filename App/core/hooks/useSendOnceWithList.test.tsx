/*
 * Tests when `useSendOnceWithList` reads its list, by counting the calls of a mock reader. Fake
 * timers control the wait after a success, `focar` plays the focus and blur events of the
 * navigation, and `voltarAoApp` reports through `norvelPort` that the app has left the foreground
 * and come back.
 */
import {NavigationContext, type NavigationProp, type ParamListBase} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import {norvelPort} from '../platform/norvelPort';
import {useSendOnceWithList} from './useSendOnceWithList';

const ouvintes = {focus: new Set<() => void>(), blur: new Set<() => void>()};
let isFocused = true;
const navigation = {
  isFocused: () => isFocused,
  addListener: (evento: 'focus' | 'blur', ouvinte: () => void) => {
    ouvintes[evento].add(ouvinte);
    return () => ouvintes[evento].delete(ouvinte);
  },
} as unknown as NavigationProp<ParamListBase>;
const wrapper = ({children}: {children: ReactNode}) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Even with 0 milliseconds this lets pending promises go on, so a read that has just been started
 * is counted.
 */
const passar = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const focar = (agora: boolean) => {
  // Set before the listeners run, so that one which asks `isFocused` gets the new state.
  isFocused = agora;
  ouvintes[agora ? 'focus' : 'blur'].forEach(ouvinte => ouvinte());
};
const voltarAoApp = () => [false, true].forEach(agora => norvelPort.foreground(agora));

test('the list is read at the opening, on return and after a success, and only for a screen that sends', async () => {
  const ler = jest.fn(async () => ({ok: true as const, status: 200, problem: null, data: []}));
  const {result, rerender} = await renderHook(
    ({flLer}: {flLer: boolean}) => useSendOnceWithList(ler, flLer),
    {
      initialProps: {flLer: false},
      wrapper,
    },
  );
  await passar(0);
  expect(ler).not.toHaveBeenCalled();
  await rerender({flLer: true});
  await passar(0);
  expect(ler).toHaveBeenCalledTimes(1);

  // Blur has ended the subscription, so the return to the app adds no read. The focus then brings
  // the second, and a return with the screen open the third.
  focar(false);
  voltarAoApp();
  await passar(0);
  expect(ler).toHaveBeenCalledTimes(1);
  focar(true);
  await passar(0);
  expect(ler).toHaveBeenCalledTimes(2);
  voltarAoApp();
  await passar(0);
  expect(ler).toHaveBeenCalledTimes(3);

  const send = async () => ({ok: true as const, status: 200, problem: null});
  const envio = result.current({key: 'a', send, similarRecords: () => []});
  // The fourth read must still be missing after 1999 ms and come within 100 more, as its wait
  // starts when the outcome arrives.
  await passar(1999);
  expect((await envio).end).toBe('enviado');
  expect(ler).toHaveBeenCalledTimes(3);
  await passar(100);
  expect(ler).toHaveBeenCalledTimes(4);
});

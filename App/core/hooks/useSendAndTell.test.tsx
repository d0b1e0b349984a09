import {NavigationContext, type NavigationProp, type ParamListBase} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import {dialog} from '../platform/dialog';
import {session} from '../session/session';
import {useReloadAfterSave} from './useReloadAfterSave';
import {useSendAndTell} from './useSendAndTell';

type Result = {end: 'enviado' | 'falhou' | 'incerto'} | {ok: boolean};

let isFocused = true;
const focused = new Set<() => void>();
const navigation = {
  isFocused: () => isFocused,
  addListener(event: string, listener: () => void) {
    if (event === 'focus') focused.add(listener);
    return () => focused.delete(listener);
  },
} as unknown as NavigationProp<ParamListBase>;
const wrapper = ({children}: {children: ReactNode}) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);

const alert = jest.spyOn(dialog, 'alert').mockImplementation(() => {});
const [show, next, reload] = [jest.fn(), jest.fn(), jest.fn()];
let answer: (result?: Result) => Promise<void>;
const request = jest.fn(
  (_text: string) =>
    new Promise<Result | undefined>(resolve => {
      answer = result => act(async () => resolve(result));
    }),
);

async function press(isShown = false, about?: string) {
  const {result, unmount} = await renderHook(
    () => {
      useReloadAfterSave({fetch: reload, refresh: () => undefined});
      return useSendAndTell({
        about,
        send: request,
        ifSent: (_result, text) => ({message: ['Sucesso', text], show, next, isShown}),
        ifFailed: {message: ['Erro', 'Tente novamente']},
      });
    },
    {wrapper},
  );
  await act(() => {
    void result.current.send('nota');
    void result.current.send('nota');
  });
  expect(result.current.flEnviando).toBe(true);
  return {result, unmount};
}

beforeEach(() => {
  jest.clearAllMocks();
  isFocused = true;
});

test('sends once, tells the student, updates the lists and goes on', async () => {
  const {result} = await press();
  await answer({end: 'enviado'});
  expect(request).toHaveBeenCalledTimes(1);
  expect(show).toHaveBeenCalledWith('Sucesso', 'nota');
  expect(next).toHaveBeenCalledTimes(1);
  expect(reload).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();
  expect(result.current.flEnviando).toBe(false);
});

test('who has left reads the result in a dialog, and is led on after her return', async () => {
  await press();
  isFocused = false;
  await answer({ok: true});
  expect(alert).toHaveBeenCalledWith('Sucesso', 'nota');
  expect([show, next].map(({mock}) => mock.calls.length)).toEqual([0, 0]);
  isFocused = true;
  await act(() => focused.forEach(listener => listener()));
  expect(next).toHaveBeenCalledTimes(1);
});

test('who has left reads what the result is about', async () => {
  await press(false, 'Álgebra');
  isFocused = false;
  await answer({ok: false});
  expect(alert).toHaveBeenCalledWith('Erro', 'Álgebra: Tente novamente');
});

test('who has closed the screen reads the result, and is led nowhere', async () => {
  const {unmount} = await press();
  await unmount();
  await answer({ok: true});
  expect(alert).toHaveBeenCalledWith('Sucesso', 'nota');
  expect(next).not.toHaveBeenCalled();
});

test('a screen that shows the change already does not load again at once', async () => {
  await press(true);
  await answer({ok: true});
  expect(reload).not.toHaveBeenCalled();
});

test.each<[string, Result]>([
  ['a refusal', {end: 'falhou'}],
  ['a failed request', {ok: false}],
])('%s is told, and changes nothing else', async (_, result) => {
  await press();
  await answer(result);
  expect(alert.mock.calls).toEqual([['Erro', 'Tente novamente']]);
  expect([show, next, reload].map(({mock}) => mock.calls.length)).toEqual([0, 0, 0]);
});

test.each<[string, Result | undefined, () => void]>([
  ['an uncertain outcome', {end: 'incerto'}, () => {}],
  ['nothing sent', undefined, () => {}],
  ['a sign-out meanwhile', {end: 'enviado'}, () => session.raise()],
])('%s shows and starts nothing', async (_, result, happen) => {
  await press();
  happen();
  await answer(result);
  expect([alert, show, next, reload].map(({mock}) => mock.calls.length)).toEqual([0, 0, 0, 0]);
});

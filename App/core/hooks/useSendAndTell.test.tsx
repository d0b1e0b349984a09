/*
 * Tests `useSendAndTell` together with the reload and screen-holding hooks, using a fake
 * navigation object and a request that is settled by hand. `press` renders the hook and sends
 * twice, `answer` settles the request, and the assertions look at the mocks `alert`, `show`,
 * `next` and `reload`. Leaving the screen means setting `isFocused` to false; coming back also
 * takes a call of the `focused` listeners.
 */
import {NavigationContext, type NavigationProp, type ParamListBase} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import {useIsScreenHeld} from '../navigation/heldScreen';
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
    // Listeners of other events aren't kept; their unsubscriber simply finds nothing to delete.
    if (event === 'focus') focused.add(listener);
    return () => focused.delete(listener);
  },
} as unknown as NavigationProp<ParamListBase>;
const wrapper = ({children}: {children: ReactNode}) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);

/**
 * Replaces the property on `dialog`. `useSendAndTell` looks it up at the time of telling, so the
 * mock also serves as the default for `show`.
 */
const alert = jest.spyOn(dialog, 'alert').mockImplementation(() => {});
const [show, next, reload] = [jest.fn(), jest.fn(), jest.fn()];
let answer: (result?: Result) => Promise<void>;
const request = jest.fn(
  (_text: string) =>
    new Promise<Result | undefined>(resolve => {
      // Set anew by each request, so it settles the latest one. Resolving inside `act` lets the
      // state updates that follow finish before the assertions.
      answer = result => act(async () => resolve(result));
    }),
);

interface Options {
  isShown?: boolean;
  canLeave?: boolean;
  about?: string;
}

async function press({isShown, ...options}: Options = {}) {
  const {result, unmount} = await renderHook(
    () => {
      // Stands for a list that is on top together with the sender. Its `refresh` does nothing, so
      // `reload` counts just the immediate loads, not the one that follows two seconds later.
      useReloadAfterSave({fetch: reload, refresh: () => undefined});
      const isHeld = useIsScreenHeld();
      const sending = useSendAndTell({
        ...options,
        send: request,
        // Success on the open screen goes to `show`. The failure below has none and falls back to
        // the dialog.
        ifSent: (_result, text) => ({message: ['Sucesso', text], show, next, isShown}),
        ifFailed: {message: ['Erro', 'Tente novamente']},
      });
      return {...sending, isHeld};
    },
    {wrapper},
  );
  await act(() => {
    void result.current.send('nota');
    // Has to be dropped, because the first call is still waiting for its answer; the first test
    // proves it by counting requests.
    void result.current.send('nota');
  });
  expect(result.current).toMatchObject({flEnviando: true, isHeld: !options.canLeave});
  return {result, unmount};
}

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations: `alert` stays silent and `request`
  // still gives a promise.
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
  // `next` has been waiting in `useWhenOnTop` since the answer came. Changing `isFocused` alone
  // wouldn't start it, since it takes a focus event.
  await act(() => focused.forEach(listener => listener()));
  expect(next).toHaveBeenCalledTimes(1);
});

test('who has left reads what the result is about', async () => {
  await press({about: 'Álgebra'});
  isFocused = false;
  await answer({ok: false});
  expect(alert).toHaveBeenCalledWith('Erro', 'Álgebra: Tente novamente');
});

test('who has closed the screen reads the result, and is led nowhere', async () => {
  const {unmount} = await press();
  // Unmounting makes the on-top check false, so the message takes the way of a student who is
  // away. It also removes the focus listener, so nothing can start `next` any more.
  await unmount();
  await answer({ok: true});
  expect(alert).toHaveBeenCalledWith('Sucesso', 'nota');
  expect(next).not.toHaveBeenCalled();
});

test('a screen that shows the change already does not load again at once', async () => {
  await press({isShown: true});
  await answer({ok: true});
  expect(reload).not.toHaveBeenCalled();
});

test('a screen that the student can leave is not held', async () => {
  await press({canLeave: true});
  await answer({ok: true});
  expect(next).toHaveBeenCalledTimes(1);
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
  // Comes between the request and its answer, so the result is dropped although it reports
  // success.
  happen();
  await answer(result);
  expect([alert, show, next, reload].map(({mock}) => mock.calls.length)).toEqual([0, 0, 0, 0]);
});

/*
 * Tests the hooks that load, page and send, and `useOnTop`, with requests that the test itself
 * ends. `backEnd` records each request together with the functions that answer or fail it, so a
 * test decides in which order the answers arrive. The index in `calls` is the order in which the
 * hook asked, not the order of the answers. The tests of a group share one `calls` array, which is
 * emptied before each of them. The last test uses a real stack navigator instead.
 */
import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, render, renderHook} from '@testing-library/react-native';

import type {LoadAnswer} from '../basics/settle';
import {session} from '../session/session';
import {useLoad} from './useLoad';
import {type Page, useLoadPages} from './useLoadPages';
import {useOnTop} from './useOnTop';
import {useSend} from './useSend';

function backEnd<T>() {
  const calls: {args: unknown[]; answer: (answer: T) => Promise<void>; fail: () => Promise<void>}[] = [];
  const request = (...args: unknown[]) =>
    new Promise<T>((resolve, reject) => {
      // The promise stays open until the test calls `answer` or `fail`. Both run inside `act`, so
      // the state that follows from them is rendered before the next expectation.
      calls.push({
        args,
        answer: answer => act(async () => resolve(answer)),
        fail: () => act(async () => reject(new Error('cut'))),
      });
    });
  return {calls, request};
}

const ok = <T,>(data: T) => ({ok: true, data});

describe('useLoad', () => {
  const {calls, request} = backEnd<LoadAnswer<string[]>>();
  // Empties the array in place, because `request` keeps pushing to this very array.
  beforeEach(() => calls.splice(0));

  test('tells a failure from an empty answer and keeps what was shown', async () => {
    const {result} = await renderHook(() => useLoad(request));
    expect(result.current).toMatchObject({data: undefined, flFetching: true, hasFailed: false});
    await calls[0].answer(ok([]));
    expect(result.current).toMatchObject({data: [], flFetching: false, hasFailed: false});
    // `void` keeps `act` from waiting for the load, which can't end before the test answers it
    // further down.
    await act(() => void result.current.fetch());
    expect(result.current).toMatchObject({data: [], flFetching: true});
    await calls[1].answer({ok: false, failureText: 'Curso trancado'});
    expect(result.current).toMatchObject({
      data: [],
      flFetching: false,
      hasFailed: true,
      failureText: 'Curso trancado',
    });
    // A new load clears the failure text at once, before its answer is there.
    await act(() => void result.current.fetch());
    expect(result.current.failureText).toBeUndefined();
    await calls[2].fail();
    expect(result.current).toMatchObject({flFetching: false, hasFailed: true});
  });

  test('the latest load wins', async () => {
    const {result} = await renderHook(() => useLoad(request));
    await act(() => void result.current.fetch());
    // The second load is answered first. `useLatest` gave the loads the tickets 1 and 2, so the
    // answer to the first finds that 2 is the latest and is dropped.
    await calls[1].answer(ok(['new']));
    await calls[0].answer(ok(['old']));
    expect(result.current).toMatchObject({data: ['new'], flFetching: false});
  });

  test('a new key drops what belonged to the old one', async () => {
    const {result, rerender} = await renderHook(
      ({cd}: {cd: string}) => useLoad(() => request(cd), {key: cd}),
      {
        initialProps: {cd: 'A'},
      },
    );
    await calls[0].answer(ok(['of A']));
    await rerender({cd: 'B'});
    // The state still belongs to key A here. The hook compares the keys while it renders, so the
    // old data disappear without waiting for an answer.
    expect(result.current).toMatchObject({data: undefined, flFetching: true});
    expect(calls[1].args).toEqual(['B']);
    // A failed load keeps what was shown, but only under its own key: the data of A must not come
    // back for B.
    await calls[1].answer({ok: false});
    expect(result.current).toMatchObject({data: undefined, hasFailed: true});
  });

  test('by hand: loads when it is told to, with the arguments given', async () => {
    const {result} = await renderHook(() => useLoad((cd: string) => request(cd), {manual: true}));
    expect(result.current.flFetching).toBe(false);
    expect(calls).toHaveLength(0);
    await act(() => void result.current.fetch('C'));
    expect(calls[0].args).toEqual(['C']);
    await calls[0].answer(ok(['of C']));
    expect(result.current.data).toEqual(['of C']);
  });

  test('a refresh is unseen, whatever comes of it, and leaves what is the same', async () => {
    const {result} = await renderHook(() => useLoad(request));
    const refresh = () => act(() => void result.current.refresh());
    // The load that still runs may have asked too early.
    await refresh();
    // `refresh` waits for the running load to end, so its own request, call 1, is sent only after
    // call 0 has been answered.
    expect(calls).toHaveLength(1);
    await calls[0].answer(ok(['old']));
    // Kept to compare by identity below: an equal answer must leave the same array, not put a copy
    // in its place.
    const shown = result.current.data;
    // Three ends that must change nothing: a rejection, a makeshift answer and data equal to what
    // shows. Each round ends one refresh and starts the next, so call 4 is open after the loop.
    for (const end of [
      () => calls[1].fail(),
      () => calls[2].answer({ok: true, data: [], isMakeshift: true}),
      () => calls[3].answer(ok(['old'])),
    ]) {
      expect(result.current.flFetching).toBe(false);
      await end();
      expect(result.current).toMatchObject({flFetching: false, hasFailed: false});
      expect(result.current.data).toBe(shown);
      await refresh();
    }
    await calls[4].answer(ok(['new']));
    expect(result.current.data).toEqual(['new']);
  });

  test('an answer for an earlier session is not written', async () => {
    const {result} = await renderHook(() => useLoad(request));
    // The session changes after the load has started. The load is still the latest one, yet its
    // answer belongs to the session before.
    session.raise();
    await calls[0].answer(ok(['of another student']));
    expect(result.current.data).toBeUndefined();
  });
});

describe('useLoadPages', () => {
  const {calls, request} = backEnd<LoadAnswer<Page<string>>>();
  const page = (...itens: string[]) => ok({itens, hasMore: true});
  beforeEach(() => calls.splice(0));

  test('adds page after page, and loses none that failed or was overtaken', async () => {
    const {result} = await renderHook(() => useLoadPages(request));
    const more = () => act(() => void result.current.fetchMore());
    await more();
    // While the first page is loading, `fetchMore` asks for nothing.
    expect(calls.map(call => call.args)).toEqual([[0]]);
    await calls[0].answer(page('a'));
    await more();
    expect(result.current).toMatchObject({flFetching: false, isFetchingMore: true});
    await calls[1].answer({ok: false});
    expect(result.current).toMatchObject({data: ['a'], hasFailed: false, hasFetchMoreFailed: true});
    // The first of these two calls repeats page 1, which has failed. The second comes while that
    // request runs and asks for nothing, so the pages asked for are 0, 1 and 1.
    await more();
    await more();
    await calls[2].answer(page('b'));
    expect(calls.map(call => call.args)).toEqual([[0], [1], [1]]);
    expect(result.current.data).toEqual(['a', 'b']);

    await more();
    // A new load from the start overtakes page 2, which is call 3. The answer "c" arrives first
    // and must not be added to either list.
    await act(() => void result.current.fetch());
    await calls[3].answer(page('c'));
    await calls[4].answer(page('A'));
    expect(result.current.data).toEqual(['A']);
    await more();
    // The list has started again with one page, so the next one is page 1, although two pages were
    // shown before.
    expect(calls[5].args).toEqual([1]);
    await calls[5].answer(ok({itens: ['B'], hasMore: false}));
    expect(result.current.data).toEqual(['A', 'B']);
    // The last page said `hasMore: false`, so the count of calls stays at 6.
    await more();
    expect(calls).toHaveLength(6);
  });

  test('a refresh reads all pages that are shown', async () => {
    const {result} = await renderHook(() => useLoadPages(request));
    await calls[0].answer(page('a'));
    await act(() => void result.current.fetchMore());
    await calls[1].answer(page('b'));
    await act(() => void result.current.refresh());
    await calls[2].answer(page('new'));
    // Page 0 alone changes nothing yet: the list is replaced only when both shown pages have been
    // read again.
    expect(result.current.data).toEqual(['a', 'b']);
    await calls[3].answer(page('a'));
    expect(result.current.data).toEqual(['new', 'a']);
    // Two pages still show after the refresh, so the next one is page 2.
    await act(() => void result.current.fetchMore());
    expect(calls.map(({args}) => args[0])).toEqual([0, 1, 0, 1, 2]);
  });

  test('a refresh brings a page that is on its way or has failed, too', async () => {
    const {result} = await renderHook(() => useLoadPages(request));
    await calls[0].answer(page('a'));
    await act(() => void result.current.fetchMore());
    // Page 1, call 1, is still on its way when the refresh starts. The refresh reads both pages,
    // as calls 2 and 3.
    await act(() => void result.current.refresh());
    await calls[1].answer(page('b'));
    await calls[2].answer(page('a'));
    expect(result.current.data).toEqual(['a', 'b']);
    await calls[3].answer(page('b'));

    await act(() => void result.current.fetchMore());
    await calls[4].answer({ok: false});
    await act(() => void result.current.refresh());
    // Page 2 has failed, but the refresh reads it along with the two shown pages: calls 5, 6 and 7
    // are pages 0, 1 and 2. Its success also clears `hasFetchMoreFailed`.
    for (const [at, row] of ['a', 'b', 'c'].entries()) await calls[5 + at].answer(page(row));
    expect(result.current).toMatchObject({data: ['a', 'b', 'c'], hasFetchMoreFailed: false});
  });
});

describe('useSend', () => {
  const {calls, request} = backEnd<string>();
  beforeEach(() => calls.splice(0));

  test('refuses a second send while one runs', async () => {
    const {result} = await renderHook(() => useSend(request));
    let first: Promise<unknown> | undefined;
    let second: Promise<unknown> | undefined;
    // Both sends start before the hook can render again, so the refusal can't rest on a rendered
    // `flEnviando`. The refused one gives undefined and makes no request.
    await act(() => {
      first = result.current.send('text');
      second = result.current.send('text');
    });
    expect(result.current.flEnviando).toBe(true);
    await calls[0].answer('saved');
    expect(await first).toBe('saved');
    expect(await second).toBeUndefined();
    expect(calls).toHaveLength(1);
    expect(result.current.flEnviando).toBe(false);
  });

  test('can send again after a failure, which the caller hears of', async () => {
    const {result} = await renderHook(() => useSend(request));
    let failed: Promise<void> | undefined;
    await act(() => {
      // The expectation is attached before `fail` runs, so the rejection has a handler when it
      // comes.
      failed = expect(result.current.send()).rejects.toThrow('cut');
    });
    await calls[0].fail();
    await failed;
    await act(() => void result.current.send());
    expect(calls).toHaveLength(2);
  });

  test('an answer for an earlier session is no answer', async () => {
    const {result} = await renderHook(() => useSend(request));
    let sent: Promise<unknown> | undefined;
    await act(() => {
      sent = result.current.send();
    });
    // The request itself succeeds, but the caller gets undefined, as the session has changed since
    // the send.
    session.raise();
    await calls[0].answer('saved');
    expect(await sent).toBeUndefined();
  });
});

test('useOnTop: only while the screen that asked is there and on top', async () => {
  let isOnTop = () => false;
  const First = () => {
    // Hands the function out of the component, so that the test can still ask it when the screen
    // is covered or gone.
    isOnTop = useOnTop();
    return null;
  };
  const Second = () => null;
  const Stack = createStackNavigator<{First: undefined; Second: undefined}>();
  const navigation = createNavigationContainerRef<{First: undefined; Second: undefined}>();
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{animation: 'none'}}>
        <Stack.Screen name="First" component={First} />
        <Stack.Screen name="Second" component={Second} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The stack moves its cards in the following frames.
  const go = (move: () => void) =>
    act(async () => {
      move();
      await new Promise(resolve => setTimeout(resolve, 50));
    });
  expect(isOnTop()).toBe(true);
  await go(() => navigation.navigate('Second'));
  expect(isOnTop()).toBe(false);
  await go(() => navigation.goBack());
  expect(isOnTop()).toBe(true);
  // `reset` removes First instead of covering it. The function it handed out before must then
  // answer false, too.
  await go(() => navigation.reset({routes: [{name: 'Second'}]}));
  expect(isOnTop()).toBe(false);
});

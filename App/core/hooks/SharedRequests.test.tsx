/*
 * Checks when components share an answer. The fake request numbers its answers, so equal numbers
 * mean one shared request.
 */
import {act, renderHook} from '@testing-library/react-native';

import {session} from '../session/session';
import {SharedRequests, useSharedRequest} from './SharedRequests';

const request = jest.fn();
const useTwo = () => [useSharedRequest(request), useSharedRequest(request)];

beforeEach(() => {
  let answers = 0;
  request.mockReset().mockImplementation(async () => ++answers);
});

test('two components share their first answer; asking again asks for the one that does', async () => {
  const {result} = await renderHook(useTwo, {wrapper: SharedRequests});
  const [first, second] = result.current;
  await act(async () => {
    expect(await Promise.all([first(), second()])).toEqual([1, 1]);
    // A second call of the same component sends a new request.
    expect(await first()).toBe(2);
    // This component has asked before too, so it gets 3 and not the 2 just fetched.
    expect(await second()).toBe(3);
  });
});

test('an answer of the session before is not shared', async () => {
  const {result} = await renderHook(useTwo, {wrapper: SharedRequests});
  await result.current[0]();
  // Ends the session in which the first answer was fetched.
  session.raise();
  expect(await result.current[1]()).toBe(2);
});

test('elsewhere each component asks for itself', async () => {
  // Without the wrapper there is no place to keep answers.
  const {result} = await renderHook(useTwo);
  expect(await Promise.all(result.current.map(ask => ask()))).toEqual([1, 2]);
});

/*
 * Tests how changes told as done are laid over the server's records until a record contains them,
 * their time is over or the session changes. The steps build on one another, as they share
 * `saved`.
 */
import {session} from '../session/session';
import {toldAsDone} from './toldAsDone';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('what was told as done stays on the list until the record tells it, for some minutes, for one student', () => {
  const saved = toldAsDone<string[]>();
  const add = (item: string) => saved.tell(item, list => (list.includes(item) ? list : [...list, item]));
  add('card');
  add('account');
  expect(saved.over([])).toEqual(['card', 'account']);
  expect(saved.over(['card'])).toEqual(['card', 'account']);
  // The server's record has contained the card, so a later record without it counts.
  expect(saved.over([])).toEqual(['account']);

  // What was done last counts.
  saved.tell('account', list => (list.includes('account') ? list.filter(item => item !== 'account') : list));
  expect(saved.over(['account'])).toEqual([]);

  add('card');
  // Ten minutes are more than the five for which a change is kept.
  jest.advanceTimersByTime(10 * 60_000);
  expect(saved.over([])).toEqual([]);
  add('card');
  // A thing outside `isIn` is skipped but not forgotten, as the next line shows.
  expect(saved.over([], thing => thing === 'account')).toEqual([]);
  expect(saved.over([], thing => thing === 'card')).toEqual(['card']);
  session.raise();
  expect(saved.over([])).toEqual([]);
});

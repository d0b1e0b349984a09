/*
 * Checks on a fake clock when `lateNewsOf` repeats an old answer and when it lets the fresh one
 * through. Both back ends answer with the same live `cards` array, so an old result also proves
 * that a copy was kept.
 */
import {answer} from './call.ts';
import {lateNewsOf} from './lateNews.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a back end knows its own news at once, and those of the others two seconds later', () => {
  const news = lateNewsOf(2000);
  const cards: string[] = [];
  const ask = (backEnd: string, question = 'cards') => news.tell(backEnd, question, answer(200, cards)).body;
  const take = (backEnd: string, card: string) => {
    cards.push(card);
    news.took(backEnd);
  };
  for (const backEnd of ['bank', 'school']) expect(ask(backEnd)).toEqual([]);

  jest.advanceTimersByTime(1);
  take('bank', 'first');
  expect(ask('bank')).toEqual(['first']);
  expect(ask('school')).toEqual([]);
  // This question is new, so there is no old answer to repeat.
  expect(ask('school', 'all cards')).toEqual(['first']);

  // A second change doesn't delay the news of the first one.
  jest.advanceTimersByTime(1500);
  take('bank', 'second');
  expect(ask('school')).toEqual([]);
  // The clock now stands at 2001 ms, exactly 2000 after the first card. The old answer expires,
  // and the fresh one shows the second card too, though that is only 500 ms old.
  jest.advanceTimersByTime(500);
  expect(ask('school')).toEqual(['first', 'second']);

  jest.advanceTimersByTime(1);
  take('bank', 'third');
  expect(ask('school')).toHaveLength(2);
  // A 401 is never held back, and `forget` drops the kept answers, so the third card appears
  // without a wait.
  expect(news.tell('school', 'cards', answer(401)).status).toBe(401);
  news.forget();
  expect(ask('school')).toHaveLength(3);
});

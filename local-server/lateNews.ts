import {Answer} from './call.ts';
import {isStream} from './send.ts';

interface Given {
  at: number;
  answer: Answer;
}

/** What a system knows, or that it knows nothing; no file, and no refused token. */
const isNews = ({status, body}: Answer) =>
  (status === 200 || status === 404) && !Buffer.isBuffer(body) && !isStream(body);

/**
 * The university's back ends are separate systems that learn of each other late: until so many milliseconds after one
 * has taken something, the others give their former answers. What a back end has taken itself it tells at once.
 */
export function lateNewsOf(delay: number) {
  const given = new Map<string, Map<string, Given>>();
  const taken: {backEnd: string; at: number}[] = [];

  return {
    took(backEnd: string) {
      taken.push({backEnd, at: Date.now()});
      given.delete(backEnd);
    },
    /** What the back end says to a question, which names who asks: what it knows by now, or its former answer. */
    tell(backEnd: string, question: string, fresh: Answer): Answer {
      if (!isNews(fresh)) return fresh;
      const answers = given.get(backEnd) ?? new Map<string, Given>();
      const before = answers.get(question);
      const unknown = before && taken.find(news => news.backEnd !== backEnd && news.at >= before.at);
      if (unknown && Date.now() < unknown.at + delay) return before.answer;
      // The state behind it may change before it goes out again.
      const copy = new Answer(fresh.status, structuredClone(fresh.body), fresh.headers);
      given.set(backEnd, answers.set(question, {at: Date.now(), answer: copy}));
      return fresh;
    },
    /** Whoever changes a state by hand wants to see it. */
    forget() {
      given.clear();
      taken.length = 0;
    },
  };
}

import {Answer} from './call.ts';
import {isStream} from './send.ts';

interface Given {
  at: number;
  answer: Answer;
}

/**
 * Whether a back end sends this answer in an outdated form as long as it doesn't know of a change. That holds for
 * data and for the answer "not found", but not for files and refusals.
 */
const isNews = ({status, body}: Answer) =>
  (status === 200 || status === 404) && !Buffer.isBuffer(body) && !isStream(body);

/**
 * Simulates that the university's back ends are separate systems that learn of each other's changes late. After one
 * back end has stored something, the others repeat their earlier answers for `delay` milliseconds. The back end that
 * stored it gives the new data at once.
 */
export function lateNewsOf(delay: number) {
  const given = new Map<string, Map<string, Given>>();
  const taken: {backEnd: string; at: number}[] = [];

  return {
    took(backEnd: string) {
      taken.push({backEnd, at: Date.now()});
      given.delete(backEnd);
    },
    /**
     * Gives the answer that this back end would send now. This is `fresh` or, if the back end can't know of the
     * latest change yet, its earlier answer to the same request. `question` identifies the request. It must also
     * contain the token, so that no student gets another student's answer.
     */
    tell(backEnd: string, question: string, fresh: Answer): Answer {
      if (!isNews(fresh)) return fresh;
      const answers = given.get(backEnd) ?? new Map<string, Given>();
      const before = answers.get(question);
      const unknown = before && taken.find(news => news.backEnd !== backEnd && news.at >= before.at);
      if (unknown && Date.now() < unknown.at + delay) return before.answer;
      // Keeps a copy, because the data in the answer may be changed later.
      const copy = new Answer(fresh.status, structuredClone(fresh.body), fresh.headers);
      given.set(backEnd, answers.set(question, {at: Date.now(), answer: copy}));
      return fresh;
    },
    /** Forgets all earlier answers, so that a test that has changed a state sees the change at once. */
    forget() {
      given.clear();
      taken.length = 0;
    },
  };
}

import {Answer} from './call.ts';
import {isStream} from './send.ts';

interface Given {
  at: number;
  answer: Answer;
}

const canBeOutdated = ({status, body}: Answer) =>
  (status === 200 || status === 404) && !Buffer.isBuffer(body) && !isStream(body);

/** Like the university's systems, back ends learn only after `delay` ms what another one has stored. */
export function lateNewsOf(delay: number) {
  const given = new Map<string, Map<string, Given>>();
  const taken: {backEnd: string; at: number}[] = [];

  return {
    took(backEnd: string) {
      taken.push({backEnd, at: Date.now()});
      given.delete(backEnd);
    },
    /** `question` must contain the token, so that no student gets another one's answer. */
    tell(backEnd: string, question: string, fresh: Answer): Answer {
      if (!canBeOutdated(fresh)) return fresh;
      const answers = given.get(backEnd) ?? new Map<string, Given>();
      const before = answers.get(question);
      const unknown = before && taken.find(news => news.backEnd !== backEnd && news.at >= before.at);
      if (unknown && Date.now() < unknown.at + delay) return before.answer;
      // A copy, because later requests may change the data in the answer.
      const copy = new Answer(fresh.status, structuredClone(fresh.body), fresh.headers);
      given.set(backEnd, answers.set(question, {at: Date.now(), answer: copy}));
      return fresh;
    },
    forget() {
      given.clear();
      taken.length = 0;
    },
  };
}

export interface Fault {
  /** How many answers it spoils; 1 by default, `null` for all of them until `clearFaults`. */
  times?: number | null;
  /** Milliseconds before anything else happens. */
  delay?: number;
  /** Nothing happens before `release`: a test that needs an order of answers depends on no clock. */
  hold?: boolean;
  /** Answered in place of the real answer. */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /**
   * "never": no answer at all. "cut": the line breaks before the request is served.
   * "lost": the request is served, its answer gets lost. "half": the line breaks in the middle of the answer.
   */
  end?: 'never' | 'cut' | 'lost' | 'half';
}

interface Waiting extends Fault {
  target: string;
  left: number;
}

/** Where a fault strikes: an endpoint's name, or a part of the path, with the verb before it if need be. */
export const hits = (target: string, verb: string, path: string, endpoint?: string): boolean => {
  const [first, second] = target.split(' ');
  if (second) return first === verb && path.includes(second);
  return first.includes('/') ? path.includes(first) : first === endpoint;
};

export function faultsOf() {
  const waiting: Waiting[] = [];
  const held: (() => void)[] = [];
  const release = () => {
    for (const fault of waiting) fault.hold = false;
    for (const go of held.splice(0)) go();
  };
  return {
    add: (target: string, fault: Fault) =>
      void waiting.push({...fault, target, left: fault.times === null ? Infinity : (fault.times ?? 1)}),
    /** What goes wrong with this answer: the oldest fault of a limited number, over all those without end. */
    take(verb: string, path: string, endpoint?: string): Fault {
      const hit = waiting.filter(({target}) => hits(target, verb, path, endpoint));
      const next = hit.find(({left}) => left !== Infinity);
      if (next && --next.left <= 0) waiting.splice(waiting.indexOf(next), 1);
      return Object.assign({}, ...hit.filter(({left}) => left === Infinity), next);
    },
    /** Waits for the next `release`. */
    held: () => new Promise<void>(go => void held.push(go)),
    release,
    clear() {
      waiting.length = 0;
      release();
    },
  };
}

export interface Fault {
  /** The number of answers that this fault changes: 1 by default. `null` changes all answers until `clearFaults`. */
  times?: number | null;
  /** Milliseconds that the server waits before it handles the request. */
  delay?: number;
  /**
   * The server doesn't handle the request until the test calls `release`. In this way a test chooses the order of
   * answers without relying on time.
   */
  hold?: boolean;
  /** The status that is sent in place of the real answer. */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /**
   * How the connection ends.
   *
   * - "never": the request gets no answer and stays open.
   * - "cut": the connection breaks before the request is handled.
   * - "lost": the request is handled, but the connection breaks before the answer.
   * - "half": the connection breaks in the middle of the answer.
   */
  end?: 'never' | 'cut' | 'lost' | 'half';
}

interface Waiting extends Fault {
  target: string;
  left: number;
}

/**
 * Whether `target` names this request. `target` is the name of an endpoint, a part of the path, or a verb and a part
 * of the path ("POST /token/renew").
 */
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
    /**
     * Gives all faults that apply to this request, merged into one, or an empty object if there are none:
     *
     * 1. Every fault without a limit (`times: null`) applies.
     * 2. Of the faults with a limit only the oldest applies, and this call uses it once. Its fields replace the same
     *    fields of the faults without a limit.
     */
    take(verb: string, path: string, endpoint?: string): Fault {
      const hit = waiting.filter(({target}) => hits(target, verb, path, endpoint));
      const next = hit.find(({left}) => left !== Infinity);
      if (next && --next.left <= 0) waiting.splice(waiting.indexOf(next), 1);
      return Object.assign({}, ...hit.filter(({left}) => left === Infinity), next);
    },
    /** Resolves at the next `release`. */
    held: () => new Promise<void>(go => void held.push(go)),
    release,
    clear() {
      waiting.length = 0;
      release();
    },
  };
}

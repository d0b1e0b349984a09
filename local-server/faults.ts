export interface Fault {
  /** How many answers change: 1 if missing, with null all until `clearFaults`. */
  times?: number | null;
  /** In milliseconds. */
  delay?: number;
  /** Waits for `release`, so that a test chooses the order of answers without relying on time. */
  hold?: boolean;
  /** Sent in place of the real answer, without handling the request. */
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /** "never" and "cut" come before the request is handled, "lost" and "half" (of the answer) after it. */
  end?: 'never' | 'cut' | 'lost' | 'half';
}

interface Waiting extends Fault {
  target: string;
  left: number;
}

/** `target` is the name of an endpoint or a part of its path, such as "POST /token/renew". */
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
    /** Merges the faults without a limit with the oldest limited one, which has one use less afterwards. */
    take(verb: string, path: string, endpoint?: string): Fault {
      const hit = waiting.filter(({target}) => hits(target, verb, path, endpoint));
      const next = hit.find(({left}) => left !== Infinity);
      if (next && --next.left <= 0) waiting.splice(waiting.indexOf(next), 1);
      return Object.assign({}, ...hit.filter(({left}) => left === Infinity), next);
    },
    held: () => new Promise<void>(go => void held.push(go)),
    release,
    clear() {
      waiting.length = 0;
      release();
    },
  };
}

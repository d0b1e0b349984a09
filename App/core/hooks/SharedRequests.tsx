import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

import {session} from '../session/session';

interface Sent {
  sessionNumber: number;
  answer: Promise<unknown>;
}

const SentContext = createContext<Map<string, Sent> | null>(null);

/** The components in here send a request that several of them need only once: see `useSharedRequest`. */
export function SharedRequests({children}: {children: ReactNode}) {
  const [sent] = useState(() => new Map<string, Sent>());
  return <SentContext value={sent}>{children}</SentContext>;
}

/**
 * Gives back `request` so that the components within one `SharedRequests` share its answer by `name`: the first
 * call of each component takes the answer that another one has already asked for, every later call asks again.
 * Nothing is shared across session numbers. Outside `SharedRequests` each call asks.
 */
export function useSharedRequest<T>(name: string, request: () => Promise<T>): () => Promise<T> {
  const sent = useContext(SentContext);
  const latest = useRef(request);
  const hasAsked = useRef(false);

  useLayoutEffect(() => {
    latest.current = request;
  });

  return useCallback(() => {
    const before = hasAsked.current ? undefined : sent?.get(name);
    hasAsked.current = true;
    if (before && session.isCurrent(before.sessionNumber)) return before.answer as Promise<T>;
    const answer = latest.current();
    sent?.set(name, {sessionNumber: session.number(), answer});
    return answer;
  }, [name, sent]);
}

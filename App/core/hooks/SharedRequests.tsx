import {createContext, type ReactNode, useCallback, useContext, useRef, useState} from 'react';

import {naSessao} from '../session/naSessao';

type Request = () => Promise<unknown>;

interface Sent {
  answer: Promise<unknown>;
  isCurrent: () => boolean;
}

const SentContext = createContext<Map<Request, Sent> | null>(null);

/** The components in here send a request that several of them need only once: see `useSharedRequest`. */
export function SharedRequests({children}: {children: ReactNode}) {
  const [sent] = useState(() => new Map<Request, Sent>());
  return <SentContext value={sent}>{children}</SentContext>;
}

/** Drops the answers that have been shared so far: whoever is drawn next asks anew. */
export function useForgetShared(): () => void {
  const sent = useContext(SentContext);
  return useCallback(() => sent?.clear(), [sent]);
}

/**
 * Gives back `request` so that the components within one `SharedRequests` share its answer: the first call of each
 * component takes the answer that another one has already asked for, every later call asks again. The function itself
 * is what they share it by, so it is made outside them. Nothing is shared across session numbers. Outside
 * `SharedRequests` each call asks.
 */
export function useSharedRequest<T>(request: () => Promise<T>): () => Promise<T> {
  const sent = useContext(SentContext);
  const hasAsked = useRef(false);

  return useCallback(() => {
    const before = hasAsked.current ? undefined : sent?.get(request);
    hasAsked.current = true;
    if (before?.isCurrent()) return before.answer as ReturnType<typeof request>;
    const isCurrent = naSessao();
    const answer = request();
    sent?.set(request, {answer, isCurrent});
    return answer;
  }, [request, sent]);
}

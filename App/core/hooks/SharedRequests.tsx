import {createContext, type ReactNode, useCallback, useContext, useRef, useState} from 'react';

import {captureSession} from '../session/captureSession';

type Request = () => Promise<unknown>;

interface Sent {
  answer: Promise<unknown>;
  isCurrent: () => boolean;
}

const SentContext = createContext<Map<Request, Sent> | null>(null);

/** Lets the components inside it share the answers of requests that several of them need: see `useSharedRequest`. */
export function SharedRequests({children}: {children: ReactNode}) {
  const [sent] = useState(() => new Map<Request, Sent>());
  return <SentContext value={sent}>{children}</SentContext>;
}

/**
 * Gives a function that discards the shared answers, so that components mounted afterwards send their requests again.
 */
export function useForgetShared(): () => void {
  const sent = useContext(SentContext);
  return useCallback(() => sent?.clear(), [sent]);
}

/**
 * Wraps `request` so that several components inside the same `SharedRequests` share one answer.
 *
 * 1. The first call of a component gets the answer that another component has already requested. If no other
 *    component has, it sends the request.
 * 2. Every later call of the same component sends the request again, because the component wants newer data.
 * 3. The function `request` itself is the key to the shared answer, so it must be defined outside the components.
 * 4. Answers from an earlier session are never reused. Outside `SharedRequests` every call sends the request.
 */
export function useSharedRequest<T>(request: () => Promise<T>): () => Promise<T> {
  const sent = useContext(SentContext);
  const hasAsked = useRef(false);

  return useCallback(() => {
    const before = hasAsked.current ? undefined : sent?.get(request);
    hasAsked.current = true;
    if (before?.isCurrent()) return before.answer as ReturnType<typeof request>;
    const isCurrent = captureSession();
    const answer = request();
    sent?.set(request, {answer, isCurrent});
    return answer;
  }, [request, sent]);
}

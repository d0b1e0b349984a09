import {createContext, type ReactNode, useCallback, useContext, useRef, useState} from 'react';

import {captureSession} from '../session/captureSession';

type Request = () => Promise<unknown>;

interface Sent {
  answer: Promise<unknown>;
  isCurrent: () => boolean;
}

const SentContext = createContext<Map<Request, Sent> | null>(null);

export function SharedRequests({children}: {children: ReactNode}) {
  const [sent] = useState(() => new Map<Request, Sent>());
  return <SentContext value={sent}>{children}</SentContext>;
}

export function useForgetShared(): () => void {
  const sent = useContext(SentContext);
  return useCallback(() => sent?.clear(), [sent]);
}

/** `request` itself is the key to the shared answer, so it must be defined outside the components. */
export function useSharedRequest<T>(request: () => Promise<T>): () => Promise<T> {
  const sent = useContext(SentContext);
  const hasAsked = useRef(false);

  return useCallback(() => {
    // A further call of the same component wants newer data.
    const before = hasAsked.current ? undefined : sent?.get(request);
    hasAsked.current = true;
    if (before?.isCurrent()) return before.answer as ReturnType<typeof request>;
    const isCurrent = captureSession();
    const answer = request();
    sent?.set(request, {answer, isCurrent});
    return answer;
  }, [request, sent]);
}

import {foreground} from './foreground';

/** Android stops timers while the app is behind another one or the phone is locked. There the wait is over at once. */
export function waitInFront(ms: number, action: () => void): void {
  if (!foreground.isActive()) return action();
  const end = () => {
    clearTimeout(timer);
    stopListening();
    action();
  };
  const timer = setTimeout(end, ms);
  const stopListening = foreground.onLeave(end);
}

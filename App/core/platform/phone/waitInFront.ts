import {foreground} from './foreground';

/** Acts at once if the student leaves the app, because Android pauses timers in the background. */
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

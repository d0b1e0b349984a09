import {foreground} from './foreground';

/**
 * Runs `action` after `ms` milliseconds, or at once if the student leaves the app before. Android pauses timers while
 * an app is in the background, so the action would otherwise run much too late.
 */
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

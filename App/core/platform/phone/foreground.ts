import {AppState, type AppStateStatus} from 'react-native';

const listen = (wanted: AppStateStatus) => (listener: () => void) => {
  const subscription = AppState.addEventListener('change', state => {
    if (state === wanted) listener();
  });
  return () => subscription.remove();
};

/** Whether the app is in front, or behind another one. */
export const foreground = {
  isActive: (): boolean => AppState.currentState !== 'background',
  /** Hears each time that the app comes back to the front. */
  onReturn: listen('active'),
  /** Hears each time that it goes behind. */
  onLeave: listen('background'),
};

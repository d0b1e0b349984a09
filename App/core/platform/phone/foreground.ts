import {AppState} from 'react-native';

/** Whether the app is in front, or behind another one. */
export const foreground = {
  isActive: (): boolean => AppState.currentState !== 'background',
  /** Hears each time that the app comes back to the front. */
  onReturn(listener: () => void): () => void {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') listener();
    });
    return () => subscription.remove();
  },
};

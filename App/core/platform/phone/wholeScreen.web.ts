/*
 * Puts the whole page into the browser's full screen and back, and reports when the full screen
 * has ended. Each change is recorded, even if the browser then refuses it.
 */
import {quietly} from '../../basics/quietly';
import {record} from '../norvelPort';

export const wholeScreen = {
  enter(): void {
    record('wholeScreen', 'enter');
    quietly(() => document.documentElement.requestFullscreen());
  },
  leave(): void {
    record('wholeScreen', 'leave');
    // A browser rejects leaving a full screen that the student has already left.
    if (document.fullscreenElement) quietly(() => document.exitFullscreen());
  },
  onLeft(listener: () => void): () => void {
    // The event also comes on entering, when an element is in full screen, so that case is left
    // out.
    const onChange = () => {
      if (!document.fullscreenElement) listener();
    };
    document.addEventListener('fullscreenchange', onChange);
    return () => document.removeEventListener('fullscreenchange', onChange);
  },
};

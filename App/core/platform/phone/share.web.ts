import {record} from '../norvelPort';
import {quietly} from '../quietly';

export const share = {
  text(text: string, title: string): void {
    record('share', 'text', text, title);
    // Not every browser can.
    quietly(() => navigator.share?.({text, title}));
  },
};

/*
 * Records what is to be shared, then offers it to the browser's own share function; a failure is
 * ignored.
 */
import {quietly} from '../../basics/quietly';
import {record} from '../norvelPort';

export const share = {
  text(text: string, title: string): void {
    record('share', 'text', text, title);
    // Some browsers can't share.
    quietly(() => navigator.share?.({text, title}));
  },
};

/*
 * Records events and screen views instead of sending them, with the same "PREVIOUS: " mark as on a
 * phone.
 */
import type {EventParams} from './analytics';
import {record} from '../norvelPort';

export const analytics = {
  event: async (name: string, params: EventParams = {}): Promise<void> =>
    record('analytics', 'event', name, params),
  screenView: (name: string, previous: string): void =>
    record('analytics', 'screenView', name, `PREVIOUS: ${previous}`),
};

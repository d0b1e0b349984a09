/*
 * Records the steps of a trace. The address is repeated at `stop`, but an attribute comes without
 * it.
 */
import {record} from '../norvelPort';
import type {Trace, TraceMethod} from './traces';

export const traces = {
  start(url: string, method: TraceMethod): Trace | null {
    record('traces', 'start', url, method);
    return {
      attribute: (key, value) => record('traces', 'attribute', key, value),
      stop: (status, contentType) => record('traces', 'stop', url, status, contentType),
    };
  },
};

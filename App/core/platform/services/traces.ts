/*
 * Measures an HTTP request with Firebase Performance: `start` opens a metric and returns the
 * handle that describes and finally stops it.
 */
import {getPerformance, httpMetric} from '@react-native-firebase/perf';

import {quietly} from '../../basics/quietly';

export type TraceMethod = 'GET' | 'POST' | 'PUT' | 'DELETE' | 'PATCH';

export interface Trace {
  attribute(key: string, value: string): void;
  stop(status?: number, contentType?: string): void;
}

export const traces = {
  start(url: string, method: TraceMethod): Trace | null {
    try {
      const metric = httpMetric(getPerformance(), url, method);
      quietly(() => metric.start());
      return {
        attribute: (key, value) => quietly(() => metric.putAttribute(key, value)),
        stop: (status, contentType) =>
          quietly(() => {
            // Both values must be set before the metric stops. A missing one, or a status of 0, is
            // left out.
            if (status) metric.setHttpResponseCode(status);
            if (contentType) metric.setResponseContentType(contentType);
            return metric.stop();
          }),
      };
    } catch {
      // If the metric can't be created, the caller gets null and has to go on without a trace.
      return null;
    }
  },
};

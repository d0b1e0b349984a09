/*
 * Bundles analytics, crash attributes and token reading in one shared object, the same on each
 * render.
 */
import {analytics, type EventParams} from '../platform/services/analytics';
import {crashes} from '../platform/services/crashes';
import {decodeJwt} from './decodeJwt';

const MAX_EVENT_NAME = 40;

function logEvent(name: string, params: EventParams): Promise<void> {
  // Forty characters still pass; 41 throw at once, not through the promise.
  if (name.length > MAX_EVENT_NAME) throw new Error('nome do evento nao pode ter mais de 40 caracteres');
  return analytics.event(name, params);
}

const service = {
  logEvent,
  logScreenView: analytics.screenView,
  adicionarEventoCrashlytics: crashes.attribute,
  decodeJwt,
};

export const useFirebaseService = () => service;

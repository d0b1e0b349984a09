import {session} from '../session/session';
import {apiClient} from './apiClient';
import {sendRequest} from './sendRequest';
import type {ApiClient} from './types';

/** Makes the client of a back end; every call resolves with a response record. */
export function BaseApi(
  baseURL: string,
  prefixoAuth = '',
  contentType = '',
  semAuth = false,
  tokenFixo?: string,
): ApiClient {
  return apiClient(async request => {
    const headers: Record<string, string> = {...request.headers};
    if (!semAuth) {
      const token = tokenFixo ?? (await session.tokens()).token;
      if (request.method === 'POST') headers['Content-Type'] = contentType || 'application/json';
      if (token.trim()) headers.Authorization = `${prefixoAuth} ${token}`;
    }
    return sendRequest({...request, baseURL, headers});
  });
}

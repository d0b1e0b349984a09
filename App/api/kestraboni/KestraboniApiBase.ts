import {apiClient} from '@/core/http/apiClient';
import {sendRequest} from '@/core/http/sendRequest';
import {traced} from '@/core/http/traced';
import type {ApiClient} from '@/core/http/types';
import {comTokenKestraboni} from './comTokenKestraboni';

export const KestraboniApiBase = (baseURL: string): ApiClient =>
  apiClient(request =>
    comTokenKestraboni(cabecalhos => {
      const headers: Record<string, string> = {
        'Cache-Control': 'no-cache',
        Connection: 'close',
        ...(request.method === 'POST' && {'Content-Type': 'application/json'}),
        ...request.headers,
        ...cabecalhos,
      };
      return traced({...request, baseURL, headers}, sendRequest);
    }),
  );

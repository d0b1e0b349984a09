/*
 * Keeps the contract request in the store, with its progress, its error and the contract it
 * brought. Screens start it through requestContrato and read the outcome from what that resolves
 * to.
 */
import {avaApi} from '@/api/ava/AvaApi';
import type {Contrato} from '@/api/ava/servicosTypes';
import {callServer} from '@/store/callServer';
import {legacySlice} from '@/store/legacySlice';
import {requestOf} from '@/store/requestOf';
import {store} from '@/store/store';

const contrato = legacySlice(
  'contrato',
  {fetching: false, error: null as string | null, response: null as Contrato | null},
  {
    contrato: {
      fetching: 'fetching',
      error: 'error',
      result: {response: 'response'},
      empty: null,
      serve: callServer({
        call: () => avaApi().getContrato(),
        failure: 'Erro Contrato',
        failureFor: 'both',
      }),
    },
  },
);
// Runs as the module loads, so the slice is in the store before an importer can call
// requestContrato.
store.addSlice(contrato);

export const requestContrato = requestOf(contrato, 'contrato');

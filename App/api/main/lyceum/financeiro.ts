/*
 * Reads the student's open charges and past payments, both as `Cobranca` rows, and can have a new
 * slip issued for an overdue one.
 */
import {asList, asRecord} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import type {Cobranca} from './financeiroTypes';

const lyceum = raw(ApiPrefixes.lyceumBaseApi);
const auth = raw(ApiPrefixes.authApi);

export const financeiroEndpoints = (api: ApiClient) => ({
  getCobrancasEmAberto: () =>
    api.get(path`${lyceum}/selecao-boletos/cobrancas-vencer`).then(asList<Cobranca>),
  getExtratoPagamentos: () => api.get(path`${lyceum}/selecao-boletos/pagamentos`).then(asList<Cobranca>),
  /** Issues a new slip for an overdue charge. Without `boleto` in the answer there is none. */
  fazerArrasto: (body: {boleto: Codigo}) =>
    api.post(path`${lyceum}/norvel-gera-arrasto/`, body).then(asRecord<{boleto?: Codigo}>),
  // The one call here under the `auth` prefix instead of `lyceum`; its answer is passed on without
  // a converter.
  getRescueKey: () => api.get(path`${auth}/action-rescue/key`),
});

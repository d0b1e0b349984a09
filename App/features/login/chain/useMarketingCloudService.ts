/*
 * Links the student to the marketing messages: the matricula and a fresh token lead to an account
 * id, which becomes the contact key. If a step yields nothing, no key is set.
 */
import {marketingCloud} from '@/core/platform/services/marketingCloud';
import {captureSession} from '@/core/session/captureSession';
import {SalesforceApi} from './SalesforceApi';

/** Marketing messages for the student then arrive on this phone. */
export async function vincularContato(matricula: string): Promise<void> {
  if (!matricula) return;
  // Captured before the requests, so that an account id arriving after a change of session isn't
  // set.
  const isCurrent = captureSession();
  const accountId = await buscarAccountId(matricula);
  if (accountId && isCurrent()) await marketingCloud.setContactKey(accountId);
}

async function buscarAccountId(matricula: string): Promise<string | undefined> {
  const {ok, data} = await SalesforceApi.postToken();
  if (!ok || !data?.access_token) return undefined;
  const conta = await SalesforceApi.getAccountIdPorMatricula(matricula, data.access_token);
  return conta.ok && !conta.data?.error ? conta.data?.accountId : undefined;
}

const service = {vincularContato};

export const useMarketingCloudService = () => service;

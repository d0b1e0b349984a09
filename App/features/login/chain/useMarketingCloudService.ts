import {marketingCloud} from '../../../core/platform/services/marketingCloud';
import {acompanharSessao, type Aguardar} from './acompanharSessao';
import {SalesforceApi} from './SalesforceApi';

/** Makes the marketing cloud's messages reach the student that the CRM knows by this registration. Never fails. */
export async function vincularContato(matricula: string): Promise<void> {
  if (!matricula) return;
  const aguardar = acompanharSessao();
  try {
    const accountId = await buscarAccountId(matricula, aguardar);
    if (accountId) await marketingCloud.setContactKey(accountId);
  } catch {
    // The contact stays as it was.
  }
}

async function buscarAccountId(matricula: string, aguardar: Aguardar): Promise<string | undefined> {
  const {ok, data} = await aguardar(SalesforceApi.postToken());
  if (!ok || !data?.access_token) return undefined;
  const conta = await aguardar(SalesforceApi.getAccountIdPorMatricula(matricula, data.access_token));
  return conta.ok && !conta.data?.error ? conta.data?.accountId : undefined;
}

const service = {vincularContato};

export const useMarketingCloudService = () => service;

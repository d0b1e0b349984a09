/*
 * Looks up a student's account in Salesforce. `postToken` has to come first, because its
 * `access_token` is the bearer token that `getAccountIdPorMatricula` sends.
 */
import {asRecord} from '@/core/http/bodies';
import {path} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/**
 * Both fields are optional, so a caller must check `accountId` before using it.
 */
interface ContaCrm {
  accountId?: string;
  error?: unknown;
}

const base = {baseURL: EnvironmentConfig.salesforceBaseUrl, timeout: 30000};

export const SalesforceApi = {
  // The OAuth 2.0 token request takes a form-encoded body, hence `URLSearchParams` and the
  // matching content type.
  postToken: () =>
    sendRequest({
      ...base,
      method: 'POST',
      address: path`/services/oauth2/token`,
      body: new URLSearchParams({
        grant_type: 'client_credentials',
        client_id: EnvironmentConfig.salesforceClientId,
        client_secret: EnvironmentConfig.salesforceClientSecret,
      }).toString(),
      headers: {'Content-Type': 'application/x-www-form-urlencoded'},
    }).then(asRecord<{access_token?: string}>),
  getAccountIdPorMatricula: (matricula: string, token: string) =>
    sendRequest({
      ...base,
      method: 'GET',
      address: path`/services/apexrest/v1/matricula/${matricula}`,
      headers: {Accept: 'application/json', Authorization: `Bearer ${token}`},
    }).then(asRecord<ContaCrm>),
};

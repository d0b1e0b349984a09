import {WAITED_FOR} from '@/core/http/deadline';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {once} from '../once';
import {requestToken} from './requestToken';

function create() {
  return {
    /** Without name and password the token is for the app itself. */
    createToken: (username?: string | null, password?: string | null) =>
      requestToken(
        EnvironmentConfig.baseURLMS,
        username || password
          ? {username: username ?? '', password: password ?? '', grant_type: 'password'}
          : {grant_type: 'client_credentials'},
        WAITED_FOR,
      ),
  };
}

export type GatewayTokenApiClient = ReturnType<typeof create>;

export const gatewayTokenApi = once(create);

/*
 * Requests the system parameters and stores them, where readParametros finds them later. The hook
 * adds the request for the number of users.
 */
import {mainApi} from '@/api/main/MainApi';
import {authApi, type Parametros} from '@/core/auth/AuthApi';
import {captureSession} from '@/core/session/captureSession';
import {RequestUtil} from './RequestUtil';
import {storeJson} from './storeJson';

export async function buscarParametrosSistema(): Promise<Parametros | null> {
  // Captured before the request, so that an answer arriving after a sign-out is returned but not
  // stored.
  const isCurrent = captureSession();
  const answer = await authApi.getParametros();
  if (!RequestUtil().isResponseSuccess(answer)) return null;
  if (isCurrent()) storeJson('parametros', answer.data);
  return answer.data;
}

export function useAuthService() {
  const {getQtdUsuarios} = mainApi();
  return {
    buscarParametrosSistema,
    getQuantidadeUsuarios: getQtdUsuarios,
  };
}

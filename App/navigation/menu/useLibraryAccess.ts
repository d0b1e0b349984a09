/*
 * Tells whether the student may use the library, from the server's answer or, before there is one,
 * from the answer stored under the student's own key.
 */
import {mainApi} from '@/api/main/MainApi';
import {useSharedRequest} from '@/core/hooks/SharedRequests';
import {useLoad} from '@/core/hooks/useLoad';
import {keyValue} from '@/core/platform/storage/keyValue';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';

const ACTIVE = '1';

/** The stored answer counts at first, because a late entry would move the others under the finger. */
export function useLibraryAccess() {
  const {cdUsuario} = useGlobalContextService();
  const askServer = useSharedRequest(mainApi().getBibliotecaValidarUsuarioAtivo);
  const key = `biblioteca_${cdUsuario}`;

  const kept = useLoad(async () => ({ok: true, data: await keyValue.get(key)}), {key});
  const {data, fetch, flFetching, hasFailed} = useLoad(
    async () => {
      // Captured before the request, so that an answer arriving after a change of session is not
      // stored.
      const isCurrent = captureSession();
      const answer = await askServer();
      if (answer.ok && isCurrent())
        keyValue.set(key, answer.data?.[0] === ACTIVE ? ACTIVE : '').catch(() => undefined);
      return answer;
    },
    {manual: true},
  );

  // Once there is `data`, it wins even if empty: an empty list gives false although '1' is stored.
  return {
    isAvailable: (data ? data[0] : kept.data) === ACTIVE,
    isChecking: flFetching,
    isConfirmed: data !== undefined && !flFetching && !hasFailed,
    fetch,
  };
}

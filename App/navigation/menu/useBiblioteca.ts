import {useMainApi} from '../../api/main/MainApi';
import {useSharedRequest} from '../../core/hooks/SharedRequests';
import {useLoad} from '../../core/hooks/useLoad';
import {keyValue} from '../../core/platform/storage/keyValue';
import {useGlobalContextService} from '../../core/session/GlobalContextProvider';
import {naSessao} from '../../core/session/naSessao';

const ATIVO = '1';

/**
 * Whether the student may use the libraries. `fetch` asks the server. Until it has answered, the last known answer
 * for this student counts: if the entry appeared later, the others would move under the student's finger.
 */
export function useBiblioteca() {
  const {cdUsuario} = useGlobalContextService();
  const buscar = useSharedRequest(useMainApi().getBibliotecaValidarUsuarioAtivo);
  const chave = `biblioteca_${cdUsuario}`;

  const guardada = useLoad(async () => ({ok: true, data: await keyValue.get(chave)}), {key: chave});
  const {data, fetch, flFetching, flFalhou} = useLoad(
    async () => {
      const isCurrent = naSessao();
      const answer = await buscar();
      if (answer.ok && isCurrent())
        keyValue.set(chave, answer.data?.[0] === ATIVO ? ATIVO : '').catch(() => undefined);
      return answer;
    },
    {manual: true},
  );

  return {
    flDisponivel: (data ? data[0] : guardada.data) === ATIVO,
    flVerificando: flFetching,
    /** The server has answered since the app started. */
    flConferida: data !== undefined && !flFetching && !flFalhou,
    fetch,
  };
}

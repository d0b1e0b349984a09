import type {DisciplinaDetalhada} from '../../../api/main/ambiente/disciplinasTypes';
import {MainApi} from '../../../api/main/MainApi';
import {once} from '../../../api/once';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {session} from '../../../core/session/session';
import {montarUrl, parametrosDoLink} from './parametrosDoLink';

const api = once(() => MainApi.create());
const buscas = new Map<string, Promise<DisciplinaDetalhada | undefined>>();
// The same subject belongs to another course for the next student.
session.onRaise(() => buscas.clear());

/** Each subject is looked up once; a failed look-up is forgotten. */
function buscarDisciplina(cdShortname: string | undefined) {
  if (!cdShortname) return undefined;
  const antes = buscas.get(cdShortname);
  if (antes) return antes;
  const busca = api()
    .getDisciplinasByShortname(cdShortname)
    .then(({ok, data}) => {
      if (ok) return data;
      buscas.delete(cdShortname);
      return undefined;
    });
  buscas.set(cdShortname, busca);
  return busca;
}

/** Study material outside the app greets the student by name and knows the subject. */
export function useEdtechLinkService() {
  const {userDetail} = useGlobalContextService();
  return {
    montarUrlComParametros: async (link: string, cdShortname: string | undefined) =>
      montarUrl(link, parametrosDoLink(userDetail, await buscarDisciplina(cdShortname))),
  };
}

import type {DisciplinaDetalhada} from '@/api/main/ambiente/disciplinasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {session} from '@/core/session/session';
import {montarUrl, parametrosDoLink} from './parametrosDoLink';

const buscas = new Map<string, Promise<DisciplinaDetalhada | undefined>>();
// Forgets the subjects when the session changes, because the same subject may belong to another course for the next
// student.
session.onRaise(() => buscas.clear());

/**
 * Loads the record of a subject, and remembers it for the next call. A failed request isn't remembered, so that the
 * next call tries again.
 */
function buscarDisciplina(cdShortname: string | undefined) {
  if (!cdShortname) return undefined;
  const antes = buscas.get(cdShortname);
  if (antes) return antes;
  const busca = mainApi()
    .getDisciplinasByShortname(cdShortname)
    .then(({ok, data}) => {
      if (ok) return data;
      buscas.delete(cdShortname);
      return undefined;
    });
  buscas.set(cdShortname, busca);
  return busca;
}

/**
 * Adds the student's name and the subject to the address of a page with study material, because the page shows them.
 */
export function useEdtechLinkService() {
  const {userDetail} = useGlobalContextService();
  return {
    montarUrlComParametros: async (link: string, cdShortname: string | undefined) =>
      montarUrl(link, parametrosDoLink(userDetail, await buscarDisciplina(cdShortname))),
  };
}

/*
 * Adds the student's and subject's data to a link, looking each subject up once and sharing the
 * result between the components that use the hook.
 */
import type {DisciplinaDetalhada} from '@/api/main/ambiente/disciplinasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {session} from '@/core/session/session';
import {montarUrl, parametrosDoLink} from './parametrosDoLink';

/**
 * Holds promises rather than results, so that a second call made during a lookup joins it instead
 * of sending another request.
 */
const buscas = new Map<string, Promise<DisciplinaDetalhada | undefined>>();
// For the next student the same subject may belong to another course.
session.onRaise(() => buscas.clear());

function buscarDisciplina(cdShortname: string | undefined) {
  if (!cdShortname) return undefined;
  const antes = buscas.get(cdShortname);
  if (antes) return antes;
  const busca = mainApi()
    .getDisciplinasByShortname(cdShortname)
    .then(({ok, data}) => {
      if (ok) return data;
      // A failed answer is not kept, so the next press tries again.
      buscas.delete(cdShortname);
      return undefined;
    });
  buscas.set(cdShortname, busca);
  return busca;
}

export function useEdtechLinkService() {
  const {userDetail} = useGlobalContextService();
  return {
    // Without subject data the link is still built, with the student's values alone.
    montarUrlComParametros: async (link: string, cdShortname: string | undefined) =>
      montarUrl(link, parametrosDoLink(userDetail, await buscarDisciplina(cdShortname))),
  };
}

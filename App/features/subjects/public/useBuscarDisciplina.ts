/*
 * Fetches a subject's record and merges the caller's extra fields into it, leaving navigation and
 * error messages to the caller.
 */
import {useCallback} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {RequestUtil} from '../../../shared/access/RequestUtil';
import {prepararDisciplina} from './prepararDisciplina';

export const FALHA_DISCIPLINA = {
  dsTitulo: 'Ocorreu um erro!',
  dsSubtitulo: 'Não foi possível buscar informações da disciplina',
};

/** Looks a subject up by its short name, ready for "DisciplinaScreen"; nothing when that fails. */
export function useBuscarDisciplina() {
  const {getDisciplinasByShortname} = useMainApi();
  return useCallback(
    async (cdShortname: string | null | undefined, porCima?: object) => {
      if (!cdShortname) return undefined;
      const answer = await getDisciplinasByShortname(cdShortname);
      // A successful answer without `idDisciplinaTemplate` also gives undefined, so the caller
      // can't tell it from a failed request or an empty short name.
      return RequestUtil().isResponseSuccess(answer) && answer.data.idDisciplinaTemplate
        ? prepararDisciplina(answer.data, porCima)
        : undefined;
    },
    [getDisciplinasByShortname],
  );
}

/*
 * Finds the subject of the graduating class and the poll about the patron in it. The
 * questionnaires are fetched before their statuses, because the second request takes the list of
 * the first, and montarDadosQuestionarios then joins both.
 */
import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {
  type AtividadeAvaliativa,
  AtividadesAvaliativasService,
} from '@/features/exams/public/AtividadesAvaliativasService';

const SEMANA_DA_ENQUETE = 'ZIV12';

async function buscarEnquetes(
  cdShortname: string | undefined,
): Promise<{ok: boolean; data?: AtividadeAvaliativa[]}> {
  // Having no such subject isn't a failure, so the answer is an empty success and nothing is
  // requested.
  if (!cdShortname) return {ok: true, data: []};
  const questionarios = await AtividadesAvaliativasService.buscarQuestionarios(
    cdShortname,
    SEMANA_DA_ENQUETE,
  );
  if (!questionarios.ok) return {ok: false};
  const lista = questionarios.data ?? [];
  const situacoes = await AtividadesAvaliativasService.buscarStatusQuestionarios(lista);
  if (!situacoes.ok) return {ok: false};
  return {ok: true, data: AtividadesAvaliativasService.montarDadosQuestionarios(lista, situacoes.data ?? [])};
}

/** The university enrols a graduating class in a subject with "FORMANDOS" in its name, which has the poll. */
export function usePatrono(disciplinas: readonly Disciplina[] = []) {
  const formandos = disciplinas.find(({nmDisciplina}) =>
    String(nmDisciplina ?? '')
      .toUpperCase()
      .includes('FORMANDOS'),
  );
  const cdShortname = formandos?.cdShortname;
  // The shortname is the key because it's undefined until the subjects arrive, and the polls have
  // to be asked for again once it's known.
  const enquetes = useLoad(() => buscarEnquetes(cdShortname), {key: cdShortname});
  useReloadAfterSave({fetch: enquetes.refresh, refresh: enquetes.refresh});
  // The first description that contains "patrono" wins, in upper or lower case.
  const enquete = enquetes.data?.find(({descricao}) =>
    String(descricao ?? '')
      .toLowerCase()
      .includes('patrono'),
  );
  return {formandos, enquetes, enquete};
}

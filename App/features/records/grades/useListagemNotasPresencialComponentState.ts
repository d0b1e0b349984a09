/*
 * Loads the in-person subjects and then, from that result, the grades of the digital ones. The
 * teluma flag splits the subjects: 0 goes to the current list, 1 triggers a request per subject.
 * The second load depends on the first, so its state is merged with the first one's before it is
 * returned.
 */
import {useEffect} from 'react';

import type {BoletimPresencial} from '@/api/main/lyceum/notasTypes';
import {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import type {LoadState} from '@/shared/screens/LoadState';
import type {BoletimTeluma} from './notas';

export function useListagemNotasPresencialComponentState() {
  const {cdCurso} = useGlobalContextService();
  const {getNotasPresencial, getNotasTeluma} = mainApi();

  // Without a course code nothing is requested and the list is simply empty.
  const carga = useLoad<BoletimPresencial[]>(
    async () => (cdCurso ? getNotasPresencial(cdCurso) : {ok: true, data: []}),
    {key: cdCurso},
  );
  const {fetch: buscarDigitais, ...cargaDigitais} = useLoad(
    async (disciplinas: BoletimPresencial[]): Promise<LoadAnswer<BoletimTeluma[]>> => {
      // Promise.all keeps the order, so posicao still matches the subject; filtering must come
      // afterwards. If one of three requests fails and one returns no items, one record remains.
      // Only when all requests fail does the load fail, and no subjects at all is a success.
      const notas = await Promise.all(disciplinas.map(({disciplina}) => getNotasTeluma(disciplina)));
      if (notas.length && !notas.some(({ok}) => ok)) return {ok: false};
      const boletins = notas.map((answer, posicao) => ({
        disciplina: disciplinas[posicao],
        data: (answer.ok && answer.data) || [],
      }));
      return {ok: true, data: boletins.filter(({data}) => data.length)};
    },
    {manual: true},
  );
  useEffect(() => {
    if (carga.data) void buscarDigitais(carga.data.filter(({teluma}) => teluma === 1));
  }, [buscarDigitais, carga.data]);

  // Before the digital subjects are requested, the student would briefly read that there are no grades.
  const flPorPedir = Boolean(carga.data && !cargaDigitais.data && !cargaDigitais.hasFailed);
  const atuais: LoadState<BoletimPresencial[]> = {
    ...carga,
    data: carga.data?.filter(({teluma}) => teluma === 0),
  };
  // Fetch reloads the subjects, and their new data makes the effect request the digital grades
  // again.
  const digitais: LoadState<BoletimTeluma[]> = {
    ...cargaDigitais,
    flFetching: carga.flFetching || cargaDigitais.flFetching || flPorPedir,
    hasFailed: carga.hasFailed || cargaDigitais.hasFailed,
    fetch: carga.fetch,
  };
  return {atuais, digitais, isMedicina: cdCurso === 'MED'};
}

import {useEffect} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import type {BoletimPresencial} from '../../../api/main/lyceum/notasTypes';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {useLoad} from '../../../core/hooks/useLoad';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import type {Carga} from '../../../shared/screens/Carga';
import type {BoletimTeluma} from './notas';

/** The current subjects of an in-person student, and the digital ones, whose grades are asked for one by one. */
export function useListagemNotasPresencialComponentState() {
  const {cdCurso} = useGlobalContextService();
  const {getNotasPresencial, getNotasTeluma} = useMainApi();

  const carga = useLoad<BoletimPresencial[]>(
    async () => (cdCurso ? getNotasPresencial(cdCurso) : {ok: true, data: []}),
    {key: cdCurso},
  );
  const {fetch: buscarDigitais, ...cargaDigitais} = useLoad(
    async (disciplinas: BoletimPresencial[]): Promise<LoadAnswer<BoletimTeluma[]>> => {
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

  // Between the list and the requests that follow from it, nothing says yet that there are no grades.
  const flPorPedir = Boolean(carga.data && !cargaDigitais.data && !cargaDigitais.flFalhou);
  const atuais: Carga<BoletimPresencial[]> = {
    ...carga,
    data: carga.data?.filter(({teluma}) => teluma === 0),
  };
  const digitais: Carga<BoletimTeluma[]> = {
    ...cargaDigitais,
    flFetching: carga.flFetching || cargaDigitais.flFetching || flPorPedir,
    flFalhou: carga.flFalhou || cargaDigitais.flFalhou,
    fetch: carga.fetch,
  };
  return {atuais, digitais, isMedicina: cdCurso === 'MED'};
}

/*
 * Fetches the teaching days of one subject and draws a DiaDeAula for each, in the order received.
 */
import type {FrequenciaPresencialDisciplina} from '@/api/main/lyceum/notasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {Carregando} from './Carregando';
import {DiaDeAula} from './DiaDeAula';
import {SEM_FREQUENCIAS} from './textos';

export function ResumoFrequenciaPresencialComponent({
  aulaSelecionada: {ANO, SEMESTRE, TURMA, DISCIPLINA},
}: {
  aulaSelecionada: FrequenciaPresencialDisciplina;
}) {
  const {getFrequenciaPresencial} = mainApi();
  // Year, semester, class and subject go together to pick out the attendance, so the whole subject
  // record is taken as a prop and not just its code.
  const carga = useLoad(() =>
    getFrequenciaPresencial({ano: ANO, semestre: SEMESTRE, turma: TURMA, disciplina: DISCIPLINA}),
  );
  return (
    <LoadedContent load={carga} placeholder={<Carregando />} empty={SEM_FREQUENCIAS}>
      {dias => dias.map((dia, posicao) => <DiaDeAula key={posicao} dia={dia} />)}
    </LoadedContent>
  );
}

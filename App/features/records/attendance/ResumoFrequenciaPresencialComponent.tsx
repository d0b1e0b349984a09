import {useMainApi} from '../../../api/main/MainApi';
import type {FrequenciaPresencialDisciplina} from '../../../api/main/lyceum/notasTypes';
import {useLoad} from '../../../core/hooks/useLoad';
import {Conteudo} from '../../../shared/screens/Conteudo';
import {Carregando} from './Carregando';
import {DiaDeAula} from './DiaDeAula';
import {SEM_FREQUENCIAS} from './textos';

/** Lists the days on which a subject was taught on campus, with the student's attendance. */
export function ResumoFrequenciaPresencialComponent({
  aulaSelecionada: {ANO, SEMESTRE, TURMA, DISCIPLINA},
}: {
  aulaSelecionada: FrequenciaPresencialDisciplina;
}) {
  const {getFrequenciaPresencial} = useMainApi();
  const carga = useLoad(() =>
    getFrequenciaPresencial({ano: ANO, semestre: SEMESTRE, turma: TURMA, disciplina: DISCIPLINA}),
  );
  return (
    <Conteudo carga={carga} carregando={<Carregando />} vazio={SEM_FREQUENCIAS}>
      {dias => dias.map((dia, posicao) => <DiaDeAula key={posicao} dia={dia} />)}
    </Conteudo>
  );
}

import {useState} from 'react';

import type {AulaDada, DisciplinaMomentosAbertos} from '../../../api/gateway/frequenciaTypes';
import {operations} from '../../../core/hooks/operations';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {useLoad} from '../../../core/hooks/useLoad';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {isAula, marcar, type NumeroAula} from './presenca';
import {useProfessorService} from './useProfessorService';
import {useRegistrarPresenca} from './useRegistrarPresenca';

/** Today's class of the chosen subject; a class without `idAula` and moments is none. */
interface Hoje {
  aula?: AulaDada;
}

export function usePresencaScreenState() {
  const {cdUsuario} = useGlobalContextService();
  const {buscarDisciplinasMatriculadas, getAulaDada} = useProfessorService();
  const [disciplinaSelecionada, setDisciplinaSelecionada] = useState<DisciplinaMomentosAbertos>();
  const [marcada, setMarcada] = useState<{hoje?: Hoje; aula: AulaDada}>();
  const chaveDe = ({cdTurma, cdDisciplina, ano, semestre}: DisciplinaMomentosAbertos) =>
    [cdUsuario, cdTurma, cdDisciplina, ano, semestre].join('|');
  const chave = disciplinaSelecionada && chaveDe(disciplinaSelecionada);

  const disciplinas = useLoad(
    async (): Promise<LoadAnswer<DisciplinaMomentosAbertos[]>> =>
      cdUsuario ? buscarDisciplinasMatriculadas(cdUsuario) : {ok: true},
    {key: cdUsuario},
  );
  const hoje = useLoad(
    async (): Promise<LoadAnswer<Hoje>> => {
      if (!disciplinaSelecionada || !cdUsuario) return {ok: true};
      await operations.ended(chave ?? '');
      const answer = await getAulaDada(disciplinaSelecionada, cdUsuario);
      if (!answer.ok) return answer;
      return {ok: true, data: {aula: isAula(answer.data) ? answer.data : undefined}};
    },
    {key: chave},
  );

  // Marks belong to the answer that they were made on: a class loaded anew shows what the service holds.
  const dadosAula = marcada && marcada.hoje === hoje.data ? marcada.aula : hoje.data?.aula;
  const registro = useRegistrarPresenca({chave, recarregar: hoje.fetch});

  return {
    disciplinas,
    disciplinaSelecionada,
    onSelectDisciplina: (disciplina: DisciplinaMomentosAbertos) => {
      if (!disciplina.nmDisciplina) return;
      setDisciplinaSelecionada(disciplina);
      if (chaveDe(disciplina) === chave) void hoje.fetch();
    },
    hoje,
    dadosAula,
    onMarcar: (numero: NumeroAula) => {
      if (dadosAula) setMarcada({hoje: hoje.data, aula: marcar(dadosAula, numero)});
    },
    tokenPresenca: registro.tokenPresenca,
    setTokenPresenca: registro.setTokenPresenca,
    isFetching: registro.flEnviando,
    onRegistrarPresenca: () => {
      if (dadosAula && disciplinaSelecionada) void registro.send(dadosAula, disciplinaSelecionada);
    },
  };
}

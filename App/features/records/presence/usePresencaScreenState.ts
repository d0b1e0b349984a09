/*
 * Brings together the subjects, today's class, the marks and the registration for the attendance
 * screen. Choosing a subject changes the key of the class's load, the loaded class goes to
 * `useMarcas`, and the class with its marks goes to `useRegistrarPresenca` when the student
 * registers. The registration in turn reloads the class and reports which marks have been counted.
 */
import {useState} from 'react';

import type {DisciplinaMomentosAbertos} from '@/api/gateway/frequenciaTypes';
import type {LoadAnswer} from '@/core/basics/settle';
import {operations} from '@/core/hooks/operations';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isAula} from './presenca';
import {type Hoje, useMarcas} from './useMarcas';
import {useProfessorService} from './useProfessorService';
import {useRegistrarPresenca} from './useRegistrarPresenca';

export function usePresencaScreenState() {
  const {cdUsuario} = useGlobalContextService();
  const {buscarDisciplinasMatriculadas, getAulaDada} = useProfessorService();
  const [disciplinaSelecionada, setDisciplinaSelecionada] = useState<DisciplinaMomentosAbertos>();
  // The user is part of the key, so the same class under another user is a different load and a
  // different registration.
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
      // Nothing to ask for is an empty success, so the screen shows no error before a choice.
      if (!disciplinaSelecionada || !cdUsuario) return {ok: true};
      // The registration runs under the same key. Reading before it has ended would show the class
      // without the marks just sent.
      await operations.ended(chave ?? '');
      const answer = await getAulaDada(disciplinaSelecionada, cdUsuario);
      if (!answer.ok) return answer;
      // Wrapped in an object so that a day without a class still counts as data, apart from a load
      // that hasn't answered.
      return {ok: true, data: {aula: isAula(answer.data) ? answer.data : undefined}};
    },
    {key: chave},
  );

  // While the student was away, the teacher may have opened another part of the class, or the next class.
  useReloadAfterSave(disciplinas);
  useReloadAfterSave(hoje);

  const {marcada, onMarcar, aoContar, esquecer} = useMarcas(hoje.data);
  const registro = useRegistrarPresenca({chave, hoje, aoContar});

  return {
    disciplinas,
    disciplinaSelecionada,
    // Choosing any named subject drops the marks, even the one already chosen. That one leaves the
    // key as it is, so its reload has to be asked for here.
    onSelectDisciplina: (disciplina: DisciplinaMomentosAbertos) => {
      if (!disciplina.nmDisciplina) return;
      setDisciplinaSelecionada(disciplina);
      esquecer();
      if (chaveDe(disciplina) === chave) void hoje.fetch();
    },
    hoje,
    dadosAula: marcada?.aula,
    onMarcar,
    tokenPresenca: registro.tokenPresenca,
    setTokenPresenca: registro.setTokenPresenca,
    isFetching: registro.flEnviando,
    // Passes on `dita` together with the marks, because the end of the registration depends on
    // which marks are new.
    onRegistrarPresenca: () => {
      if (marcada && disciplinaSelecionada) void registro.send(marcada, disciplinaSelecionada);
    },
  };
}

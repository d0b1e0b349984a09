/*
 * Loads what the page of a track needs: the student's approval, the deadline and the course, in
 * that order. The course is the result of the load, while approval and deadline go into situacao
 * as soon as they are known. A newer load makes the older one stop touching the state, through the
 * check taken from useLatest.
 */
import {useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import type {
  TrilhaProficienciaCurso,
  TrilhaProficienciaCursoPrazoAluno,
} from '@/api/main/trilhaProficienciaTypes';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLatest} from '@/core/hooks/useLatest';
import {useLoad} from '@/core/hooks/useLoad';
import {useDisciplina} from '../public/DisciplinaContext';

interface SituacaoDoAluno {
  isAlunoAprovado: boolean;
  prazo?: TrilhaProficienciaCursoPrazoAluno;
  flBuscandoPrazo: boolean;
}

export function useDadosDaTrilha() {
  const {cdDisciplina} = useDisciplina();
  const api = mainApi();
  const take = useLatest();
  const [situacao, setSituacao] = useState<SituacaoDoAluno>({isAlunoAprovado: false, flBuscandoPrazo: true});

  const carga = useLoad(async (): Promise<LoadAnswer<TrilhaProficienciaCurso>> => {
    const isLatest = take();
    // Merges into the previous state, so a failed request leaves the earlier approval or deadline
    // in place.
    const mudar = (mudanca: Partial<SituacaoDoAluno>) => {
      if (isLatest()) setSituacao(antes => ({...antes, ...mudanca}));
    };
    if (!cdDisciplina) {
      mudar({flBuscandoPrazo: false});
      return {ok: false};
    }
    const lerPrazo = async () => {
      const {ok, data} = await api.getDadosPrazoTrilhaProficiencia(cdDisciplina);
      // A successful answer without an id counts as having no deadline yet.
      return {ok, prazo: ok && data?.id ? data : undefined};
    };
    // The server ignores this if the student already has a deadline.
    const criarPrazo = async (flLerDepois: boolean) => {
      await api.postDadosPrazoTrilhaProficiencia({idTrilhaCurso: {id: cdDisciplina}});
      if (flLerDepois && isLatest()) mudar({prazo: (await lerPrazo()).prazo, flBuscandoPrazo: false});
    };

    mudar({flBuscandoPrazo: true});
    const aprovacao = await api.getDadosAprovacaoTrilhaProficiencia(cdDisciplina);
    if (aprovacao.ok) mudar({isAlunoAprovado: aprovacao.data?.flAprovado === true});
    if (!isLatest()) return {ok: false};

    const {ok, prazo} = await lerPrazo();
    if (!isLatest()) return {ok: false};
    // Not awaited, so the course does not wait for the creation. The deadline is read again only
    // if none was found.
    if (ok) void criarPrazo(!prazo);
    // Without a deadline flBuscandoPrazo stays true here, and criarPrazo clears it after its
    // second read. That update comes after an await, so this one cannot overwrite it.
    mudar(ok ? {prazo, flBuscandoPrazo: !prazo} : {flBuscandoPrazo: false});

    const curso = await api.getDadosTrilhaProficiencia(cdDisciplina);
    // The server answers with an empty record if there is no track for this subject.
    return curso.ok && !Object.keys(curso.data ?? {}).length ? {ok: false} : curso;
  });

  return {carga, ...situacao};
}

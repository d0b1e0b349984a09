/*
 * Loads the student's internships and shares them through a context, along with the active tab and
 * the selected internship. The loaded list is split in two, and the tab picks the half to show.
 */
import {createContext, type ReactNode, useContext, useState} from 'react';

import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {separarEstagios} from './separarEstagios';
import {useEstagioService} from './useEstagioService';

function useEstagios() {
  const {buscarEstagios} = useEstagioService();
  const estagios = useLoad(async () => {
    const answer = await buscarEstagios();
    // An answer without a body doesn't mean that the student has no internships.
    return answer.ok && !answer.data ? {ok: false as const} : answer;
  });
  const [indexAbaAtiva, setIndexAbaAtiva] = useState(0);
  const [estagioSelecionado, setEstagioSelecionado] = useState<EstagioAluno>();
  // Without data both halves are empty, so consumers need `estagios` to tell a failed load from no
  // internships.
  const {obrigatorios, remunerados} = separarEstagios(estagios.data ?? []);
  return {
    estagios,
    dadosListagem: indexAbaAtiva === 0 ? obrigatorios : remunerados,
    indexAbaAtiva,
    setIndexAbaAtiva,
    estagioSelecionado,
    setEstagioSelecionado,
  };
}

/**
 * The null default marks the absence of a provider, which the hook below turns into an error
 * instead of letting consumers read missing fields.
 */
const EstagioContext = createContext<ReturnType<typeof useEstagios> | null>(null);

export function EstagioProvider({children}: {children: ReactNode}) {
  return <EstagioContext value={useEstagios()}>{children}</EstagioContext>;
}

export function useEstagioContext() {
  const context = useContext(EstagioContext);
  if (!context) throw new Error('useEstagioContext must be used within an EstagioProvider');
  return context;
}

import {useState} from 'react';

import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {useSend} from '../../../core/hooks/useSend';
import type {DisciplinaAberta} from '../public/DisciplinaContext';
import {prepararDisciplina} from '../public/prepararDisciplina';
import {useDisciplinaService} from '../public/useDisciplinaService';
import {useDisciplinaLogState} from './useDisciplinaLogState';
import {useVoucherInstitucional} from './useVoucherInstitucional';

type Params = NonNullable<ScreenProps<'DisciplinaScreen'>['route']['params']>;

/**
 * The subject that the page was opened with. If the page got only a short name, the button "Recarregar" loads the
 * subject.
 */
export function useDisciplinaScreenState({disciplina: aberta, cdShortName}: Params) {
  const {buscarDisciplinaPorShortName} = useDisciplinaService();
  const [disciplina, setDisciplina] = useState<DisciplinaAberta | undefined>(aberta);
  useDisciplinaLogState(aberta?.cdShortname ?? cdShortName);
  const cpaVoucher = useVoucherInstitucional(disciplina?.cdShortname);

  const {send: fetchDisciplina, flEnviando} = useSend(async () => {
    if (!cdShortName) return;
    const {ok, data} = await buscarDisciplinaPorShortName(cdShortName);
    if (ok && data) setDisciplina(prepararDisciplina(data));
  });

  return {disciplina, cpaVoucher, fetching: flEnviando, fetchDisciplina};
}

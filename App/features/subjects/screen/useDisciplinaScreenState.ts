/*
 * Holds the subject shown on its page, starting from the record in the route's parameters and
 * replacing it when a fetch succeeds. The voucher lookup follows the current record, so it gets a
 * new key once a fetched record brings the short name.
 */
import {useState} from 'react';

import {useSend} from '@/core/hooks/useSend';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import type {DisciplinaAberta} from '../public/DisciplinaContext';
import {prepararDisciplina} from '../public/prepararDisciplina';
import {useDisciplinaService} from '../public/useDisciplinaService';
import {useDisciplinaLogState} from './useDisciplinaLogState';
import {useVoucherInstitucional} from './useVoucherInstitucional';

type Params = NonNullable<ScreenProps<'DisciplinaScreen'>['route']['params']>;

/** A page opened with only a short name has no data until the student taps "Recarregar". */
export function useDisciplinaScreenState({disciplina: aberta, cdShortName}: Params) {
  const {buscarDisciplinaPorShortName} = useDisciplinaService();
  const [disciplina, setDisciplina] = useState<DisciplinaAberta | undefined>(aberta);
  // Uses the parameters rather than the state, so a page opened with only a short name is logged
  // before any record has loaded.
  useDisciplinaLogState(aberta?.cdShortname ?? cdShortName);
  const cpaVoucher = useVoucherInstitucional(disciplina?.cdShortname);

  const {send: fetchDisciplina, flEnviando} = useSend(async () => {
    // Opened with a record alone there is no `cdShortName`, and the fetch ends without a request.
    if (!cdShortName) return;
    const {ok, data} = await buscarDisciplinaPorShortName(cdShortName);
    // After a failure the previous value stays; if that is undefined, the page can offer the
    // reload again.
    if (ok && data) setDisciplina(prepararDisciplina(data));
  });

  return {disciplina, cpaVoucher, fetching: flEnviando, fetchDisciplina};
}

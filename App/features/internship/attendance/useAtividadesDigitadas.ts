/*
 * Holds the text about the day's activities and saves it as a draft with each change, so that it
 * can be restored later. The draft belongs to one user and one attendance record. The caller must
 * run `onEnviadas` once the day has been sent, which forgets the draft.
 */
import {useMemo, useState} from 'react';

import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import {draftOf} from '@/core/session/draftOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useRestoredDraft} from '@/core/session/useRestoredDraft';
import type {TypedText} from '@/shared/fields/useFieldText';

export function useAtividadesDigitadas({idEstagioFrequenciaAluno}: FrequenciaEstagio) {
  const {cdUsuario} = useGlobalContextService();
  const rascunho = useMemo(
    () => draftOf<TypedText>('atividadesDigitadas', cdUsuario, idEstagioFrequenciaAluno),
    [cdUsuario, idEstagioFrequenciaAluno],
  );
  /** Undefined until the student types or a draft has been restored. */
  const [dsAtividades, setDsAtividades] = useState<string>();
  // `atual ??` lets typed text win over a draft that arrives late. Even '' wins, so an erased text
  // doesn't come back.
  useRestoredDraft(rascunho, digitado => setDsAtividades(atual => atual ?? digitado?.dsTexto));

  return {
    dsAtividades,
    setDsAtividades(dsTexto: string) {
      setDsAtividades(dsTexto);
      rascunho.save({dsTexto});
    },
    onEnviadas: rascunho.forget,
  };
}

/*
 * Holds the form for correcting one day and sends it. The fields start from the stored day and the
 * activities typed earlier, and the student's changes are laid over them. After a success the
 * typed text is kept or released, the sheet closes, the list reloads and a notice appears; a
 * failure leaves the form as it is.
 */
import {useState} from 'react';

import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {useSheetOnTop} from '@/shared/sheets/useSheetOnTop';
import {useAtividadesDigitadas} from '../attendance/useAtividadesDigitadas';
import {useAvisoDoEstagio} from '../useAvisoDoEstagio';
import {type Correcao, correcaoDe, isEmCurso, terminaAntesDeComecar} from './corrigirDia';
import {chaveDaCorrecao, useCorrecao} from './useCorrecao';

export interface EdicaoProps {
  estagio: EstagioAluno;
  frequencia: FrequenciaEstagio;
  fecharBottomSheet: () => void;
  buscarDados: () => void;
}

export function useEditarFrequenciaComponentState({
  estagio,
  frequencia,
  fecharBottomSheet,
  buscarDados,
}: EdicaoProps) {
  const corrigir = useCorrecao(estagio);
  const avisar = useAvisoDoEstagio();
  const isAberta = useSheetOnTop();
  const {dsAtividades, setDsAtividades, onEnviadas} = useAtividadesDigitadas(frequencia);
  // Holds only the fields that were touched; the others keep following the day and the typed
  // activities.
  const [mudancas, setMudancas] = useState<Partial<Correcao>>({});
  // For a day from 08:00 to 12:00, a change of `horaFim` to "11:30" gives 08:00 to 11:30. A field
  // cleared by the student stays cleared, because the empty text still overrides the stored one.
  const correcao = {...correcaoDe(frequencia, dsAtividades), ...mudancas};

  const {send, flEnviando} = useSendAndTell({
    operation: chaveDaCorrecao(estagio),
    send: () => corrigir(frequencia, correcao),
    ifSent() {
      if (isEmCurso(frequencia) && correcao.dsAtividades) setDsAtividades(correcao.dsAtividades);
      else onEnviadas();
      // Asked after the answer arrives, as the student may have left the sheet meanwhile. The
      // reload and the notice don't depend on it.
      if (isAberta()) fecharBottomSheet();
      buscarDados();
      avisar('SUCESSO!', 'Alteração realizada com sucesso!');
      return {isShown: true};
    },
    ifFailed({answer}) {
      avisar('ERRO!', 'Ocorreu um erro ao atualizar as informações! ', answer?.data);
    },
  });

  return {
    correcao,
    // Merges into the latest state, so two changes made before a render are both kept.
    mudar: (mudanca: Partial<Correcao>) => setMudancas(antes => ({...antes, ...mudanca})),
    flCorrigindo: flEnviando,
    onEditarFrequenciaPress() {
      if (terminaAntesDeComecar(correcao))
        avisar('ERRO!', 'A hora fim não pode ser menor que a hora início.');
      else void send();
    },
  };
}

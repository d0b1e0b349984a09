/*
 * Holds the state and actions of the page of a track, which its components read through the
 * context. Picking a subtopic stores it and opens the details sheet. After an answer,
 * exibirFeedback reloads the track and swaps the details sheet for the feedback sheet, while
 * avisarFalha reports an answer that could not be sent. The game action closes the sheets first
 * and asks for confirmation before it leaves the app.
 */
import {useRef, useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import type {
  TrilhaAlternativa,
  TrilhaProficienciaCursoTopico,
  TrilhaProficienciaCursoTopicoSubTopico,
} from '@/api/main/trilhaProficienciaTypes';
import type {Codigo} from '@/api/types';
import {useBusyItems} from '@/core/hooks/useBusyItems';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useTellIfAway} from '@/core/hooks/useTellIfAway';
import {useWait} from '@/core/hooks/useWait';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {links} from '@/core/platform/phone/links';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {toast, type ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {useDisciplina} from '../public/DisciplinaContext';
import {useDadosDaTrilha} from './useDadosDaTrilha';

/**
 * Both pauses are in milliseconds and give the closing sheets time before the next thing appears.
 */
const ESPERA_FEEDBACK = 1000;
const ESPERA_JOGO = 2000;
const FALHA_DA_RESPOSTA = {
  dsTitulo: 'Não foi possível responder a questão, algumas informações não foram carregadas corretamente',
  dsSubtitulo: 'Por favor, tente recarregar as informações',
  config: ToastUtil.getErrorConfig,
};

export function useTrilhaProficienciaState() {
  const dados = useDadosDaTrilha();
  const {cdDisciplina} = useDisciplina();
  const {postLogTrilhaProficiencia} = mainApi();
  const {setMensagem} = useSharedMensagemModalProvider();
  const isOnTop = useOnTop();
  const tellIfAway = useTellIfAway();
  const recarregar = useWhenOnTop(() => void dados.carga.fetch());
  const esperarFeedback = useWait();
  const esperarJogo = useWait();
  // Here and not in the sheet with the questions, which forgets its state when it closes.
  const respondendo = useBusyItems<Codigo>();

  const detalhesRef = useRef<BottomSheetRef>(null);
  const feedbackRef = useRef<BottomSheetRef>(null);
  const [subTopico, setSubTopico] = useState<TrilhaProficienciaCursoTopicoSubTopico>();
  const [respondida, setRespondida] = useState<TrilhaAlternativa>();

  // The refs are null while a sheet is not mounted, so closing is then simply skipped.
  const fecharFolhas = () => {
    detalhesRef.current?.close();
    feedbackRef.current?.close();
  };

  return {
    ...dados,
    detalhesRef,
    feedbackRef,
    subTopico,
    respondida,
    respondendo,
    fecharFolhas,

    onSubTopicoClick: (
      {idTrilhaTopico}: TrilhaProficienciaCursoTopico,
      escolhido: TrilhaProficienciaCursoTopicoSubTopico,
    ) => {
      // The log is not awaited, so a slow or failed request does not hold back the sheet.
      void postLogTrilhaProficiencia({
        idTrilhaCurso: {id: cdDisciplina ?? ''},
        idTrilhaTopico: {id: idTrilhaTopico.id},
        idTrilhaSubTopico: {id: escolhido.idTrilhaSubTopico.id},
      });
      // Stored before opening, because the content of the sheet renders nothing without a
      // subtopic.
      setSubTopico(escolhido);
      detalhesRef.current?.open();
    },

    /** Reloads the topics, because the answer may have unlocked the next one. */
    exibirFeedback: (alternativa: TrilhaAlternativa) => {
      // Requested before the check below, so the reload is not lost if the student has moved to
      // another screen.
      recarregar();
      // Away from this page neither sheet is touched and respondida keeps its previous value.
      if (!isOnTop()) return;
      setRespondida(alternativa);
      detalhesRef.current?.close();
      // Opening waits 1000 ms after the details sheet was told to close, so the two sheets do not
      // move at the same time.
      esperarFeedback(ESPERA_FEEDBACK, () => feedbackRef.current?.open());
    },

    avisarFalha: (toastRef: ToastRef) => {
      // The toast is shown only if tellIfAway has not dealt with the message. The toast of the
      // sheet is preferred, and the general one takes over when that ref is empty, as it is once
      // the sheet's content has gone.
      if (!tellIfAway(FALHA_DA_RESPOSTA.dsTitulo, FALHA_DA_RESPOSTA.dsSubtitulo))
        ToastUtil.mostrar({...FALHA_DA_RESPOSTA, ref: toastRef.current ?? toast});
    },

    onAbrirJogoPress: (linkGame: string) => {
      fecharFolhas();
      // The message appears 2000 ms after the sheets were told to close, and the link opens only
      // when the student presses its button.
      esperarJogo(ESPERA_JOGO, () =>
        setMensagem({
          flExibir: true,
          dsTitulo: 'ATENÇÃO!',
          dsMensagem:
            'Você será redirecionado para uma página em seu navegador. Caso tenha dificuldades com o game, você poderá finalizar pelo Norvel Web.',
          onPress: () => void links.open(linkGame),
        }),
      );
    },
  };
}

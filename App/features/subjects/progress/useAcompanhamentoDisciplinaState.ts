/*
 * Loads a subject's general and specific progress as one result and opens a questionnaire when its
 * card is pressed. A press runs two requests in sequence, and its outcome counts only while it is
 * the latest press and the screen is still on top. The id being fetched is kept in state, so the
 * caller can tell which card is waiting. After finishing, the questionnaire calls back into the
 * same load, so the progress shown is requested again.
 */
import {useState} from 'react';

import type {AcompanhamentoEspecifico} from '@/api/main/ensino/aulasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLatest} from '@/core/hooks/useLatest';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import {AtividadesAvaliativasService} from '@/features/exams/public/AtividadesAvaliativasService';
import {voltarDoQuestionario} from '@/features/exams/public/voltarDoQuestionario';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {toast} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';

const {logEvent, useLogOpening} = screenEvents('AcompanhamentoDisciplinaScreen');

const avisarFalha = (dsSubtitulo: string) =>
  ToastUtil.mostrar({
    dsTitulo: 'Falha ao carregar.',
    dsSubtitulo,
    config: ToastUtil.getErrorConfig,
    ref: toast,
  });

/** A returned text is the message for the student about a failure. */
async function buscarAtividade(idQuestionario: AcompanhamentoEspecifico['id']) {
  const api = mainApi();
  // The status comes first: if it fails or is empty, the questionnaire itself is never requested,
  // and the returned text names the step that failed.
  const situacoes = await api.listarStatusQuestionarios([{idQuestionario}]);
  if (!situacoes.ok || !situacoes.data) return 'Não foi possível carregar o status do questionário.';
  const questionario = await api.getQuestionario({idQuestionario});
  if (!questionario.ok || !questionario.data) return 'Não foi possível carregar a atividade.';
  return AtividadesAvaliativasService.montarDadosQuestionario(questionario.data, situacoes.data);
}

export function useAcompanhamentoDisciplinaState(
  cdShortname: string,
  rbSheetRef?: React.RefObject<BottomSheetRef | null>,
) {
  const {getAcompanhamentoGeral, getAcompanhamentoEspecifico} = mainApi();
  const isOnTop = useOnTop();
  const take = useLatest();
  const [idQuestionarioFetching, setIdQuestionarioFetching] = useState<AcompanhamentoEspecifico['id']>();
  useLogOpening({shortname: cdShortname});

  const carga = useLoad(
    async () => {
      const [atividades, geral] = await Promise.all([
        getAcompanhamentoEspecifico(cdShortname),
        getAcompanhamentoGeral(cdShortname),
      ]);
      // Both answers are required. If one fails or has no data the whole load fails, so `data`
      // never holds just one half.
      if (!atividades.ok || !atividades.data || !geral.ok || !geral.data) return {ok: false};
      return {ok: true, data: {geral: geral.data, atividades: atividades.data}};
    },
    {key: cdShortname},
  );

  const onFinalizarCallback = () => {
    // Not awaited, so going back doesn't wait for the new progress to arrive.
    void carga.fetch();
    voltarDoQuestionario();
  };

  const onCardPress = async ({id, evento}: AcompanhamentoEspecifico) => {
    // The sheet below the opened activity is still closing and could be tapped.
    if (!isOnTop()) return;
    const isLatest = take();
    setIdQuestionarioFetching(id);
    void logEvent('CLIQUE', {shortname: cdShortname, itemTela: evento ?? undefined, conteudo: id});
    const atividade = await buscarAtividade(id);
    // After presses on A and then B, A's answer stops here. Going on would clear the mark that now
    // belongs to B and open the wrong activity.
    if (!isLatest()) return;
    setIdQuestionarioFetching(undefined);
    // Checked again because the student may have left during the requests. The mark is already
    // cleared by then, but neither a toast nor a navigation follows.
    if (!isOnTop()) return;
    if (typeof atividade === 'string') avisarFalha(atividade);
    else navigate('QuestionarioScreen', {questionario: atividade, cdShortname, onFinalizarCallback});
    rbSheetRef?.current?.close();
  };

  return {carga, idQuestionarioFetching, onCardPress};
}

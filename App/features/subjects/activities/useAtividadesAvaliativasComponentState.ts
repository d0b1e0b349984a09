/*
 * Loads a subject's activities together with their status and opens the pressed one as a
 * questionnaire. The list is fetched first and the status for that list second, then the service
 * merges both. The questionnaire screen receives a callback that fetches the list again.
 */
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import {
  type AtividadeAvaliativa,
  AtividadesAvaliativasService,
} from '@/features/exams/public/AtividadesAvaliativasService';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {useDisciplina} from '../public/DisciplinaContext';

const {logEvent, useLogOpening} = screenEvents('AtividadesAvaliativasComponent');

/**
 * Both answers are needed: if either fails or lacks data, the whole load fails and no half-filled
 * list is shown. An empty list is not a failure and goes on to the status request. The week is not
 * used for "Praxa" activities.
 */
async function buscarAtividades(cdShortname: string, flPraxa: boolean, cdSemana?: string) {
  const service = AtividadesAvaliativasService;
  const lista = await (flPraxa
    ? service.buscarQuestionariosPraxa(cdShortname)
    : service.buscarQuestionarios(cdShortname, cdSemana));
  if (!lista.ok || !lista.data) return {ok: false as const};
  const situacoes = await service.buscarStatusQuestionarios(lista.data);
  if (!situacoes.ok || !situacoes.data) return {ok: false as const};
  return {ok: true as const, data: service.montarDadosQuestionarios(lista.data, situacoes.data)};
}

export function useAtividadesAvaliativasComponentState(
  sheet: BottomSheetRef,
  flPraxa: boolean,
  cdSemana?: string,
) {
  const {cdShortname = ''} = useDisciplina();
  const isOnTop = useOnTop();
  useLogOpening();
  const carga = useLoad(() => buscarAtividades(cdShortname, flPraxa, cdSemana), {key: cdShortname});

  const onAtividadePress = (questionario: AtividadeAvaliativa) => {
    // The sheet below the opened questionnaire is still closing and could be tapped.
    if (!isOnTop()) return;
    // The log call is not awaited, so it does not hold up the navigation.
    void logEvent('ACESSO QUESTIONARIO', {
      tipoConteudo: 'QUESTIONARIO',
      conteudo: questionario.idQuestionario,
      shortname: cdShortname,
      itemTela: questionario.descricao ?? undefined,
    });
    navigate('QuestionarioScreen', {
      questionario,
      cdShortname,
      // Lets the questionnaire screen renew the list behind it, where the status may have changed.
      onFinalizarCallback: () => void carga.fetch(),
    });
    sheet.close();
  };

  return {carga, onAtividadePress};
}

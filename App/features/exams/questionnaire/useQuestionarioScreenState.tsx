/*
 * Drives the screen that lists the questions of one questionnaire. Opening it sets the title and
 * loads the questions, then the count of new attempts; `useRetomar` and `useTentativa` get the
 * same `carregar`. The data shown comes from the store through `useQuestionarioNoTopo`, not from
 * the results of these loads. Finishing and retrying both ask for confirmation first, and a
 * finished questionnaire puts the receipt popup into the app bar.
 */
import {useEffect, useEffectEvent, useLayoutEffect} from 'react';

import type {Questao} from '@/api/main/ensino/questionariosTypes';
import {useOnTop} from '@/core/hooks/useOnTop';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {requestGetQtdNovaTentativa} from '@/store/requests';
import {carregarQuestoes} from './carregarQuestoes';
import {PopupQuestionarioComponent} from './receipt/PopupQuestionarioComponent';
import {isRegistroDe, useQuestionarioNoTopo} from './useQuestionarioCarregado';
import {useRetomar} from './useRetomar';
import {useTentativa} from './useTentativa';

const {logEvent, useLogOpening} = screenEvents('QuestionarioScreen');

export function useQuestionarioScreenState({route, navigation}: ScreenProps<'QuestionarioScreen'>) {
  const {questionario: linha, cdShortname, onFinalizarCallback} = route.params;
  // Taken from the route, so loading can start before the store holds the questionnaire.
  const {idQuestionario} = linha;
  const carregado = useQuestionarioNoTopo(idQuestionario);
  const isOnTop = useOnTop();
  const {appAlert, appConfirmation, dialogs} = useBaseComponent();
  const evento = {tipoConteudo: 'QUESTIONÁRIO', conteudo: idQuestionario, shortname: cdShortname};
  useLogOpening(evento);

  const carregar = async () => {
    const carga = await carregarQuestoes({idQuestionario, cdShortname});
    // The count is requested only after the questions have loaded; otherwise the first outcome is
    // returned as it is.
    return carga.outcome === 'ok' ? requestGetQtdNovaTentativa({idQuestionario}) : carga;
  };

  // An effect event, so the opening runs once on mount and doesn't repeat when a value that it
  // reads changes.
  const abrir = useEffectEvent(() => {
    navigation.setParams({appBar: {title: linha.tipo ?? ''}});
    void carregar();
  });
  useLayoutEffect(() => abrir(), []);

  useRetomar(idQuestionario, isRegistroDe, carregar);

  const {questionario, questoes, flListando, dsFalhaLista} = carregado;
  // A receipt needs the full list: while it is loading or after it has failed, `questoes` can be
  // empty although the questionnaire has questions.
  const flComprovante = Boolean(questionario?.finalizado) && !flListando && !dsFalhaLista;
  useEffect(() => {
    if (!questionario || !flComprovante) return;
    const headerRight = <PopupQuestionarioComponent questionario={questionario} questoes={questoes} />;
    // The title is repeated because `setParams` replaces `appBar` as a whole.
    navigation.setParams({appBar: {title: linha.tipo ?? '', headerRight}});
  }, [navigation, linha.tipo, flComprovante, questionario, questoes]);

  const {finalizar, tentarNovamente} = useTentativa({
    idQuestionario,
    carregar,
    onFinalizado: () => {
      void logEvent('FINALIZA QUESTIONÁRIO', {...evento, itemTela: 'BOTÃO FINALIZAR'});
      onFinalizarCallback?.();
    },
    // `show` takes the title first, `appAlert` the message first.
    show: (titulo, mensagem = '') => appAlert(mensagem, titulo),
  });

  return {
    ...carregado,
    infoPrazo: linha.infoPrazo,
    dialogs,
    carregar,
    flFinalizando: finalizar.flEnviando,
    flIniciando: tentarNovamente.flEnviando,
    onFinalizarPress: () =>
      appConfirmation({
        msg:
          'Deseja realmente finalizar o questionário?\n' +
          'ATENÇÃO: Uma vez que o questionário for finalizado suas respostas não poderão ser alteradas',
        onPressConfirm: () => void finalizar.send(),
      }),
    onNovaTentativaPress: () =>
      appConfirmation({
        titulo: 'Confirmar nova tentativa',
        msg:
          'Deseja realmente RESPONDER NOVAMENTE esse questionário?\n' +
          'ATENÇÃO: Uma vez que você fizer isso, sua tentativa atual será removida e NÃO será considerada.',
        onPressConfirm: () => void tentarNovamente.send(),
      }),
    onQuestaoPress: ({idQuestao, ordem}: Questao) => {
      // A second tap would give the open question new parameters, without its title and arrows.
      if (isOnTop()) navigate('QuestaoScreen', {cdShortname, idQuestionario, idQuestao, ordem});
    },
  };
}

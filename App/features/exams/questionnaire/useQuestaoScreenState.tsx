/*
 * Drives the screen of one question: it tracks the current position, holds the unsent answer,
 * sends it and decides where to go next. The unsent answer lives in the `alteracao` ref, which is
 * written through `onAlterar` and checked by the arrows and the back action before they leave. A
 * successful send ends in `onAceita`, which clears the answer, reloads the questions and moves to
 * the next unanswered one or back. What is shown comes from the shared store through
 * `useQuestionarioCarregado`, so a load changes the screen without its result being passed on.
 */
import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';

import type {Questao} from '@/api/main/ensino/questionariosTypes';
import {mainApi} from '@/api/main/MainApi';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {useOnTop} from '@/core/hooks/useOnTop';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {screenEvents} from '@/core/log/screenEvents';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {requestGetQuestionario} from '@/store/requests';
import type {Alteracao} from './Alteracao';
import {proximaNaoRespondida} from './ordemDasQuestoes';
import {SetasDaQuestao} from './SetasDaQuestao';
import {useBaixarArquivos} from './useBaixarArquivos';
import {useEnvioDaResposta} from './useEnvioDaResposta';
import {useQuestaoAtual} from './useQuestaoAtual';
import {isListaDe, useQuestionarioCarregado} from './useQuestionarioCarregado';
import {useRascunho} from './useRascunho';
import {useRecarga} from './useRecarga';
import {useRemocaoDoAnexo} from './useRemocaoDoAnexo';
import {useRespostaComArquivo} from './useRespostaComArquivo';
import {useRetomar} from './useRetomar';

const {logEvent, useLogOpening} = screenEvents('QuestaoScreen');

export function useQuestaoScreenState({route, navigation}: ScreenProps<'QuestaoScreen'>) {
  const {cdShortname, idQuestionario} = route.params;
  // A ref rather than state: a change doesn't render the screen, and callbacks made earlier still
  // read the latest value.
  const alteracao = useRef<Alteracao>(undefined);
  const [flAvancando, setFlAvancando] = useState(false);

  const api = mainApi();
  const isOnTop = useOnTop();
  const {dialogs, appAlert, appConfirmation, ...base} = useBaseComponent();
  const avisar = useWhenOnTop(appAlert);
  const carregado = useQuestionarioCarregado(idQuestionario);
  const {questoes} = carregado;
  const posicao = useQuestaoAtual(route.params, questoes);
  const {atual, questao} = posicao;

  const evento = {tipoConteudo: 'QUESTÃO', conteudo: atual.idQuestao, shortname: cdShortname};
  useLogOpening(evento);

  const carregarQuestionario = async () => {
    const carga = await requestGetQuestionario({idQuestionario});
    if (carga.outcome === 'failed') avisar(carga.error);
  };
  const recarga = useRecarga({idQuestionario, cdShortname}, avisar);

  const abrir = useEffectEvent(() => {
    const {idQuestao} = atual;
    void carregarQuestionario().then(() => api.logAcessoQuestao({idQuestionario, idQuestao}));
  });
  useLayoutEffect(() => abrir(), []);

  useEffect(
    () => () => {
      // After the screen is gone, no file counts as chosen any more, because `isEscolhido` below
      // reads this ref.
      alteracao.current = undefined;
    },
    [],
  );

  useRetomar(idQuestionario, isListaDe, recarga.carregar);

  const mostrar = (proxima: Questao) => {
    // The unsent answer belongs to the question being left; if kept, it would be taken for an
    // answer to the next one.
    alteracao.current = undefined;
    posicao.mostrar(proxima);
  };

  const remocao = useRemocaoDoAnexo({
    perguntar: appConfirmation,
    isPreparando: () => alteracao.current !== undefined,
    recarga,
  });

  const rascunho = useRascunho(atual.idQuestao);
  const {send, flEnviando, flSemRetorno} = useEnvioDaResposta({
    idQuestionario,
    questao: atual,
    recarga,
    avisar,
    onAceita: async flSair => {
      // Cleared before the reload, so that going back during it doesn't ask about an answer that
      // is already saved.
      alteracao.current = undefined;
      rascunho.forget();
      announceSave();
      void logEvent('RESPONDER QUESTÃO', {...evento, itemTela: 'BOTÃO RESPONDER'});
      setFlAvancando(true);
      const carga = await recarga.recarregar();
      // `flSair` or a reload that isn't ok leaves no next question. After a good reload that means
      // going back; otherwise the student stays on this question.
      const proxima =
        carga.outcome === 'ok' && !flSair && proximaNaoRespondida(carga.state.listaQuestoes, atual.ordem);
      if (proxima) mostrar(proxima);
      if (carga.outcome === 'ok' && !proxima && isOnTop()) navigation.goBack();
      else setFlAvancando(false);
    },
  });

  const {responderComArquivo, flEsperando} = useRespostaComArquivo({
    // Compared as an object, so another file with the same name doesn't pass for this one.
    isEscolhido: arquivo =>
      alteracao.current !== undefined &&
      'arquivo' in alteracao.current &&
      alteracao.current.arquivo === arquivo,
    flSubstitui: questao !== undefined && remocao.guardadoDe(questao) !== undefined,
    send,
    appAlert,
    appConfirmation,
  });
  const responder = (pronta: Alteracao, flSair = false) =>
    void ('arquivo' in pronta ? responderComArquivo(pronta.arquivo, flSair) : send(pronta, flSair));

  const seguir = (passo: () => void, flSair = false) => {
    const pendente = alteracao.current;
    if (!pendente) return passo();
    return appConfirmation({
      msg: `Você alterou sua resposta da questão ${atual.ordem} e não clicou no botão responder. Deseja responder e alterar?`,
      btnCancelText: 'Não',
      onPressCancel: () => {
        alteracao.current = undefined;
        rascunho.forget();
        passo();
      },
      // `passo` isn't run here: after a successful send `onAceita` picks the way, which may lead
      // to another question than the one the arrow pointed to.
      onPressConfirm: () => responder(pendente, flSair),
    });
  };

  const passar = (sentido: -1 | 1) => {
    const vizinha = posicao.acharVizinha(sentido);
    // With a single question both arrows lead back to it, and the unsent answer must stay.
    if (vizinha && vizinha !== questao)
      seguir(() => {
        mostrar(vizinha);
        // A reload that is owed has to read the questions again; otherwise only the questionnaire
        // is requested.
        void (recarga.isDevida() ? recarga.recarregar() : carregarQuestionario());
      });
  };

  const onSetaPress = useWhenOnTop((sentido: -1 | 1) => {
    const [tipo, itemTela] =
      sentido === 1 ? ['AVANÇAR', 'BOTÃO AVANÇAR'] : ['RETROCEDER', 'BOTÃO RETROCEDER'];
    void logEvent(tipo, {...evento, itemTela});
    // The tap is logged even when it can't move, as during a send or with an empty list.
    if (!flEnviando && questoes.length) passar(sentido);
  });

  useLayoutEffect(() => {
    const headerRight = <SetasDaQuestao onPress={onSetaPress} />;
    // `setParams` merges only the top level, so title and arrows have to be given together.
    navigation.setParams({appBar: {title: `Questão ${atual.ordem}`, headerRight}});
  }, [navigation, atual.ordem, onSetaPress]);

  useHoldBack(() => {
    // While an answer is being sent, the student may leave unasked: if it fails, a dialog says so.
    if (!alteracao.current || flSemRetorno) return false;
    // The `true` makes a confirmed send end in `goBack` even if other questions are still
    // unanswered.
    seguir(() => navigation.goBack(), true);
    return true;
  });

  return {
    ...carregado,
    ...useBaixarArquivos(base, avisar),
    questao,
    idQuestao: atual.idQuestao,
    flEnviando: flEnviando || flEsperando,
    flAvancando,
    remocao,
    dialogs,
    avisar,
    lerAlteracao: () => alteracao.current,
    onAlterar: (nova: Alteracao | undefined) => {
      alteracao.current = nova;
    },
    onResponder: (pronta: Alteracao) => responder(pronta),
    onRecarregar: () => void recarga.recarregar(),
  };
}

import {useEffect, useEffectEvent, useLayoutEffect} from 'react';

import {MainApi, useMainApi} from '../../../api/main/MainApi';
import type {Questao} from '../../../api/main/ensino/questionariosTypes';
import type {Codigo} from '../../../api/types';
import {useHoldScreen} from '../../../core/hooks/useHoldScreen';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {announceSave} from '../../../core/hooks/useReloadAfterSave';
import {useSend} from '../../../core/hooks/useSend';
import {envioUnico} from '../../../core/http/envioUnico';
import {ifLoaded} from '../../../core/http/ifLoaded';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {navigate} from '../../../core/navigation/navigate';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {useBaseComponent} from '../../../shared/screens/useBaseComponent';
import {requestFinalizarQuestionario, requestGetQtdNovaTentativa} from '../../../store/requests';
import {respostasDadas} from '../../../store/slices/respostasDadas';
import {carregarQuestoes, isAindaAberto} from './carregarQuestoes';
import {PopupQuestionarioComponent} from './receipt/PopupQuestionarioComponent';
import {isRegistroDe, useQuestionarioNoTopo} from './useQuestionarioCarregado';
import {useRetomar} from './useRetomar';

const {registrar, useAcessoTela} = eventosDaTela('QuestionarioScreen');

type Aviso = [titulo: string, mensagem: string];

/**
 * Asks the server whether the questionnaire is finished. Needed after a failed request, which may have taken effect
 * all the same. Undefined if the server can't be asked.
 */
const isFinalizadoNoServidor = (idQuestionario: Codigo): Promise<boolean | undefined> =>
  ifLoaded(MainApi.create().getQuestionario({idQuestionario}), questionario =>
    Boolean(questionario?.finalizado),
  );

export function useQuestionarioScreenState({route, navigation}: ScreenProps<'QuestionarioScreen'>) {
  const {questionario: linha, cdShortname, onFinalizarCallback} = route.params;
  const {idQuestionario} = linha;
  const chave = {idQuestionario};
  const carregado = useQuestionarioNoTopo(idQuestionario);
  const api = useMainApi();
  const isOnTop = useOnTop();
  const {appAlert, appConfirmation, avisos} = useBaseComponent();
  const evento = {tipoConteudo: 'QUESTIONÁRIO', conteudo: idQuestionario, shortname: cdShortname};
  useAcessoTela(evento);

  const carregar = async () => {
    const carga = await carregarQuestoes({idQuestionario, cdShortname});
    return carga.outcome === 'ok' ? requestGetQtdNovaTentativa(chave) : carga;
  };

  const abrir = useEffectEvent(() => {
    navigation.setParams({appBar: {title: linha.tipo ?? ''}});
    void carregar();
  });
  useLayoutEffect(() => abrir(), []);

  useRetomar(idQuestionario, isRegistroDe, carregar);

  // The menu with the receipt appears when a finished questionnaire has loaded. It stays in the app bar even if the
  // student starts a new attempt.
  const {questionario, questoes, flListando, dsFalhaLista} = carregado;
  const flComprovante = Boolean(questionario?.finalizado) && !flListando && !dsFalhaLista;
  useEffect(() => {
    if (!questionario || !flComprovante) return;
    const headerRight = <PopupQuestionarioComponent questionario={questionario} questoes={questoes} />;
    navigation.setParams({appBar: {title: linha.tipo ?? '', headerRight}});
  }, [navigation, linha.tipo, flComprovante, questionario, questoes]);

  const finalizar = useSend(async (): Promise<Aviso | undefined> => {
    const resultado = await requestFinalizarQuestionario(chave);
    if (resultado.outcome === 'superseded') return undefined;
    if (resultado.outcome === 'failed') {
      if (!(await isFinalizadoNoServidor(idQuestionario))) return ['ATENÇÃO', resultado.error];
      if (isAindaAberto(idQuestionario)) void carregar();
    }
    void registrar('FINALIZA QUESTIONÁRIO', {...evento, itemTela: 'BOTÃO FINALIZAR'});
    onFinalizarCallback?.();
    announceSave();
    return ['PARABÉNS!', 'Questionário finalizado'];
  });

  const tentarNovamente = useSend(async (): Promise<Aviso | undefined> => {
    // `envioUnico` makes sure that this request isn't carried out twice, because each one uses up one of the
    // student's attempts.
    const {fim} = await envioUnico({
      chave: `nova tentativa ${idQuestionario}`,
      enviar: () => api.postNovaTentativa(chave),
      isAceito: ({ok, data}) => ok && data !== undefined,
      // No error counts as a refusal. If an answer gets lost, the phone may repeat the request by itself, and the
      // server then says that an attempt is already running. `procurar` finds out whether one is.
      isRecusado: () => false,
      antes: [],
      procurar: async () => {
        const flFinalizado = await isFinalizadoNoServidor(idQuestionario);
        return flFinalizado === undefined ? undefined : !flFinalizado;
      },
    });
    if (fim === 'incerto') return undefined;
    if (fim === 'falhou') return ['ATENÇÃO', 'Não foi possível iniciar uma nvoa tentativa'];
    questoes.forEach(({idQuestao}) => respostasDadas.esquecer(idQuestao));
    announceSave();
    const carga = isAindaAberto(idQuestionario) ? await carregar() : undefined;
    return carga?.outcome === 'failed'
      ? ['ATENÇÃO', carga.error]
      : ['NOVA TENTATIVA', 'O questionário está pronto para ser respondido novamente'];
  });

  const tellIfAway = useHoldScreen(finalizar.flEnviando || tentarNovamente.flEnviando);
  const contar = async (envio: Promise<Aviso | undefined>) => {
    const aviso = await envio;
    if (aviso && !tellIfAway(...aviso)) appAlert(aviso[1], aviso[0]);
  };

  return {
    ...carregado,
    infoPrazo: linha.infoPrazo,
    avisos,
    carregar,
    flFinalizando: finalizar.flEnviando,
    flIniciando: tentarNovamente.flEnviando,
    onFinalizarPress: () =>
      appConfirmation({
        msg:
          'Deseja realmente finalizar o questionário?\n' +
          'ATENÇÃO: Uma vez que o questionário for finalizado suas respostas não poderão ser alteradas',
        onPressConfirm: () => void contar(finalizar.send()),
      }),
    onNovaTentativaPress: () =>
      appConfirmation({
        titulo: 'Confirmar nova tentativa',
        msg:
          'Deseja realmente RESPONDER NOVAMENTE esse questionário?\n' +
          'ATENÇÃO: Uma vez que você fizer isso, sua tentativa atual será removida e NÃO será considerada.',
        onPressConfirm: () => void contar(tentarNovamente.send()),
      }),
    onQuestaoPress: ({idQuestao, ordem}: Questao) => {
      // The second of two quick taps would open the question's page once more, and that page would lose its title and
      // arrows.
      if (isOnTop()) navigate('QuestaoScreen', {cdShortname, idQuestionario, idQuestao, ordem});
    },
  };
}

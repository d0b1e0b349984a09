import {useEffect, useEffectEvent, useLayoutEffect} from 'react';

import {MainApi} from '../../../api/main/MainApi';
import type {Questao} from '../../../api/main/ensino/questionariosTypes';
import type {Codigo} from '../../../api/types';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {navigate} from '../../../core/navigation/navigate';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {useBaseComponent} from '../../../shared/screens/useBaseComponent';
import {
  requestFinalizarQuestionario,
  requestGetQtdNovaTentativa,
  requestPostNovaTentativa,
} from '../../../store/requests';
import {carregarQuestoes, isAindaAberto} from './carregarQuestoes';
import {PopupQuestionarioComponent} from './receipt/PopupQuestionarioComponent';
import {isRegistroDe, useQuestionarioNoTopo} from './useQuestionarioCarregado';
import {useRetomar} from './useRetomar';

const {registrar, useAcessoTela} = eventosDaTela('QuestionarioScreen');

/** After a request without an answer the server alone knows whether it has taken effect. */
async function isFinalizadoNoServidor(idQuestionario: Codigo): Promise<boolean | undefined> {
  const {ok, data} = await MainApi.create().getQuestionario({idQuestionario});
  return ok ? Boolean(data?.finalizado) : undefined;
}

export function useQuestionarioScreenState({route, navigation}: ScreenProps<'QuestionarioScreen'>) {
  const {questionario: linha, cdShortname, onFinalizarCallback} = route.params;
  const {idQuestionario} = linha;
  const chave = {idQuestionario};
  const carregado = useQuestionarioNoTopo(idQuestionario);
  const isOnTop = useOnTop();
  const {appAlert, appConfirmation, avisos} = useBaseComponent();
  // What became of a finish is told also to a student who has looked at a question meanwhile.
  const avisar = useWhenOnTop(appAlert);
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

  // Once there, the receipt stays: a new attempt doesn't undo the finished one.
  const {questionario, questoes, flListando, dsFalhaLista} = carregado;
  const flComprovante = Boolean(questionario?.finalizado) && !flListando && !dsFalhaLista;
  useEffect(() => {
    if (!questionario || !flComprovante) return;
    const headerRight = <PopupQuestionarioComponent questionario={questionario} questoes={questoes} />;
    navigation.setParams({appBar: {title: linha.tipo ?? '', headerRight}});
  }, [navigation, linha.tipo, flComprovante, questionario, questoes]);

  const finalizar = useSend(async () => {
    const resultado = await requestFinalizarQuestionario(chave);
    if (resultado.outcome === 'superseded') return;
    if (resultado.outcome === 'failed') {
      if (!(await isFinalizadoNoServidor(idQuestionario))) return avisar(resultado.error);
      if (isAindaAberto(idQuestionario)) void carregar();
    }
    void registrar('FINALIZA QUESTIONÁRIO', {...evento, itemTela: 'BOTÃO FINALIZAR'});
    onFinalizarCallback?.();
    avisar('Questionário finalizado', 'PARABÉNS!');
  });

  const tentarNovamente = useSend(async () => {
    const iniciada = await requestPostNovaTentativa(chave);
    if (iniciada.outcome === 'superseded') return;
    if (iniciada.outcome === 'failed' && (await isFinalizadoNoServidor(idQuestionario)) !== false)
      return avisar(iniciada.error);
    if (!isAindaAberto(idQuestionario)) return;
    const carga = await carregar();
    if (carga.outcome === 'failed') avisar(carga.error);
    if (carga.outcome === 'ok')
      avisar('O questionário está pronto para ser respondido novamente', 'NOVA TENTATIVA');
  });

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
      // A second tap would find the question's page open, and take its title and arrows away.
      if (isOnTop()) navigate('QuestaoScreen', {cdShortname, idQuestionario, idQuestao, ordem});
    },
  };
}

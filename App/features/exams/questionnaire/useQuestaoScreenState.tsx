import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import type {NovaRespostaQuestao, Questao} from '../../../api/main/ensino/questionariosTypes';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {useHoldBack} from '../../../core/hooks/useHoldBack';
import {useHoldScreen} from '../../../core/hooks/useHoldScreen';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {announceSave} from '../../../core/hooks/useReloadAfterSave';
import {useSend} from '../../../core/hooks/useSend';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {fimDoEnvio} from '../../../shared/attachments/envios';
import {useBaseComponent} from '../../../shared/screens/useBaseComponent';
import {requestGetQuestionario, requestResponderQuestao} from '../../../store/requests';
import {type Alteracao, anexoDe, type ArquivoDaResposta} from './Alteracao';
import {numeroVizinho, proximaNaoRespondida} from './ordemDasQuestoes';
import {SetasDaQuestao} from './SetasDaQuestao';
import {useBaixarArquivos} from './useBaixarArquivos';
import {isListaDe, useQuestionarioCarregado} from './useQuestionarioCarregado';
import {useRascunho} from './useRascunho';
import {useRecarga} from './useRecarga';
import {useRemocaoDoAnexo} from './useRemocaoDoAnexo';
import {useRetomar} from './useRetomar';

const {registrar, useAcessoTela} = eventosDaTela('QuestaoScreen');

export function useQuestaoScreenState({route, navigation}: ScreenProps<'QuestaoScreen'>) {
  const {cdShortname, idQuestionario} = route.params;
  const [atual, setAtual] = useState<Pick<Questao, 'idQuestao' | 'ordem'>>(route.params);
  /**
   * The question number that the arrows have reached. If the list has no question with this number, the screen stays
   * as it is, and the next tap goes on from here.
   */
  const numero = useRef(Number(atual.ordem));
  const alteracao = useRef<Alteracao>(undefined);
  const [flAvancando, setFlAvancando] = useState(false);

  const api = useMainApi();
  const isOnTop = useOnTop();
  const {avisos, appAlert, appConfirmation, ...base} = useBaseComponent();
  const avisar = useWhenOnTop(appAlert);
  const carregado = useQuestionarioCarregado(idQuestionario);
  const {questoes} = carregado;
  const questao = questoes.find(({idQuestao}) => mesmoCodigo(idQuestao, atual.idQuestao));

  const evento = {tipoConteudo: 'QUESTÃO', conteudo: atual.idQuestao, shortname: cdShortname};
  useAcessoTela(evento);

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
      alteracao.current = undefined;
    },
    [],
  );

  useRetomar(idQuestionario, isListaDe, recarga.carregar);

  const mostrar = ({idQuestao, ordem}: Questao) => {
    numero.current = Number(ordem);
    alteracao.current = undefined;
    setAtual({idQuestao, ordem});
  };

  const remocao = useRemocaoDoAnexo({
    perguntar: appConfirmation,
    isPreparando: () => alteracao.current !== undefined,
    recarga,
  });

  const rascunho = useRascunho(atual.idQuestao);
  const postar = useSend(requestResponderQuestao);
  const tellIfAway = useHoldScreen(postar.flEnviando);
  const responder = useSend(async (resposta: Partial<NovaRespostaQuestao>, flSair: boolean) => {
    const enviada = await postar.send({
      idQuestionario,
      idQuestao: atual.idQuestao,
      idAlternativa: null,
      resposta: null,
      anexo: null,
      ...resposta,
    });
    if (enviada?.outcome === 'failed') {
      // The questions are read again later, because the server may have saved the answer in spite of the error.
      // Reading them now would take the student's text off the screen.
      recarga.adiar();
      if (tellIfAway('ATENÇÃO', `Questão ${atual.ordem}: ${enviada.error}`)) void recarga.recarregar();
      else avisar(enviada.error);
    }
    if (enviada?.outcome !== 'ok') return;

    alteracao.current = undefined;
    rascunho.esquecer();
    announceSave();
    void registrar('RESPONDER QUESTÃO', {...evento, itemTela: 'BOTÃO RESPONDER'});
    setFlAvancando(true);
    const carga = await recarga.recarregar();
    const proxima =
      carga.outcome === 'ok' && !flSair && proximaNaoRespondida(carga.state.listaQuestoes, atual.ordem);
    if (proxima) mostrar(proxima);
    if (carga.outcome === 'ok' && !proxima && isOnTop()) navigation.goBack();
    else setFlAvancando(false);
  });

  const esperarArquivo = useSend(async (arquivo: ArquivoDaResposta) => {
    await fimDoEnvio(arquivo);
    // The student may have removed or replaced the file during its upload, or left the question. Then nothing is
    // sent.
    return alteracao.current && 'arquivo' in alteracao.current && alteracao.current.arquivo === arquivo;
  });

  const onResponder = async (pronta: Alteracao, flSair = false) => {
    if (!('arquivo' in pronta)) return void responder.send(pronta, flSair);
    if (!(await esperarArquivo.send(pronta.arquivo))) return undefined;
    const anexo = anexoDe(pronta.arquivo);
    if (!anexo) {
      appAlert('Falha no upload do arquivo, verique sua conexão ou tente novamente mais tarde.');
      return undefined;
    }
    const enviar = () => void responder.send({anexo}, flSair);
    if (!questao || !remocao.guardadoDe(questao)) return enviar();
    return appConfirmation({
      titulo: 'Confirmação',
      msg: 'Deseja substituir o anexo já enviado anteriormente?',
      onPressConfirm: enviar,
    });
  };

  /**
   * Runs `passo`, which leads away from this question. If there is an unsent answer, first asks whether to send it.
   */
  const seguir = (passo: () => void, flSair = false) => {
    const pendente = alteracao.current;
    if (!pendente) return passo();
    return appConfirmation({
      msg: `Você alterou sua resposta da questão ${atual.ordem} e não clicou no botão responder. Deseja responder e alterar?`,
      btnCancelText: 'Não',
      onPressCancel: () => {
        alteracao.current = undefined;
        rascunho.esquecer();
        passo();
      },
      onPressConfirm: () => void onResponder(pendente, flSair),
    });
  };

  const passar = (sentido: -1 | 1) => {
    const proximo = numeroVizinho(numero.current, sentido, questoes.length);
    const vizinha = questoes.find(({ordem}) => Number(ordem) === proximo);
    if (!vizinha) numero.current = proximo;
    // If there is only one question, both arrows lead back to it. Nothing happens then, and its unsent answer stays.
    else if (vizinha !== questao)
      seguir(() => {
        mostrar(vizinha);
        void (recarga.isDevida() ? recarga.recarregar() : carregarQuestionario());
      });
  };

  const onSetaPress = useWhenOnTop((sentido: -1 | 1) => {
    const [tipo, itemTela] =
      sentido === 1 ? ['AVANÇAR', 'BOTÃO AVANÇAR'] : ['RETROCEDER', 'BOTÃO RETROCEDER'];
    void registrar(tipo, {...evento, itemTela});
    if (!responder.flEnviando && questoes.length) passar(sentido);
  });

  useLayoutEffect(() => {
    const headerRight = <SetasDaQuestao onPress={onSetaPress} />;
    navigation.setParams({appBar: {title: `Questão ${atual.ordem}`, headerRight}});
  }, [navigation, atual.ordem, onSetaPress]);

  useHoldBack(() => {
    // While the answer is being sent, the student isn't asked about it. If they leave then, a dialog tells them the
    // result later, and their text stays stored until the server has accepted it.
    if (!alteracao.current || postar.flEnviando) return false;
    seguir(() => navigation.goBack(), true);
    return true;
  });

  return {
    ...carregado,
    ...useBaixarArquivos(base, avisar),
    questao,
    idQuestao: atual.idQuestao,
    flEnviando: responder.flEnviando || esperarArquivo.flEnviando,
    /** The answer was accepted, and the next question is still loading. */
    flAvancando,
    remocao,
    avisos,
    avisar,
    lerAlteracao: () => alteracao.current,
    onAlterar: (nova: Alteracao | undefined) => {
      alteracao.current = nova;
    },
    onResponder: (pronta: Alteracao) => void onResponder(pronta),
    onRecarregar: () => void recarga.recarregar(),
  };
}

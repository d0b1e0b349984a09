/*
 * Holds the state of the entrance exam and joins the hooks that load the attempt, fetch the
 * result, load the options and send the answers. The phase goes from the instructions to the
 * questions to the result. A saved answer turns to the next open question; the one that completes
 * the exam fetches the result first and then changes the phase.
 */
import {useState} from 'react';

import type {AlternativaVestibular, QuestaoVestibular} from '@/api/vestibular/VestibularDiagnosticoApi';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useQuestion} from '@/core/hooks/useQuestion';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {proximaQuestaoSemResposta} from './proximaQuestaoSemResposta';
import {useAlternativas} from './useAlternativas';
import {useRespostas} from './useRespostas';
import {useResultado} from './useResultado';
import {useTentativa} from './useTentativa';

type Fase = 'INSTRUCOES' | 'PROVA' | 'RESULTADO';

/**
 * One shared array, so that `questoes` stays the same object between renders while nothing is
 * loaded.
 */
const NENHUMA: readonly QuestaoVestibular[] = [];

export function useCaptacaoVestibularScreenState({
  navigation,
  route: {
    params: {inscricao, onAtualizarDadosVestibular},
  },
}: ScreenProps<'CaptacaoVestibularScreen'>) {
  const perguntar = useQuestion();
  const isOnTop = useOnTop();
  const [faseAberta, setFase] = useState<Fase>('INSTRUCOES');
  const [posicao, setPosicao] = useState(0);

  const resultado = useResultado(inscricao, onAtualizarDadosVestibular);
  const {prova, preparar, flPreparando} = useTentativa(inscricao, resultado.fetch);
  const questoes = prova.data ?? NENHUMA;
  // An empty list means that `useTentativa` has asked for the result of an earlier exam instead.
  const fase = prova.data?.length === 0 ? 'RESULTADO' : faseAberta;
  // Undefined outside the questions, which also keeps `useAlternativas` from loading options.
  const questao = fase === 'PROVA' ? questoes[posicao] : undefined;
  const alternativas = useAlternativas(questao);
  const {respostas, enviadas, gravadas, ...acoes} = useRespostas(inscricao, questoes, {
    // If the applicant has turned to another question meanwhile, that one stays open.
    aoGravar: (idQuestao, todas) =>
      setPosicao(atual =>
        questoes[atual].idQuestao === idQuestao ? proximaQuestaoSemResposta(questoes, todas, atual) : atual,
      ),
    aoEntregar: async () => {
      await resultado.fetch();
      setFase('RESULTADO');
    },
  });

  const onReiniciarProvaPress = async () => {
    // The answers and the position are reset only once the new attempt is ready, so a failure
    // leaves them as they are.
    if (!(await preparar())) return;
    acoes.recomecar();
    setPosicao(0);
    setFase('PROVA');
  };

  const sair = () => {
    // The dialog may be answered after the screen is no longer on top; `goBack` would then leave
    // another one.
    if (isOnTop()) navigation.goBack();
  };
  const onSair = () =>
    perguntar('Deseja sair?', 'Deseja realmente sair do vestibular?', [
      {text: 'Cancelar', style: 'cancel'},
      {text: 'Sim, desejo', onPress: sair},
    ]);
  useHoldBack(() => {
    // Goes back by position, even to an answered question. At the first question, and outside the
    // questions, it asks before leaving.
    if (questao && posicao > 0) setPosicao(posicao - 1);
    else onSair();
    return true;
  });

  // In the result phase `fetch` also has to reset the answers and open the questions, hence the
  // other function. `flUltima` needs this question to be the only one not saved: with 1, 3 and 4
  // of four saved, it is true at 2 and false at 3.
  return {
    fase,
    prova: {
      ...prova,
      fetch: fase === 'RESULTADO' ? onReiniciarProvaPress : preparar,
    },
    flPreparando,
    resultado,
    questoes,
    questao,
    posicao,
    ...alternativas,
    idEscolhida: questao && respostas[questao.idQuestao],
    respostasGravadas: gravadas,
    flUltima: Boolean(
      questao &&
      !(questao.idQuestao in gravadas) &&
      proximaQuestaoSemResposta(questoes, gravadas, posicao) < 0,
    ),
    flRespondendo: Boolean(questao && questao.idQuestao in enviadas),
    onIniciarProvaPress: () => setFase('PROVA'),
    onSelecionarAlternativa: ({idAlternativa}: AlternativaVestibular) => {
      if (questao) acoes.escolher(questao.idQuestao, idAlternativa);
    },
    onResponder: () => questao && void acoes.responder(questao.idQuestao),
    onItemPress: setPosicao,
    onReiniciarProvaPress,
    onSair,
    onContinuarPress: sair,
  };
}

/**
 * Derived from the hook, so a new field reaches the components' props without a second
 * declaration.
 */
export type EstadoDoVestibular = ReturnType<typeof useCaptacaoVestibularScreenState>;

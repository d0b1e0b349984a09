import {useRef, useState} from 'react';

import type {
  AlternativaVestibular,
  QuestaoVestibular,
} from '../../../api/vestibular/VestibularDiagnosticoApi';
import type {Codigo} from '../../../api/types';
import {isDecidido} from '../../../core/http/isDecidido';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useQuestion} from '../../../core/hooks/useQuestion';
import {useHoldBack} from '../../../core/hooks/useHoldBack';
import {useSend} from '../../../core/hooks/useSend';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {useCaptacaoService} from '../public/useCaptacaoService';
import {useOperacaoDaInscricao} from '../useOperacaoDaInscricao';
import {proximaQuestaoSemResposta, type Respostas} from './proximaQuestaoSemResposta';
import {provaEntregue} from './provaEntregue';
import {useAlternativas} from './useAlternativas';
import {useResultado} from './useResultado';
import {useTentativa} from './useTentativa';

type Fase = 'INSTRUCOES' | 'PROVA' | 'RESULTADO';

const NENHUMA: readonly QuestaoVestibular[] = [];

/** The entrance exam of one application. Opening it discards an earlier attempt, unless that is handed in. */
export function useCaptacaoVestibularScreenState({
  navigation,
  route: {
    params: {inscricao, onAtualizarDadosVestibular},
  },
}: ScreenProps<'CaptacaoVestibularScreen'>) {
  const service = useCaptacaoService();
  const perguntar = useQuestion();
  const isOnTop = useOnTop();
  const candidato = inscricao.cdCandidato;
  const concurso = inscricao.cdConcurso ?? '';

  const [faseAberta, setFase] = useState<Fase>('INSTRUCOES');
  const [posicao, setPosicao] = useState(0);
  const [respostas, setRespostas] = useState<Respostas>({});
  const [respostasGravadas, setRespostasGravadas] = useState<Respostas>({});

  const resultado = useResultado(inscricao, onAtualizarDadosVestibular);
  const {prova, preparar, flPreparando} = useTentativa(inscricao, resultado.fetch);
  const questoes = prova.data ?? NENHUMA;
  const fase = prova.data?.length === 0 ? 'RESULTADO' : faseAberta;
  const questao = fase === 'PROVA' ? questoes[posicao] : undefined;
  const alternativas = useAlternativas(questao);
  const proxima = proximaQuestaoSemResposta(questoes, respostasGravadas, posicao);
  const flUltima = Boolean(questao && proxima < 0 && !(questao.idQuestao in respostasGravadas));

  const {once: umaPorVez} = useOperacaoDaInscricao('vestibular', inscricao);
  const idEnviada = useRef<Codigo>(undefined);
  const {send: responder, flEnviando: flRespondendo} = useSend(
    async (idQuestao: Codigo, idAlternativa: Codigo) => {
      idEnviada.current = idQuestao;
      const entrega = await provaEntregue(inscricao);
      if (flUltima) await entrega.anotar();
      const resposta = await service.responderQuestao(candidato, concurso, {idQuestao, idAlternativa});
      if (!resposta.ok) {
        if (isDecidido(resposta)) await entrega.esquecer();
        return;
      }
      setRespostasGravadas(gravadas => ({...gravadas, [idQuestao]: idAlternativa}));
      if (flUltima) {
        await resultado.fetch();
        setFase('RESULTADO');
      } else if (proxima >= 0) setPosicao(proxima);
    },
  );

  const onReiniciarProvaPress = async () => {
    if (!(await preparar())) return;
    setRespostas({});
    setRespostasGravadas({});
    setPosicao(0);
    setFase('PROVA');
  };

  const sair = () => {
    if (isOnTop()) navigation.goBack();
  };
  const onSair = () =>
    perguntar('Deseja sair?', 'Deseja realmente sair do vestibular?', [
      {text: 'Cancelar', style: 'cancel'},
      {text: 'Sim, desejo', onPress: sair},
    ]);
  useHoldBack(() => {
    if (questao && posicao > 0) setPosicao(posicao - 1);
    else onSair();
    return true;
  });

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
    respostasGravadas,
    flUltima,
    flRespondendo,
    onIniciarProvaPress: () => setFase('PROVA'),
    onSelecionarAlternativa: ({idAlternativa}: AlternativaVestibular) => {
      if (!questao) return;
      // The screen keeps showing what was sent.
      if (flRespondendo && idEnviada.current === questao.idQuestao) return;
      setRespostas(antes => ({...antes, [questao.idQuestao]: idAlternativa}));
    },
    onResponder: () => {
      if (questao && questao.idQuestao in respostas)
        void umaPorVez(() => responder(questao.idQuestao, respostas[questao.idQuestao]));
    },
    onItemPress: setPosicao,
    onReiniciarProvaPress,
    onSair,
    onContinuarPress: sair,
  };
}

export type EstadoDoVestibular = ReturnType<typeof useCaptacaoVestibularScreenState>;

/*
 * Joins the hooks behind the online exam's screen and returns their state as one object. The
 * reading of the schedule comes first, because the loading, the start and the end of the exam work
 * from it. `flEnviando` is true while the start, an answer or the finish is being sent, and until
 * then neither a finish seen in a record nor the end of the time is acted on.
 */
import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {useHoldBack} from '@/core/hooks/useHoldBack';
import {useOnReturn} from '@/core/hooks/useOnReturn';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {toast} from '@/shared/toasts/toast';
import {avaliacaoDigitalLog, useAcessoTela} from './avaliacaoDigitalLog';
import {encerradaEm, esgotaEm, isEsgotada, isSimulado} from './relogioDaProva';
import {useCargaDaProva} from './useCargaDaProva';
import {useFimDaProva} from './useFimDaProva';
import {useInicioDaProva} from './useInicioDaProva';
import {useLeituraDoAgendamento} from './useLeituraDoAgendamento';
import {useNoMomento} from './useNoMomento';
import {usePerguntaDoFim} from './usePerguntaDoFim';
import {useQuestoesDaProva} from './useQuestoesDaProva';
import {useRespostaDaProva} from './useRespostaDaProva';
import {useSaidaDaProva} from './useSaidaDaProva';

const TEMPO_ESGOTADO =
  'Sua avaliação foi finalizada, pois o tempo disponibilizado para realização da avaliação se esgotou.\nFique tranquilo, pois as questões que você respondeu foram salvas.';

export function useAvaliacaoDigitalScreenState(
  {navigation, route}: ScreenProps<'AvaliacaoDigitalScreen'>,
  aoTopo: () => void,
) {
  const idQuestionarioAluno = route.params?.item?.idQuestionarioAluno ?? '';
  const {leitura, ler, iniciar, conferir, ...relogio} = useLeituraDoAgendamento(idQuestionarioAluno);
  const {carregar, ...carga} = useCargaDaProva(idQuestionarioAluno, leitura, ler);
  const questoes = useQuestoesDaProva(idQuestionarioAluno, carga.itens);
  const {abrirPrimeira} = questoes;
  // Created before `inicio` and `fim`, because both take it.
  const saida = useSaidaDaProva(navigation, isSimulado(leitura?.info));

  const inicio = useInicioDaProva(idQuestionarioAluno, leitura, saida, {iniciar, abrirPrimeira, conferir});
  // `finalizar` is shared by the two hooks below: one gets it as `onConcluir`, the other for the
  // question about finishing.
  const fim = useFimDaProva(idQuestionarioAluno, conferir, saida);
  const resposta = useRespostaDaProva(idQuestionarioAluno, questoes, {
    onRespondida: aoTopo,
    onConcluir: fim.finalizar,
  });
  const onFinalizarAvaliacaoPress = usePerguntaDoFim(questoes, {
    enviar: resposta.enviar,
    finalizar: fim.finalizar,
  });

  // An effect event sees the latest `carregar` without being a dependency, so the effect runs
  // again only when the attempt changes and not at each render.
  const aoAbrir = useEffectEvent(() => void carregar(false));
  useEffect(() => aoAbrir(), [idQuestionarioAluno]);
  useOnReturn(() => void carregar(false));
  useAcessoTela();

  const flEnviando = inicio.flIniciando || resposta.flSalvando || fim.flFinalizandoQuestionario;
  useHoldBack(() => {
    // The student stays, because they have to see the message if the request fails.
    if (flEnviando) toast?.show('Enviando, por favor, aguarde...');
    return flEnviando;
  });

  // If the answer to the finish got lost, only a later record shows it.
  useNoMomento(useIsFocused() && !flEnviando ? encerradaEm(leitura) : undefined, fim.concluir);

  // False during the first load and while an error takes the exam's place. A failed reload leaves
  // it true, since the earlier data stay on the screen.
  const flNaTela = !carga.flFetching && !carga.dsMensagemErro;
  // The message says that all answers are saved, so the exam doesn't end while one is still being sent.
  useNoMomento(leitura && flNaTela && !flEnviando ? esgotaEm(leitura) : undefined, () => {
    // The phone's clock may be wrong, so the exam ends only if the server's record says so.
    if (leitura && isEsgotada(leitura)) saida.encerrar('Tempo esgotado', TEMPO_ESGOTADO);
    else void ler();
  });

  // If two hooks return the same name, the later spread wins, so check for clashes before adding a
  // field to one of them.
  return {
    leitura,
    ...relogio,
    ...carga,
    ...questoes,
    ...inicio,
    ...resposta,
    ...fim,
    onFinalizarAvaliacaoPress,
    // `true` marks a retry: the schedule is then read only after the validation has answered, and
    // for a mock exam with the id that it returned, if there is one.
    tentarNovamente: () => void carregar(true),
    onQuestaoPress: (posicao: number) => {
      // `posicao` must lie within the list, because taking a field from a missing item throws.
      const {idQuestionarioAlunoItem} = questoes.itens[posicao];
      avaliacaoDigitalLog.mudarQuestao(idQuestionarioAlunoItem, posicao);
      questoes.abrir(idQuestionarioAlunoItem);
    },
  };
}

/**
 * Taken from the hook itself, so a field added to its result is in the type at once.
 */
export type EstadoDaProva = ReturnType<typeof useAvaliacaoDigitalScreenState>;

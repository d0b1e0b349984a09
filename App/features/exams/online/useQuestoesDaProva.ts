import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';

import type {
  AlternativaQuestaoAluno,
  ItemQuestionarioAluno,
  RespostaQuestaoAluno,
} from '../../../api/main/avaliacaoTypes';
import type {Codigo} from '../../../api/types';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {useLoad} from '../../../core/hooks/useLoad';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {primeiraQuestao, proximaQuestao} from './proximaQuestao';
import {useQuestionarioAlunoService} from './useQuestionarioAlunoService';

export interface QuestaoEmAndamento {
  idQuestionarioAlunoItem: Codigo;
  dsEnunciado?: string;
  alternativas: readonly AlternativaQuestaoAluno[];
}

interface Escolha {
  questao: QuestaoEmAndamento;
  alternativa: AlternativaQuestaoAluno;
}

/** "SALTOU": the student has gone to another question meanwhile. "COMPLETA": every question has its answer. */
type Avanco = 'SALTOU' | 'AVANCOU' | 'COMPLETA';

const NENHUM: readonly ItemQuestionarioAluno[] = [];

const responder = (itens: readonly ItemQuestionarioAluno[], respondidos: readonly Codigo[]) =>
  itens.map(item =>
    respondidos.some(id => mesmoCodigo(id, item.idQuestionarioAlunoItem))
      ? {...item, flRespondido: true}
      : item,
  );

const posicaoDe = (itens: readonly ItemQuestionarioAluno[], id: Codigo | undefined) =>
  itens.findIndex(item => mesmoCodigo(item.idQuestionarioAlunoItem, id));

/** The questions of an attempt: the one on the screen, the option chosen there, and which have an answer. */
export function useQuestoesDaProva(
  idQuestionarioAluno: Codigo,
  itensLidos: readonly ItemQuestionarioAluno[] = NENHUM,
) {
  const {buscarEnunciadoQuestao, buscarAlternativasQuestao} = useQuestionarioAlunoService();
  // What was saved here counts, also when a list that was on its way comes later.
  const [respondidos, setRespondidos] = useState<readonly Codigo[]>([]);
  const [escolha, setEscolha] = useState<Escolha>();
  const itens = responder(itensLidos, respondidos);

  const carga = useLoad(
    async (idQuestionarioAlunoItem: Codigo): Promise<LoadAnswer<QuestaoEmAndamento>> => {
      const enunciado = await buscarEnunciadoQuestao(idQuestionarioAluno, idQuestionarioAlunoItem);
      if (!enunciado.ok || !enunciado.data) return {ok: false};
      const alternativas = await buscarAlternativasQuestao(idQuestionarioAluno, idQuestionarioAlunoItem);
      if (!alternativas.ok || !alternativas.data) return {ok: false};
      const {dsEnunciado} = enunciado.data;
      return {ok: true, data: {idQuestionarioAlunoItem, dsEnunciado, alternativas: alternativas.data}};
    },
    {manual: true},
  );
  const questao = carga.data;

  const latest = useRef({itens, carga});
  useLayoutEffect(() => {
    latest.current = {itens, carga};
  });

  /** Opens the exam where it goes on, unless a question is there. */
  const abrirPrimeira = () => {
    const {itens: lidos, carga: atual} = latest.current;
    const primeira = primeiraQuestao(lidos);
    if (primeira && !atual.data && !atual.flFetching) void atual.fetch(primeira.idQuestionarioAlunoItem);
  };
  const aoListar = useEffectEvent(abrirPrimeira);
  useEffect(() => aoListar(), [itensLidos]);

  const escolhida =
    escolha?.questao === questao
      ? escolha?.alternativa
      : questao?.alternativas.find(({flSelecionado}) => flSelecionado);

  return {
    itens,
    questao,
    posicao: Math.max(posicaoDe(itens, questao?.idQuestionarioAlunoItem), 0),
    flBuscandoQuestao: carga.flFetching,
    /** Nothing while another question loads, so that no press sends it. */
    alternativaSelecionada: carga.flFetching ? undefined : escolhida,
    escolher: (alternativa: AlternativaQuestaoAluno) => questao && setEscolha({questao, alternativa}),
    abrir: carga.fetch,
    abrirPrimeira,
    /** Marks what was saved and opens the question that follows it, if there is one without an answer. */
    avancar: async ({idQuestionarioAlunoItem: id}: RespostaQuestaoAluno): Promise<Avanco> => {
      setRespondidos(antes => [...antes, id]);
      const agora = latest.current;
      const flSaltou = agora.carga.flFetching || agora.carga.data?.idQuestionarioAlunoItem !== id;
      if (flSaltou) return 'SALTOU';
      const proxima = proximaQuestao(responder(agora.itens, [id]), posicaoDe(agora.itens, id));
      if (!proxima) return 'COMPLETA';
      await carga.fetch(proxima.idQuestionarioAlunoItem);
      return 'AVANCOU';
    },
  };
}

export type QuestoesDaProva = ReturnType<typeof useQuestoesDaProva>;

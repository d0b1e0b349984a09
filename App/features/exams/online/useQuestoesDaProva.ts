import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';

import type {
  AlternativaQuestaoAluno,
  ItemQuestionarioAluno,
  RespostaQuestaoAluno,
} from '@/api/main/avaliacaoTypes';
import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import {type Escolhas, escolhasPorEnviar} from './escolhasPorEnviar';
import {primeiraQuestao, proximaQuestao} from './proximaQuestao';
import {useCargaDaQuestao} from './useCargaDaQuestao';

/**
 * What happens after an answer was saved. "SALTOU": nothing, because the student has already gone to another
 * question. "AVANCOU": the next question opens. "COMPLETA": every question is answered.
 */
type Avanco = 'SALTOU' | 'AVANCOU' | 'COMPLETA';

const NENHUM: readonly ItemQuestionarioAluno[] = [];

const responder = (itens: readonly ItemQuestionarioAluno[], salvas: Escolhas) =>
  itens.map(item => (item.idQuestionarioAlunoItem in salvas ? {...item, flRespondido: true} : item));

const posicaoDe = (itens: readonly ItemQuestionarioAluno[], id: Codigo | undefined) =>
  itens.findIndex(item => isSameId(item.idQuestionarioAlunoItem, id));

const com = ({idQuestionarioAlunoItem, idQuestionarioAlunoItemAlternativa}: RespostaQuestaoAluno) => ({
  [idQuestionarioAlunoItem]: idQuestionarioAlunoItemAlternativa,
});

/** The questions of an attempt: the one on the screen, the option chosen for it, and which questions are answered. */
export function useQuestoesDaProva(
  idQuestionarioAluno: Codigo,
  itensLidos: readonly ItemQuestionarioAluno[] = NENHUM,
) {
  // `escolhidas` contains the options that the student has marked, and `salvas` those that the server has saved since
  // the screen opened. The loaded questions contain answers too, but these may be older. So the app uses them only
  // for questions that are missing here.
  const [escolhidas, setEscolhidas] = useState<Escolhas>({});
  const [salvas, setSalvas] = useState<Escolhas>({});
  const [idPedida, setIdPedida] = useState<Codigo>();
  const itens = responder(itensLidos, salvas);

  const carga = useCargaDaQuestao(idQuestionarioAluno);
  const questao = carga.data;

  const latest = useRef({itens, carga, escolhidas, salvas});
  useLayoutEffect(() => {
    latest.current = {itens, carga, escolhidas, salvas};
  });

  const isNaTela = (id: Codigo): boolean => {
    const {flFetching, data} = latest.current.carga;
    return !flFetching && isSameId(data?.idQuestionarioAlunoItem, id);
  };
  const abrir = (id: Codigo) => {
    setIdPedida(id);
    void carga.fetch(id);
  };
  /** Opens the first unanswered question, unless a question is already shown or loading. */
  const abrirPrimeira = () => {
    const {itens: lidos, carga: atual} = latest.current;
    const primeira = primeiraQuestao(lidos);
    if (primeira && !atual.data && !atual.flFetching) abrir(primeira.idQuestionarioAlunoItem);
  };
  const aoListar = useEffectEvent(abrirPrimeira);
  useEffect(() => aoListar(), [itensLidos]);

  const idAtual = questao?.idQuestionarioAlunoItem ?? '';
  const guardada =
    salvas[idAtual] ??
    questao?.alternativas.find(({flSelecionado}) => flSelecionado)?.idQuestionarioAlunoItemAlternativa;
  const idEscolhida = escolhidas[idAtual] ?? guardada;

  return {
    itens,
    questao,
    posicao: Math.max(posicaoDe(itens, questao?.idQuestionarioAlunoItem), 0),
    posicaoDe: (id: Codigo) => posicaoDe(itens, id),
    /**
     * Tells whether the question with this id is on the screen at the moment of the call. Code that runs after an
     * `await` needs this function, because the other values are from an earlier render.
     */
    isNaTela,
    flBuscandoQuestao: carga.flFetching,
    /** The question that was requested last, if it couldn't be loaded. */
    idNaoAberta: carga.hasFailed ? idPedida : undefined,
    /**
     * The option marked in the current question. Undefined while another question loads, so that "Responder" is
     * disabled and can't send an answer to the question that the student has just left.
     */
    alternativaSelecionada: carga.flFetching
      ? undefined
      : questao?.alternativas.find(um => isSameId(um.idQuestionarioAlunoItemAlternativa, idEscolhida)),
    /**
     * Marks an option of the current question. The app remembers it while the student looks at other questions. The
     * answer that the server has saved before is kept in `salvas`, so that `porEnviar` can tell whether the student
     * has changed it.
     */
    escolher: ({idQuestionarioAlunoItemAlternativa: id}: AlternativaQuestaoAluno) => {
      setEscolhidas(antes => ({...antes, [idAtual]: id}));
      if (guardada !== undefined) setSalvas(antes => ({...antes, [idAtual]: guardada}));
    },
    /** The answers that the student has chosen but the server hasn't saved, in the order of their questions. */
    porEnviar: (): RespostaQuestaoAluno[] =>
      escolhasPorEnviar(itens, escolhidas, salvas).map(resposta => ({idQuestionarioAluno, ...resposta})),
    abrir,
    abrirPrimeira,
    contarSalva: (resposta: RespostaQuestaoAluno) => setSalvas(antes => ({...antes, ...com(resposta)})),
    /** Opens the next unanswered question after an answer was saved, if the student is still at the answered one. */
    avancar: (resposta: RespostaQuestaoAluno): Avanco => {
      const {idQuestionarioAlunoItem: id} = resposta;
      if (!isNaTela(id)) return 'SALTOU';
      const {itens: lidos, escolhidas: todas, salvas: antes} = latest.current;
      const agora = {...antes, ...com(resposta)};
      // A question counts as unanswered if its latest option isn't saved: it was never sent, is still being sent, or
      // was refused.
      const abertas = escolhasPorEnviar(lidos, todas, agora).map(um => um.idQuestionarioAlunoItem);
      const respondidas = responder(lidos, agora).map(item =>
        abertas.includes(item.idQuestionarioAlunoItem) ? {...item, flRespondido: false} : item,
      );
      const proxima = proximaQuestao(respondidas, posicaoDe(lidos, id));
      if (!proxima) return 'COMPLETA';
      abrir(proxima.idQuestionarioAlunoItem);
      return 'AVANCOU';
    },
  };
}

export type QuestoesDaProva = ReturnType<typeof useQuestoesDaProva>;

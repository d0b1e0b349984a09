/*
 * Keeps the student's way through the exam: the question on the screen, the options chosen and the
 * answers saved. `escolhidas` and `salvas` map question ids to option ids and lie over the loaded
 * list, and comparing them gives the answers still to be sent. After a save, `contarSalva` has to
 * record the answer, and `avancar` looks for the next question. Functions that may run after an
 * `await` read their values from `latest`.
 */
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

/** "SALTOU" means that the student had already gone to another question, so none was opened. */
type Avanco = 'SALTOU' | 'AVANCOU' | 'COMPLETA';

/**
 * One shared list, because `itensLidos` is a dependency of the effect below, which a new `[]`
 * would run after each render.
 */
const NENHUM: readonly ItemQuestionarioAluno[] = [];

/**
 * Only adds the mark. `avancar` takes it away again where the latest choice isn't saved.
 */
const responder = (itens: readonly ItemQuestionarioAluno[], salvas: Escolhas) =>
  itens.map(item => (item.idQuestionarioAlunoItem in salvas ? {...item, flRespondido: true} : item));

const posicaoDe = (itens: readonly ItemQuestionarioAluno[], id: Codigo | undefined) =>
  itens.findIndex(item => isSameId(item.idQuestionarioAlunoItem, id));

const com = ({idQuestionarioAlunoItem, idQuestionarioAlunoItemAlternativa}: RespostaQuestaoAluno) => ({
  [idQuestionarioAlunoItem]: idQuestionarioAlunoItemAlternativa,
});

export function useQuestoesDaProva(
  idQuestionarioAluno: Codigo,
  itensLidos: readonly ItemQuestionarioAluno[] = NENHUM,
) {
  // These count before the answers in the loaded questions, which may be older.
  const [escolhidas, setEscolhidas] = useState<Escolhas>({});
  const [salvas, setSalvas] = useState<Escolhas>({});
  // The question asked for last, needed after a failed load, when the loaded data can't tell it.
  const [idPedida, setIdPedida] = useState<Codigo>();
  const itens = responder(itensLidos, salvas);

  const carga = useCargaDaQuestao(idQuestionarioAluno);
  const questao = carga.data;

  const latest = useRef({itens, carga, escolhidas, salvas});
  // Has no dependency list, so that it runs after each render and `latest` holds the values of the
  // last one.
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
  const abrirPrimeira = () => {
    const {itens: lidos, carga: atual} = latest.current;
    const primeira = primeiraQuestao(lidos);
    // Makes repeated calls harmless: the list may arrive, or the exam may start, when a question
    // is already open or loading.
    if (primeira && !atual.data && !atual.flFetching) abrir(primeira.idQuestionarioAlunoItem);
  };
  const aoListar = useEffectEvent(abrirPrimeira);
  useEffect(() => aoListar(), [itensLidos]);

  const idAtual = questao?.idQuestionarioAlunoItem ?? '';
  // An answer saved on this screen comes before the option marked in the loaded question, which
  // may be older.
  const guardada =
    salvas[idAtual] ??
    questao?.alternativas.find(({flSelecionado}) => flSelecionado)?.idQuestionarioAlunoItemAlternativa;
  const idEscolhida = escolhidas[idAtual] ?? guardada;

  return {
    itens,
    questao,
    posicao: Math.max(posicaoDe(itens, questao?.idQuestionarioAlunoItem), 0),
    posicaoDe: (id: Codigo) => posicaoDe(itens, id),
    /** Also right after an `await`, when the other values are from an earlier render. */
    isNaTela,
    flBuscandoQuestao: carga.flFetching,
    idNaoAberta: carga.hasFailed ? idPedida : undefined,
    /** Undefined while another question loads, so that no answer is sent to the question just left. */
    alternativaSelecionada: carga.flFetching
      ? undefined
      : questao?.alternativas.find(um => isSameId(um.idQuestionarioAlunoItemAlternativa, idEscolhida)),
    /** Keeps the saved answer in `salvas`, so that `porEnviar` can tell whether it was changed. */
    escolher: ({idQuestionarioAlunoItemAlternativa: id}: AlternativaQuestaoAluno) => {
      setEscolhidas(antes => ({...antes, [idAtual]: id}));
      // Without a saved answer the key must stay out of `salvas`: `responder` tests with `in`, so
      // even an undefined value would mark the question as answered.
      if (guardada !== undefined) setSalvas(antes => ({...antes, [idAtual]: guardada}));
    },
    porEnviar: (): RespostaQuestaoAluno[] =>
      escolhasPorEnviar(itens, escolhidas, salvas).map(resposta => ({idQuestionarioAluno, ...resposta})),
    abrir,
    abrirPrimeira,
    // Builds on the previous state, so that two answers saved close together don't drop one
    // another.
    contarSalva: (resposta: RespostaQuestaoAluno) => setSalvas(antes => ({...antes, ...com(resposta)})),
    avancar: (resposta: RespostaQuestaoAluno): Avanco => {
      const {idQuestionarioAlunoItem: id} = resposta;
      if (!isNaTela(id)) return 'SALTOU';
      const {itens: lidos, escolhidas: todas, salvas: antes} = latest.current;
      // The state from `contarSalva` may not have been rendered yet, so the answer is added here
      // too. Adding it twice changes nothing.
      const agora = {...antes, ...com(resposta)};
      // A question counts as unanswered as long as its latest option isn't saved.
      const abertas = escolhasPorEnviar(lidos, todas, agora).map(um => um.idQuestionarioAlunoItem);
      // If option 7 was saved for a question and the student has since chosen 8, the question
      // loses its mark here and can be offered again.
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

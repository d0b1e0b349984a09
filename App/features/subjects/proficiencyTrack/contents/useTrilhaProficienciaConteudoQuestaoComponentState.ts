/*
 * Lets the student choose and send answers to the questions of one subtopic. Choices made on the
 * screen are kept here by question id, saved answers are read from the server, and
 * alternativaEscolhida puts the two together. Sending claims the question in the respondendo of
 * the track, posts the answer and, after a pause, releases the question and shows either the
 * feedback or the failure.
 */
import {useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import type {TrilhaAlternativa, TrilhaQuestao} from '@/api/main/trilhaProficienciaTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {useLoad} from '@/core/hooks/useLoad';
import {postEvent} from '@/core/log/postEvent';
import {captureSession} from '@/core/session/captureSession';
import {useDisciplina} from '../../public/DisciplinaContext';
import {useTrilhaProficiencia} from '../TrilhaProficienciaContext';
import type {ConteudoProps} from './ConteudoProps';
import {alternativaEscolhida, buscarRespostas, type Respostas} from './respostasDaTrilha';

// Without this pause the student would hardly notice that the answer was sent.
const ESPERA = 2000;

export function useTrilhaProficienciaConteudoQuestaoComponentState({subTopico, toastRef}: ConteudoProps) {
  const {cdDisciplina, cdShortname} = useDisciplina();
  const {carga, prazo, exibirFeedback, avisarFalha, respondendo} = useTrilhaProficiencia();
  const {postRespostaAlunoTrilhaProficiencia} = mainApi();
  const {busyKeys, claim, release} = respondendo;
  const [escolhas, setEscolhas] = useState<Respostas>({});
  // The inner recordsOf covers a missing list of links, the outer one links whose question is not
  // a record.
  const questoes = recordsOf(
    recordsOf(subTopico.idTrilhaSubTopico.trilhaSubtopicoQuestaoList).map(
      ({idTrilhaQuestao}) => idTrilhaQuestao,
    ),
  );

  const buscarSalvas = async (procuradas: readonly TrilhaQuestao[]) =>
    cdDisciplina && prazo
      ? buscarRespostas({cdDisciplina, idPrazo: prazo.id, idSubTopico: subTopico.id}, procuradas)
      : undefined;
  // Nothing can be asked for before the deadline is known, hence its id as the key. The load
  // reports ok whatever the single reads answered, because a question without a saved answer can
  // still be answered.
  const {data: salvas} = useLoad(async () => ({ok: true, data: await buscarSalvas(questoes)}), {
    key: prazo?.id,
  });
  const buscarResposta = (questao: TrilhaQuestao) => alternativaEscolhida(questao, escolhas, salvas);

  const onResponderPress = async (questao: TrilhaQuestao) => {
    const alternativa = buscarResposta(questao);
    if (!alternativa) return;
    // This check comes before claim, so leaving here keeps no question busy.
    if (!carga.data?.id || !prazo) return avisarFalha(toastRef);
    // A second press while the answer is on its way ends here, before it could log another event
    // or post twice.
    if (!claim(questao.id)) return;
    // Captured before the request, so that the timer below can tell whether the session is still
    // the one in which the answer was sent.
    const isCurrent = captureSession();
    void postEvent(evento =>
      evento
        .tipoEvento('CLICOU')
        .tipoConteudo('BOTÃO')
        .itemTela('BOTÃO RESPONDER')
        .shortname(cdShortname)
        .usuario(prazo.cdAluno ?? null)
        .status(1),
    );
    const {ok, data} = await postRespostaAlunoTrilhaProficiencia({
      idTrilhaProficienciaAlternativa: alternativa,
      idTrilhaProficienciaCurso: {id: carga.data.id},
      cdAluno: prazo.cdAluno,
      idTrilhaProficienciaCursoTopicoSubTopico: {id: subTopico.id},
      idTrilhaProficienciaCursoPrazoAluno: {id: prazo.id},
    });
    // Prefers the alternative returned by the server; if the response has none, the feedback is
    // shown for the one that was sent.
    const resposta = (ok && data?.idTrilhaProficienciaAlternativa) || alternativa;
    // The server may have saved the answer although its response got lost.
    const flSalva = ok || alternativaEscolhida(questao, {}, await buscarSalvas([questao])) === alternativa;
    // Not `useWait`: the result must be told even if the student has closed the subtopic meanwhile.
    setTimeout(() => {
      // The release comes before the session check, otherwise a change of session would leave the
      // question busy.
      release(questao.id);
      if (!isCurrent()) return;
      if (flSalva) exibirFeedback(resposta);
      else avisarFalha(toastRef);
    }, ESPERA);
  };

  return {
    questoes,
    ocupados: busyKeys,
    buscarResposta,
    definirResposta: (questao: TrilhaQuestao, alternativa: TrilhaAlternativa) => {
      // The screen has to show the answer that is being sent.
      if (!busyKeys.has(questao.id)) setEscolhas(antes => ({...antes, [questao.id]: alternativa.id}));
    },
    onResponderPress,
  };
}

/*
 * Leads the student to the end of the exam through a chain of questions: one for each changed
 * answer that wasn't sent, then the final confirmation.
 */
import type {RespostaQuestaoAluno} from '@/api/main/avaliacaoTypes';
import {useQuestion} from '@/core/hooks/useQuestion';
import type {QuestoesDaProva} from './useQuestoesDaProva';

const CONFIRMAR =
  'Ao finalizar, você estará concluindo a avaliação e não será mais possível editar as respostas enviadas.\n\nDeseja prosseguir?';

interface Acoes {
  /** Gives true if the server has saved the answer. */
  enviar: (resposta: RespostaQuestaoAluno) => Promise<boolean>;
  finalizar: () => void;
}

export function usePerguntaDoFim({porEnviar, posicaoDe}: QuestoesDaProva, {enviar, finalizar}: Acoes) {
  const perguntar = useQuestion();

  // Handles the first answer and calls itself with the others, so two unsent answers lead to three
  // questions. "Não" leaves an answer unsent and goes on, but a failed save ends the chain before
  // the exam is finished.
  const perguntarPeloFim = ([resposta, ...outras]: readonly RespostaQuestaoAluno[]): void => {
    if (!resposta)
      return perguntar('Atenção!', CONFIRMAR, [
        {text: 'Sim', onPress: finalizar},
        {text: 'Não', style: 'cancel'},
      ]);
    const seguir = () => perguntarPeloFim(outras);
    const numero = posicaoDe(resposta.idQuestionarioAlunoItem) + 1;
    return perguntar(
      'Confirmação',
      `Você alterou sua resposta da questão ${numero} e não clicou no botão responder. Deseja responder e alterar?`,
      [
        {text: 'Confirmar', onPress: () => void enviar(resposta).then(flSalva => flSalva && seguir())},
        {text: 'Não', style: 'cancel', onPress: seguir},
      ],
    );
  };
  // The list is taken once, when the chain starts.
  return () => perguntarPeloFim(porEnviar());
}

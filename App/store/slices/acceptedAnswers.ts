import type {NovaRespostaQuestao, Questao, RespostaQuestao} from '@/api/main/ensino/questionariosTypes';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import {isSameId} from '@/core/texts/isSameId';

const told = toldAsDone<Questao[]>();

const isStored = ({resposta}: Questao, accepted: RespostaQuestao) =>
  Boolean(resposta) &&
  isSameId(resposta?.idAlternativa ?? '', accepted.idAlternativa ?? '') &&
  (resposta?.resposta ?? '') === (accepted.resposta ?? '') &&
  resposta?.anexo?.nomeArquivoHash === accepted.anexo?.nomeArquivoHash;

/** For a while the server's list of questions may lack an answer that the server has accepted. */
export const acceptedAnswers = {
  tell: ({idQuestionario: _, ...accepted}: NovaRespostaQuestao): void =>
    told.tell(accepted.idQuestao, questoes => {
      const questao = questoes.find(({idQuestao}) => isSameId(idQuestao, accepted.idQuestao));
      if (!questao || isStored(questao, accepted)) return questoes;
      return questoes.map(item => (item === questao ? {...item, resposta: accepted} : item));
    }),
  /** Needed when the student removes the file of an answer or begins a new attempt. */
  forget: told.forget,
  over: (questoes: Questao[]): Questao[] =>
    told.over(questoes, questao => questoes.some(({idQuestao}) => String(idQuestao) === questao)),
};

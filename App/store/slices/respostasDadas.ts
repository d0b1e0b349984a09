import type {NovaRespostaQuestao, Questao, RespostaQuestao} from '../../api/main/ensino/questionariosTypes';
import {toldAsDone} from '../../core/hooks/toldAsDone';
import {mesmoCodigo} from '../../core/texts/mesmoCodigo';

const dadas = toldAsDone<Questao[]>();

const isGuardada = ({resposta}: Questao, nova: RespostaQuestao) =>
  Boolean(resposta) &&
  mesmoCodigo(resposta?.idAlternativa ?? '', nova.idAlternativa ?? '') &&
  (resposta?.resposta ?? '') === (nova.resposta ?? '') &&
  resposta?.anexo?.nomeArquivoHash === nova.anexo?.nomeArquivoHash;

/**
 * Shows an accepted answer beside its question, even if the server's list of questions doesn't contain the answer
 * yet.
 */
export const respostasDadas = {
  contar: ({idQuestionario: _, ...nova}: NovaRespostaQuestao): void =>
    dadas.tell(nova.idQuestao, questoes => {
      const questao = questoes.find(({idQuestao}) => mesmoCodigo(idQuestao, nova.idQuestao));
      if (!questao || isGuardada(questao, nova)) return questoes;
      return questoes.map(uma => (uma === questao ? {...uma, resposta: nova} : uma));
    }),
  /**
   * Call this when an answer no longer counts, because the student has removed its file or has begun a new attempt.
   */
  esquecer: dadas.forget,
  sobre: (questoes: Questao[]): Questao[] =>
    dadas.over(questoes, questao => questoes.some(({idQuestao}) => String(idQuestao) === questao)),
};

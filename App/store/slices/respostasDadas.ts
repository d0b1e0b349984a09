import type {NovaRespostaQuestao, Questao, RespostaQuestao} from '../../api/main/ensino/questionariosTypes';
import {toldAsDone} from '../../core/hooks/toldAsDone';
import {mesmoCodigo} from '../../core/texts/mesmoCodigo';

const dadas = toldAsDone<Questao[]>();

const isGuardada = ({resposta}: Questao, nova: RespostaQuestao) =>
  Boolean(resposta) &&
  mesmoCodigo(resposta?.idAlternativa ?? '', nova.idAlternativa ?? '') &&
  (resposta?.resposta ?? '') === (nova.resposta ?? '') &&
  resposta?.anexo?.nomeArquivoHash === nova.anexo?.nomeArquivoHash;

/** An answer that was accepted stands by its question, also while the list of questions doesn't know of it. */
export const respostasDadas = {
  contar: ({idQuestionario: _, ...nova}: NovaRespostaQuestao): void =>
    dadas.tell(nova.idQuestao, questoes => {
      const questao = questoes.find(({idQuestao}) => mesmoCodigo(idQuestao, nova.idQuestao));
      if (!questao || isGuardada(questao, nova)) return questoes;
      return questoes.map(uma => (uma === questao ? {...uma, resposta: nova} : uma));
    }),
  /** The answer was taken back: its file was removed, or a new attempt has begun. */
  esquecer: dadas.forget,
  sobre: (questoes: Questao[]): Questao[] =>
    dadas.over(questoes, questao => questoes.some(({idQuestao}) => String(idQuestao) === questao)),
};

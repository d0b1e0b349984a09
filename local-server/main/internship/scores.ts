/*
 * Provides the evaluation forms of an internship and the scores given in them. The forms are one
 * list for all contracts, while the scores belong to a pair of contract and form.
 */
import type {
  EstagioQuestAvaliacao,
  EstagioQuestAvaliacaoResposta,
} from '../../../App/api/main/ambiente/estagioTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const questionariosDoEstagio = state<EstagioQuestAvaliacao[]>('questionariosDoEstagio', () => [
  {idEstagioQuestAvaliacao: 1, nmQuestAvaliacao: 'Avaliação do primeiro bimestre'},
  {idEstagioQuestAvaliacao: 2, nmQuestAvaliacao: 'Avaliação final'},
]);

/**
 * The key is the contract number, a slash and the form's id: "50102/1" holds the first form of
 * contract 50102. A null score stands for an item without a grade.
 */
const notasDoEstagio = state<Record<string, EstagioQuestAvaliacaoResposta[]>>('notasDoEstagio', () => ({
  '50102/1': [
    {dsAvaliacaoItem: 'Pontualidade e assiduidade', vlNota: 10},
    {dsAvaliacaoItem: 'Domínio do conteúdo apresentado aos alunos durante as aulas de regência', vlNota: 1},
    {dsAvaliacaoItem: 'Participação nas reuniões', vlNota: null},
  ],
}));

export default {
  getListaQuestionariosAvaliativos: ({of}) => of(questionariosDoEstagio),
  // A pair without scores gives an empty list, not an error.
  getQuestionarioAvaliativo: ({of, params: {nrContrato, idEstagioQuestAvaliacao}}) =>
    of(notasDoEstagio)[`${nrContrato}/${idEstagioQuestAvaliacao}`] ?? [],
} satisfies Answers<'MainApi'>;

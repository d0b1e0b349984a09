/*
 * Holds the questions of the student's questionnaires, together with given answers and answer
 * keys, and lists them by questionnaire. The records are built by questao, which derives question
 * and alternative ids from the questionnaire's id and the question's position. The helpers
 * respondida, escolhida and chave repeat that arithmetic to point at an alternative, so the id
 * scheme must change in all of them at once. Their results are partial questions that are spread
 * into the last argument of questao.
 */
import type {Questao, TipoQuestao} from '../../../App/api/main/ensino/questionariosTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

/**
 * The questionnaire's id serves only to select questions, and listarQuestoes removes it before
 * answering.
 */
export interface QuestaoDoAluno extends Questao {
  idQuestionario: number;
}

/**
 * The statement mixes an inline style, HTML entities and both formula marks, !@ and !!@.
 * Backslashes are doubled because the string literal would otherwise swallow them. The function
 * reaches its maximum 4 at x = 2, which is the first of the default alternatives.
 */
const ENUNCIADO_COLADO =
  '<div style="margin: 0px">Uma fun&ccedil;&atilde;o cont&iacute;nua em um intervalo fechado tem m&aacute;ximo. ' +
  "Qual &eacute; o de !@f(x)=-x^2+4x@! em [0, 3]?</div><p>Lembre-se: !!@f'(x)=\\lim_{h\\to 0}\\frac{f(x+h)-f(x)}{h}@!!</p>";

type Mais = Partial<Questao>;

/**
 * mais is spread last, so it can replace any default. Questions 5401 and 5511 use this to bring
 * their own alternatives.
 */
function questao(
  idQuestionario: number,
  ordem: number,
  tipo: TipoQuestao,
  enunciado: string,
  mais: Mais = {},
) {
  // Question 1 of 501 becomes 5011. ordem has to stay between 1 and 9: an eleventh question of 501
  // would get 5021, the id of the first question of 502.
  const idQuestao = idQuestionario * 10 + ordem;
  const alternativas = ['!@4@!', '!@3@!', '<p>Não existe &amp; não se aplica</p>', 'Nenhuma das anteriores'];
  // Alternatives are numbered from 1 behind the question's id, so question 5011 has 50111 to
  // 50114. Types other than O get an empty list.
  return {
    idQuestionario,
    idQuestao,
    ordem,
    tipo,
    descricaoHtml: enunciado,
    descricaoTexto: enunciado,
    anulada: false,
    alternativaList:
      tipo === 'O'
        ? alternativas.map((descricao, posicao) => ({idAlternativa: idQuestao * 10 + posicao + 1, descricao}))
        : [],
    resposta: null,
    gabarito: null,
    situacao: 'A',
    ...mais,
  };
}

/**
 * The id has to be that of the question into which the result is spread. Fields that are not given
 * stay null, so an answer has the same shape for a choice, a text or a file.
 */
const respondida = (idQuestao: number, mais: Partial<Questao['resposta']>): Mais => ({
  resposta: {idQuestao, idAlternativa: null, resposta: null, anexo: null, arquivoRetorno: null, ...mais},
});
/**
 * posicao counts from 1, as in the ids of the alternatives: escolhida(5012, 1) selects 50121.
 */
const escolhida = (idQuestao: number, posicao: number) =>
  respondida(idQuestao, {idAlternativa: idQuestao * 10 + posicao});
/**
 * Together with escolhida this makes right and wrong answers. Question 5011 has 50111 both chosen
 * and as its key, while 5012 has 50121 chosen and 50122 as its key.
 */
const chave = (idQuestao: number, posicao: number, resposta: string | null = null): Mais => ({
  gabarito: {idAlternativa: idQuestao * 10 + posicao, resposta},
});

/**
 * Spread first in the questions that combine it with an answer; it replaces the default situacao
 * A.
 */
const ENCERRADA = {situacao: 'F'};

/** Not sorted, so that a test shows whether the app sorts them. */
export const questoes = state<QuestaoDoAluno[]>('questoes', () => [
  questao(501, 1, 'O', '<p>Qual é o limite de !@\\frac{1}{x}@! no infinito?</p>', {
    ...ENCERRADA,
    ...escolhida(5011, 1),
    ...chave(5011, 1),
  }),
  questao(501, 2, 'O', '<p>Qual é a derivada de !@3x@!?</p>', {
    ...ENCERRADA,
    ...escolhida(5012, 1),
    ...chave(5012, 2, "<p>Derive <b>termo a termo</b>: !!@(ax)'=a@!!</p>"),
  }),
  questao(501, 3, 'O', '<p>Questão com duas respostas certas.</p>', {...ENCERRADA, anulada: true}),
  questao(501, 4, 'A', '<p>Envie a lista de exercícios.</p>', {
    ...ENCERRADA,
    ...respondida(5014, {
      anexo: {nome: 'lista_1.pdf', nomeArquivoHash: 'a1b2c3.pdf', tamanho: 52_000, tipo: 'pdf'},
      arquivoRetorno: {nome: 'lista_1 corrigida.docx', nomeArquivoHash: 'd4e5f6.docx'},
    }),
  }),

  questao(502, 1, 'O', '<p>Qual é a integral de !@2x@!?</p>', {...escolhida(5021, 2)}),
  questao(502, 2, 'D', '<p>Explique o teorema fundamental do cálculo.</p>', {
    ...respondida(5022, {resposta: 'Derivar e integrar são operações inversas, se f < ∞ & contínua.'}),
  }),

  questao(503, 4, 'A', '<p>Envie o gráfico da função.</p>'),
  questao(503, 1, 'O', ENUNCIADO_COLADO),
  questao(503, 2, 'D', '<p>Explique, com suas palavras, o que é uma derivada.</p>'),
  questao(503, 3, 'L', '<p>Grave um vídeo da resolução e informe o endereço.</p>'),

  questao(504, 1, 'O', '<p>Quanto vale !@2+2@!?</p>', {...escolhida(5041, 1)}),
  questao(504, 2, 'O', '<p>Quanto vale !@\\sqrt{9}@!?</p>', {...escolhida(5042, 1)}),
  questao(504, 3, 'O', '<p>Quanto vale !@0^0@!?</p>'),
  questao(504, 4, 'D', '<p>Justifique a resposta anterior.</p>'),

  questao(505, 1, 'O', '<p>Quanto vale !@1+1@!?</p>'),
  questao(506, 1, 'A', '<p>Envie o relatório da prática.</p>'),

  ...[0, 1, 2, 3].flatMap(projeto => [
    questao(520 + projeto, 1, 'A', '<p>Envie a imagem do seu cartaz.</p>'),
    questao(530 + projeto, 1, 'D', '<p>O que você leva desta disciplina para a sua vida?</p>'),
  ]),

  questao(540, 1, 'O', '<p>Quem será o patrono da turma?</p>', {
    alternativaList: ['Prof.ª Alda Nogueira', 'Prof. Ciro Bandeira'].map((descricao, posicao) => ({
      idAlternativa: 54011 + posicao,
      descricao,
    })),
  }),

  questao(551, 1, 'O', '<p>Onde o seu curso acontece?</p>', {
    alternativaList: ['No Norvel', 'Em outra universidade'].map((descricao, posicao) => ({
      idAlternativa: 55111 + posicao,
      descricao,
    })),
  }),
  questao(552, 1, 'D', '<p>O que você leva desta leitura?</p>', {
    ...respondida(5521, {resposta: 'Sei a quem recorrer.'}),
  }),

  questao(507, 1, 'D', '<p>O que é um número primo?</p>', ENCERRADA),
  questao(507, 2, 'L', '<p>Informe o endereço da sua pesquisa.</p>', ENCERRADA),
]);

export default {
  // The stored order is kept, so questionnaire 503 is delivered with its questions in the order 4,
  // 1, 2, 3. An unknown id gives an empty list, not an error.
  listarQuestoes: ({of, params}) =>
    of(questoes)
      .filter(({idQuestionario}) => String(idQuestionario) === params.idQuestionario)
      .map(({idQuestionario: _, ...questao}) => questao),
  logAcessoQuestao: () => undefined,
} satisfies Answers<'MainApi'>;

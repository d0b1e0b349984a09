/*
 * Serves the structured classes of a subject, counted and paged by two-month period, along with
 * fixed guidance, material, skills and books. The classes are generated from `CONTEUDOS` into
 * state, and the count and the list both read them from there.
 */
import type {AulaEstruturada} from '../../../App/api/main/lyceum/planoEnsinoTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const POR_PAGINA = 5;

/**
 * The keys are values of `numeroBimestre`. Period 3 is left out, so it counts 0 and lists nothing.
 * Period 1 has seven classes, more than fit on one page.
 */
const CONTEUDOS: Record<string, string[]> = {
  1: [
    'Apresentação da disciplina e do plano de ensino',
    'Leitura dirigida: como estudar um caso',
    'Oficina: do problema à pergunta',
    'Visita técnica',
    'Discussão em grupo: o que cada um observou',
    'Escrita: o relatório em uma página',
    'Revisão entre colegas',
  ],
  2: ['Fontes confiáveis e como citá-las', 'Seminário: primeiros resultados'],
  4: ['Apresentação final e autoavaliação'],
};
/**
 * Dealt out in turn by position and starting over after the fourth, so the seven classes of period
 * 1 get 1, 3, 2, null, 1, 3, 2.
 */
const TIPOS = [1, 3, 2, null];

/**
 * `idPeConteudo` joins period and order: the third class of period 1 is 103, the second of period
 * 2 is 202. Ids stay distinct while a period has fewer than 100 classes.
 */
export const aulasEstruturadas = state<Record<string, AulaEstruturada[]>>('aulasEstruturadas', () =>
  Object.fromEntries(
    Object.entries(CONTEUDOS).map(([bimestre, conteudos]) => [
      bimestre,
      conteudos.map((conteudo, posicao) => ({
        ordem: posicao + 1,
        conteudo,
        tipoAula: TIPOS[posicao % TIPOS.length],
        cargaHoraria: 4,
        idPeConteudo: Number(bimestre) * 100 + posicao + 1,
      })),
    ]),
  ),
);

export default {
  getCountAulasEstruturadas: ({of, params}) => of(aulasEstruturadas)[params.numeroBimestre]?.length ?? 0,
  // Pages count from 1. Page 2 of seven classes is `slice(5, 10)` and holds the last two; page 3
  // is empty. Without `pagina` the number is 0, and the slice from -5 to 0 is empty too.
  getListAulasEstruturadas: ({of, params, query}) => {
    const pagina = Number(query.get('pagina'));
    const aulas = of(aulasEstruturadas)[params.numeroBimestre] ?? [];
    return aulas.slice((pagina - 1) * POR_PAGINA, pagina * POR_PAGINA);
  },
  getOrientacaoAulaEstruturada: () => [
    'Leia o texto-base antes do encontro e anote duas dúvidas.',
    'Traga um exemplo da sua rotina para a discussão em grupo.',
  ],
  getMaterialEstudoAulaEstruturada: () => [
    {nomeMaterial: 'Texto-base da semana.pdf'},
    {nomeMaterial: 'Roteiro da aula.pdf'},
  ],
  getHabilidadesCompetenciasAulaEstruturada: () => [
    {habilidade: 'Relacionar a teoria com situações do dia a dia'},
  ],
  getLivrosReferenciasEstudoAulaEstruturada: () => [
    {titulo: 'Metodologia do trabalho acadêmico', publicacao: '2019', autor: 'MOURA, Clarice'},
  ],
} satisfies Answers<'MainApi'>;

/*
 * Answers attendance requests for online and classroom courses. Online figures are constants
 * picked by the screen and action in the request body, while the classroom summary comes from
 * state. The details of a classroom subject are fixed too, and exist for one subject code only.
 */
import type {
  ConsultaFrequenciaEad,
  FrequenciaEad,
  FrequenciaPresencialDisciplina,
  ResumoFrequenciaEad,
} from '../../../App/api/main/lyceum/notasTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const calculo = {NR_ANO: 2026, NR_SEMESTRE: 1, NM_DISCIPLINA: 'CÁLCULO I', CD_SHORTNAME: 'CALC1_51_2026'};
/**
 * Keyed by the `cdTela` of the request. The last conceptual entry has neither a subject name nor a
 * total of classes, so a reader can't count on these fields.
 */
const listas: Record<ConsultaFrequenciaEad['cdTela'], FrequenciaEad[]> = {
  CONCEITUAL: [
    {...calculo, QTDE_ASSISTIDO: 7, QTDE_AULA: 12},
    {
      NR_ANO: 2025,
      NR_SEMESTRE: 2,
      NM_DISCIPLINA: 'INTRODUÇÃO À ENGENHARIA DE SOFTWARE',
      QTDE_ASSISTIDO: 10,
      QTDE_AULA: 10,
      CD_SHORTNAME: 'INTRO_54_2025',
    },
    {QTDE_ASSISTIDO: 2, CD_SHORTNAME: 'PALESTRAS'},
  ],
  AO_VIVO: [{...calculo, QTDE_ASSISTIDO: 3, QTDE_AULA: 8}],
};
const acessos: ResumoFrequenciaEad[] = [
  {DESCRICAO: 'Introdução', ORDEM: 1, TIPO: 'Aula conceitual', DATA_ACESSO: '2026-03-10T21:40:12'},
  {DESCRICAO: 'Limites', ORDEM: 2, TIPO: 'Aula conceitual', DATA_ACESSO: '2026-03-12T08:05:00'},
];

/**
 * The second entry lacks the subject's name and the number of classes given, and plans 0 classes,
 * so a percentage of the planned classes would divide by zero.
 */
const frequenciaPresencial = state<FrequenciaPresencialDisciplina[]>('frequenciaPresencial', () => [
  {
    NOME_DISCIPLINA: 'DIREITO CIVIL I',
    ANO: 2026,
    SEMESTRE: 1,
    TURMA: 'A',
    DISCIPLINA: 'DCIV1',
    AULAS_PREVISTAS: 30,
    AULAS_DADAS: 12,
    FALTAS: 3,
    NOME_DOCENTE: 'Helena Prado Martins',
  },
  {
    ANO: 2026,
    SEMESTRE: 1,
    TURMA: 'B',
    DISCIPLINA: 'NIV',
    AULAS_PREVISTAS: 0,
    FALTAS: 0,
    NOME_DOCENTE: 'Otávio Reis',
  },
]);

export default {
  getFrequenciaEad: ({body}) => {
    const {cdTela, nmAcao} = body<ConsultaFrequenciaEad>();
    // 'DETALHES' is tested first, so the same access list is returned whatever the screen.
    return nmAcao === 'DETALHES' ? acessos : listas[cdTela];
  },
  frequenciaPresencial: ({of}) => of(frequenciaPresencial),
  // A subject other than DCIV1 gets an empty list. The one record covers three classes, each with
  // its own mark in AULA1 to AULA3.
  getFrequenciaPresencial: ({params}) =>
    params.disciplina === 'DCIV1'
      ? [
          {
            BIMESTRE: '1',
            DTF_FREQUENCIA: '10/03/2025',
            CONTEUDO: 'Pessoas naturais e jurídicas',
            AULAS_DADAS: 3,
            AULA1: 'P',
            AULA2: 'F',
            AULA3: 'P',
            PLANO_ENSINO: [{CONTEUDO: 'Parte geral do Código Civil'}, {CONTEUDO: 'Capacidade'}],
            NOME_COMPL: 'Helena Prado Martins',
          },
        ]
      : [],
} satisfies Answers<'MainApi'>;

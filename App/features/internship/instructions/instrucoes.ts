/*
 * Holds the catalogue of internship instructions: for each kind, its courses, and for each course
 * the tutorials, the learning path and the manuals. Two small helpers build the entries, so all
 * courses have the same sections in the same order. The catalogue is built once, when the module
 * loads, with the base address configured at that moment.
 */
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {videosDeBacharelado, videosDeLicenciatura, videosDoNaoObrigatorio} from './videos';

interface Instrucao {
  titulo: string;
  link: string;
}

/**
 * These are the keys of `instrucoes` and also travel in the route's params, so renaming one
 * affects both.
 */
export type TipoEstagio = 'obrigatorio' | 'naoObrigatorio';

interface InstrucoesDoCurso {
  /** The routes pass it as `tipoCurso`. */
  id: number;
  titulo: string;
  /**
   * A section's title must be unique within the course, and an item's within its section, because
   * the screen uses them as keys.
   */
  menus: {titulo: string; itens: Instrucao[]}[];
}

/**
 * Both begin with a slash, since `pdf` puts none between the base address and the path.
 */
const OBRIGATORIO = '/estagio/estagioobrigatorio';
const NAO_OBRIGATORIO = '/estagio/estagionaoobrigatorio/todososcursos';

/**
 * The path is appended exactly as written, so it has to match the file's name on the server,
 * including capitals, spaces and accents.
 */
const pdf = (titulo: string, caminho: string): Instrucao => ({
  titulo,
  link: EnvironmentConfig.baseNorvelStatic + caminho,
});

/**
 * The learning path is a single document; it is wrapped in a list so that the screen can draw the
 * three sections alike.
 */
const menus = (tutoriais: Instrucao[], trilha: Instrucao, manuais: Instrucao[]) => [
  {titulo: 'Tutoriais', itens: tutoriais},
  {titulo: 'Trilhas', itens: [trilha]},
  {titulo: 'Manuais', itens: manuais},
];

/**
 * The `Record` type makes the compiler ask for an entry for each kind. Ids need to be unique only
 * within one kind, and the order of the courses is the order on screen.
 */
export const instrucoes: Record<TipoEstagio, InstrucoesDoCurso[]> = {
  obrigatorio: [
    {
      id: 1,
      titulo: 'Técnico/Bacharelado/Pós-graduação',
      menus: menus(
        videosDeBacharelado,
        pdf('Trilha', `${OBRIGATORIO}/bacharelado/Trilhas/TRILHA - BACHARELADO.pdf`),
        [
          pdf(
            'Manual do Aluno - Bacharel',
            `${OBRIGATORIO}/bacharelado/Manuais/ESTÁGIO OBRIGATÓRIO - BACHAREL.pdf`,
          ),
          // On the server, the manuals of these two courses lie in "licenciatura".
          pdf(
            'Manual do Aluno - Biomedicina',
            `${OBRIGATORIO}/licenciatura/Manuais/ESTÁGIO OBRIGATÓRIO - BACHARELADO EM BIOMEDICINA.pdf`,
          ),
          pdf(
            'Manual do Aluno - Psicopedagogia',
            `${OBRIGATORIO}/licenciatura/Manuais/ESTÁGIO OBRIGATÓRIO - BACHARELADO EM PSICOPEDAGOGIA.pdf`,
          ),
        ],
      ),
    },
    {
      id: 2,
      titulo: 'Licenciatura',
      menus: menus(
        videosDeLicenciatura,
        pdf('Licenciatura', `${OBRIGATORIO}/licenciatura/Trilhas/TRILHA - LICENCIATURA.pdf`),
        [
          pdf(
            'Manual do Aluno - Licenciatura',
            `${OBRIGATORIO}/licenciatura/Manuais/ESTÁGIO OBRIGATÓRIO - LICENCIATURA.pdf`,
          ),
          pdf(
            'Licenciatura - Estado do Paraná - EProtocolo',
            `${OBRIGATORIO}/licenciatura/Manuais/ESTÁGIO OBRIGATÓRIO - LICENCIATURA - ESTADO DO PARANÁ - EPROTOCOLO.pdf`,
          ),
        ],
      ),
    },
  ],
  naoObrigatorio: [
    {
      id: 1,
      titulo: 'Todos os cursos',
      menus: menus(
        videosDoNaoObrigatorio,
        pdf('Estágio Remunerado', `${NAO_OBRIGATORIO}/Trilhas/TRILHA - ESTAGIO REMUNERADO.pdf`),
        [pdf('Manual do Aluno', `${NAO_OBRIGATORIO}/Manuais/ESTÁGIO NÃO-OBRIGATÓRIO - MANUAL DO ALUNO.pdf`)],
      ),
    },
  ],
};

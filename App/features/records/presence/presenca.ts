import type {
  AulaDada,
  DisciplinaMomentosAbertos,
  Frequencia,
  MomentoAula,
  RegistroFrequenciaAluno,
} from '@/api/gateway/frequenciaTypes';
import type {Position} from '@/core/platform/phone/position';

const NUMEROS = [1, 2, 3, 4, 5, 6, 7, 8] as const;
export type NumeroAula = (typeof NUMEROS)[number];

export const rotuloDaDisciplina = ({cdTurma, nmDisciplina}: DisciplinaMomentosAbertos) =>
  `${cdTurma ?? ''} | ${nmDisciplina ?? ''}`;

/** The parts of a class (`momentos`) for which students can register their presence now, each with its number. */
export const momentosAbertos = (aula: AulaDada): {numero: NumeroAula; momento: MomentoAula}[] =>
  NUMEROS.slice(0, Number(aula.qtdAulas) || 0).flatMap(numero => {
    const momento = aula[`aula${numero}`];
    return momento?.status === 'OPEN' && !momento.inativo ? [{numero, momento}] : [];
  });

export const isPresente = (momento?: MomentoAula | null) => momento?.frequencia === 'PRESENTE';

/** Marks the student as present in one part of the class, or removes this mark. Gives the changed class. */
export const marcar = (aula: AulaDada, numero: NumeroAula): AulaDada => {
  const momento = aula[`aula${numero}`];
  if (!momento) return aula;
  return {
    ...aula,
    [`aula${numero}`]: {...momento, frequencia: isPresente(momento) ? 'SEM_FREQUENCIA' : 'PRESENTE'},
  };
};

const marcas = (aula: AulaDada) => momentosAbertos(aula).filter(({momento}) => isPresente(momento));

/** Whether the student is marked as present in at least one part of the class for which registration is open. */
export const temMarcas = (aula: AulaDada) => marcas(aula).length > 0;

/** Whether the attendance service has saved every presence that the student has marked. */
export const temAsPresencas = (marcada: AulaDada, guardada: AulaDada): boolean =>
  temMarcas(marcada) && marcas(marcada).every(({numero}) => isPresente(guardada[`aula${numero}`]));

/**
 * Whether the answer contains a class. If there is no class today, the attendance service sends a message instead.
 */
export const isAula = (aula?: AulaDada): aula is AulaDada => Boolean(aula && !aula.message && !aula.error);

interface Registro {
  aluno: string;
  aula: AulaDada;
  token: string;
  position?: Position;
}

/**
 * The request that registers the student's marks for this class. A part of the class for which the teacher has closed
 * the registration is sent without a presence.
 */
export function registroDePresenca({aluno, aula, token, position}: Registro): RegistroFrequenciaAluno {
  const frequencias = NUMEROS.flatMap((numero): [string, Frequencia][] => {
    const momento = aula[`aula${numero}`];
    const frequencia = momento?.status === 'CLOSED' ? 'SEM_FREQUENCIA' : momento?.frequencia;
    return frequencia ? [[`aula${numero}`, frequencia]] : [];
  });
  return {
    aluno,
    ...Object.fromEntries(frequencias),
    docente: 0,
    idAulaData: aula.idAula,
    latitude: position?.latitude || '',
    longitude: position?.longitude || '',
    token,
  };
}

/*
 * Holds the rules for the moments of a class as pure functions: which are open, how a mark is
 * toggled, whether a record covers the marks, and what is sent to register them. The functions
 * work on the numbered fields `aula1` to `aula8` and return new objects instead of changing the
 * class. Marks are counted through `momentosAbertos`, so a presence in a closed or hidden moment
 * isn't one.
 */
import type {
  AulaDada,
  DisciplinaMomentosAbertos,
  Frequencia,
  MomentoAula,
  RegistroFrequenciaAluno,
} from '@/api/gateway/frequenciaTypes';
import type {Position} from '@/core/platform/phone/position';

/**
 * Also the source of the `NumeroAula` type, so the numbers and the type can't drift apart.
 */
const NUMEROS = [1, 2, 3, 4, 5, 6, 7, 8] as const;
export type NumeroAula = (typeof NUMEROS)[number];

export const rotuloDaDisciplina = ({cdTurma, nmDisciplina}: DisciplinaMomentosAbertos) =>
  `${cdTurma ?? ''} | ${nmDisciplina ?? ''}`;

/** Students mark their presence separately for each part (`momento`) of a class. */
export const momentosAbertos = (aula: AulaDada): {numero: NumeroAula; momento: MomentoAula}[] =>
  NUMEROS.slice(0, Number(aula.qtdAulas) || 0).flatMap(numero => {
    // The number stays with its moment, since the list has gaps: with `qtdAulas` 5 and only 2 and
    // 4 open, the result has the numbers 2 and 4. A missing count gives an empty list.
    const momento = aula[`aula${numero}`];
    return momento?.status === 'OPEN' && !momento.inativo ? [{numero, momento}] : [];
  });

export const isPresente = (momento?: MomentoAula | null) => momento?.frequencia === 'PRESENTE';

/**
 * Toggles one moment in a copy. It doesn't check that the moment is open, and returns the same
 * object if there is no such moment.
 */
export const marcar = (aula: AulaDada, numero: NumeroAula): AulaDada => {
  const momento = aula[`aula${numero}`];
  if (!momento) return aula;
  return {
    ...aula,
    [`aula${numero}`]: {...momento, frequencia: isPresente(momento) ? 'SEM_FREQUENCIA' : 'PRESENTE'},
  };
};

const marcas = (aula: AulaDada) => momentosAbertos(aula).filter(({momento}) => isPresente(momento));

export const temMarcas = (aula: AulaDada) => marcas(aula).length > 0;

/**
 * False without any marks, since `every` alone would be true for an empty list. With `flAceitas`,
 * a marked moment that the record shows as open but without presence still passes, while a closed
 * one without presence doesn't.
 */
export const temAsPresencas = (marcada: AulaDada, guardada: AulaDada, flAceitas = false): boolean =>
  temMarcas(marcada) &&
  marcas(marcada).every(({numero}) => {
    const momento = guardada[`aula${numero}`];
    // If the teacher has just closed the moment, the service accepts the presence without saving it.
    return isPresente(momento) || (flAceitas && momento?.status !== 'CLOSED');
  });

/** If there is no class today, the attendance service sends a message instead. */
export const isAula = (aula?: AulaDada): aula is AulaDada => Boolean(aula && !aula.message && !aula.error);

interface Registro {
  aluno: string;
  aula: AulaDada;
  token: string;
  position?: Position;
}

/**
 * Goes through all eight numbers, not just the open ones. A closed moment is sent as
 * 'SEM_FREQUENCIA' whatever it held, a hidden open one keeps its value, and one without a
 * frequency is left out.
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

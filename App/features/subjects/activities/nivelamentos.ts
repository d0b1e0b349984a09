/*
 * Holds the fixed lists of levelling exercises for mathematics and computing, and picks one by the
 * subject's description.
 */
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

interface Nivelamento {
  id: number;
  titulo: string;
  descricao: string;
  path: string;
}

const scorm = `${EnvironmentConfig.baseNorvelStatic}/scorm`;

/**
 * The number is raised by one because the pre-test already has id 1. Quiz 1 thus gets id 2, the
 * title 'QUIZ U01' and a path ending in 'quiz_u01'; the ids must stay unique, as the list uses
 * them as keys.
 */
const quiz = (numero: number): Nivelamento => ({
  id: numero + 1,
  titulo: `QUIZ U0${numero}`,
  descricao: `Nivelamento de matemática - Quiz ${numero}`,
  path: `${scorm}/nivelamento-matematica/quiz/nivelamento_quiz_u0${numero}`,
});

const MATEMATICA: Nivelamento[] = [
  {
    id: 1,
    titulo: 'PRÉ-TESTE',
    descricao: 'Nivelamento de matemática - Pré-teste',
    path: `${scorm}/nivelamento-matematica/pre-teste`,
  },
  ...[1, 2, 3, 4].map(quiz),
];

const INFORMATICA: Nivelamento[] = [
  {
    id: 1,
    titulo: 'Introdução',
    descricao: 'Nivelamento de Informática - Introdução',
    path: `${scorm}/nivelamento-informatica/u01`,
  },
];

/** The server writes the description in capitals. */
export function nivelamentosDe(dsDisciplina: string | null | undefined): Nivelamento[] {
  // The match is on part of the text and minds case and accents. Mathematics wins if both words
  // occur.
  if (dsDisciplina?.includes('MATEMÁTICA')) return MATEMATICA;
  return dsDisciplina?.includes('INFORMÁTICA') ? INFORMATICA : [];
}

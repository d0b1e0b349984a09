/**
 * The answers to the question whether the applicant has finished secondary school. It is asked only for technical
 * courses.
 */
export const statusEnsinoMedio = [
  {id: 1, descricao: 'Já concluí o Ensino Médio'},
  {id: 2, descricao: 'Ainda estou cursando o Ensino Médio'},
  {id: 3, descricao: 'Não estou cursando / Não iniciei o Ensino Médio'},
];

const FORA_DA_ESCOLA = 3;

/**
 * Whether the law bars the applicant from technical courses, because they don't attend secondary school and haven't
 * finished it.
 */
export const isImpedido = (status: {id: number} | undefined): boolean => status?.id === FORA_DA_ESCOLA;

/** Technical courses ask how far the candidate is with secondary school. */
export const statusEnsinoMedio = [
  {id: 1, descricao: 'Já concluí o Ensino Médio'},
  {id: 2, descricao: 'Ainda estou cursando o Ensino Médio'},
  {id: 3, descricao: 'Não estou cursando / Não iniciei o Ensino Médio'},
];

const FORA_DA_ESCOLA = 3;

/** The law keeps these out of technical courses. */
export const isImpedido = (status: {id: number} | undefined): boolean => status?.id === FORA_DA_ESCOLA;

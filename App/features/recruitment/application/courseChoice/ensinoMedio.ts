export const statusEnsinoMedio = [
  {id: 1, descricao: 'Já concluí o Ensino Médio'},
  {id: 2, descricao: 'Ainda estou cursando o Ensino Médio'},
  {id: 3, descricao: 'Não estou cursando / Não iniciei o Ensino Médio'},
];

/** By law, these applicants can't take a technical course. */
const FORA_DA_ESCOLA = 3;

export const isImpedido = (status: {id: number} | undefined): boolean => status?.id === FORA_DA_ESCOLA;

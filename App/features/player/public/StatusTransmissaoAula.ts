/**
 * Names the status codes of a class's transmission; code 3 selects its live links.
 */
export const StatusTransmissaoAula = {
  ESPERA: 1,
  TESTE: 2,
  TRANSMITINDO_AOVIVO: 3,
  FINALIZADO: 4,
  SOB_DEMANDA: 5,
} as const;

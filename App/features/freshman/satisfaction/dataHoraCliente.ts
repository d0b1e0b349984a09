const doisDigitos = (numero: number) => String(numero).padStart(2, '0');

/** The phone's own clock as "yyyy-MM-ddTHH:mm:ss", whatever its zone. */
export const dataHoraCliente = (agora = new Date()): string =>
  [
    [agora.getFullYear(), doisDigitos(agora.getMonth() + 1), doisDigitos(agora.getDate())].join('-'),
    [agora.getHours(), agora.getMinutes(), agora.getSeconds()].map(doisDigitos).join(':'),
  ].join('T');

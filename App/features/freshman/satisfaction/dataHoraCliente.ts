import dayjs from 'dayjs';

/** The phone's own clock, whatever its zone. */
export const dataHoraCliente = (agora?: Date): string => dayjs(agora).format('YYYY-MM-DDTHH:mm:ss');

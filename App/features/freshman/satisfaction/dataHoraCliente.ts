import dayjs from 'dayjs';

/** In the phone's own time zone. */
export const dataHoraCliente = (agora?: Date): string => dayjs(agora).format('YYYY-MM-DDTHH:mm:ss');

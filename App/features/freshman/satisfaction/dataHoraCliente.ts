import dayjs from 'dayjs';

/** The time of the phone's clock, in the phone's own time zone. */
export const dataHoraCliente = (agora?: Date): string => dayjs(agora).format('YYYY-MM-DDTHH:mm:ss');

import {isNotNullOrEmpty} from './values';

/** "08:00 - 10:00": a piece that is missing drops out with its separator. */
export const juntar = (separador: string, ...pedacos: (string | number | null | undefined)[]): string =>
  pedacos.filter(isNotNullOrEmpty).join(separador);

import {isNotNullOrEmpty} from './values';

/** Joins texts with a separator, as in "08:00 - 10:00", and leaves out missing ones. */
export const juntar = (separador: string, ...pedacos: (string | number | null | undefined)[]): string =>
  pedacos.filter(isNotNullOrEmpty).join(separador);

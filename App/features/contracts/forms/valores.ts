import type {Codigo} from '../../../api/types';

/** Back ends send the same field as a text here and as a number there. */
export const texto = (valor: unknown): string => String((valor as Codigo | null | undefined) ?? '');

export const isVazio = (valor: unknown): boolean => !texto(valor).trim();

export const digitos = (valor: unknown): string => texto(valor).replace(/\D/g, '');

/** One that comes as a number has lost its first zeros. */
export const cpfCompleto = (cpf: Codigo | null | undefined): string =>
  typeof cpf === 'number' ? String(cpf).padStart(11, '0') : texto(cpf);

/** A mask that keeps the first digits. */
export const ateDigitos = (quantos: number) => (valor: string) => digitos(valor).slice(0, quantos);

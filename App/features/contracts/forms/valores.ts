import type {Codigo} from '@/api/types';

/**
 * Converts a value to text, because the back ends send the same field sometimes as text and sometimes as a number.
 */
export const texto = (valor: unknown): string => String((valor as Codigo | null | undefined) ?? '');

export const isVazio = (valor: unknown): boolean => !texto(valor).trim();

export const digitos = (valor: unknown): string => texto(valor).replace(/\D/g, '');

/** The CPF with all 11 digits. A CPF that the server sends as a number has lost its leading zeros. */
export const cpfCompleto = (cpf: Codigo | null | undefined): string =>
  typeof cpf === 'number' ? String(cpf).padStart(11, '0') : texto(cpf);

/** Makes an input mask that keeps only the first `quantos` digits. */
export const ateDigitos = (quantos: number) => (valor: string) => digitos(valor).slice(0, quantos);

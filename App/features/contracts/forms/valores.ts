import type {Codigo} from '@/api/types';

/** The back ends send the same field sometimes as text and sometimes as a number. */
export const texto = (valor: unknown): string => String((valor as Codigo | null | undefined) ?? '');

export const isVazio = (valor: unknown): boolean => !texto(valor).trim();

export const digitos = (valor: unknown): string => texto(valor).replace(/\D/g, '');

/** A CPF that the server sends as a number has lost its leading zeros. */
export const cpfCompleto = (cpf: Codigo | null | undefined): string =>
  typeof cpf === 'number' ? String(cpf).padStart(11, '0') : texto(cpf);

export const ateDigitos = (quantos: number) => (valor: string) => digitos(valor).slice(0, quantos);

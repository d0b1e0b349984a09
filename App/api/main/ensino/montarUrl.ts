import {type Address, path} from '@/core/http/path';

/**
 * Appends the code of a week to an address. If the code is missing, or ends in "/" because it is incomplete, the
 * address stays as it is.
 */
export const montarUrl = (base: Address, semana?: string | null): Address =>
  semana && !semana.endsWith('/') ? path`${base}/${semana}` : base;

import {path, type Address} from '../../../core/http/path';

/** Appends the week to an address. If the week is missing or ends in "/", the address stays as it is. */
export const montarUrl = (base: Address, semana?: string | null): Address =>
  semana && !semana.endsWith('/') ? path`${base}/${semana}` : base;

import {path, type Address} from '../../../core/http/path';

/** Appends the week to an address. Leaves it out if it is missing or ends in "/". */
export const montarUrl = (base: Address, semana?: string | null): Address =>
  semana && !semana.endsWith('/') ? path`${base}/${semana}` : base;

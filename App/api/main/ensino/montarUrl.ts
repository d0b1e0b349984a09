import {path, type Address} from '../../../core/http/path';

/** Appends an optional week. One that ends in "/" counts as none. */
export const montarUrl = (base: Address, semana?: string | null): Address =>
  semana && !semana.endsWith('/') ? path`${base}/${semana}` : base;

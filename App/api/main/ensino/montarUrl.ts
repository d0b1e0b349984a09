import {type Address, path} from '@/core/http/path';

/** A `semana` that ends in "/" is incomplete and is left out. */
export const montarUrl = (base: Address, semana?: string | null): Address =>
  semana && !semana.endsWith('/') ? path`${base}/${semana}` : base;

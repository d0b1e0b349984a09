import {createContext, useContext} from 'react';

import type {Pagina} from './useTopicoState';

export const PaginaContext = createContext<Pagina | null>(null);

/** These operations stay the same, so they never make a component render again. */
export function usePagina(): Pagina {
  const pagina = useContext(PaginaContext);
  if (!pagina) throw new Error('usePagina must be used within a PaginaContext');
  return pagina;
}

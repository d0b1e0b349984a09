import {createContext, useContext, useSyncExternalStore} from 'react';

import type {Pagina} from './useTopicoState';

export const PaginaContext = createContext<Pagina | null>(null);

/** The operations of the topic page. They never change while it is open. */
export function usePagina(): Pagina {
  const pagina = useContext(PaginaContext);
  if (!pagina) throw new Error('usePagina must be used within a PaginaContext');
  return pagina;
}

/** Whether the operation of this name runs. */
export function useOcupado(nome: string): boolean {
  const {operations} = usePagina();
  return useSyncExternalStore(operations.listen, () => operations.isRunning(nome));
}

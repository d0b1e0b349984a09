import {createContext, useContext, useSyncExternalStore} from 'react';

import type {Pagina} from './useTopicoState';

export const PaginaContext = createContext<Pagina | null>(null);

/**
 * Gives the operations of the topic screen, such as sending a reply. These functions stay the same while the screen
 * is open, so they never cause a component to render again.
 */
export function usePagina(): Pagina {
  const pagina = useContext(PaginaContext);
  if (!pagina) throw new Error('usePagina must be used within a PaginaContext');
  return pagina;
}

/**
 * Tells whether the operation called `nome` is running. The component renders again when the operation starts or
 * ends.
 */
export function useOcupado(nome: string): boolean {
  const {operations} = usePagina();
  return useSyncExternalStore(operations.listen, () => operations.isRunning(nome));
}

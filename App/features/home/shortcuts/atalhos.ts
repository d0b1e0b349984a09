import type {LoadAnswer} from '@/core/basics/settle';
import {keyValue} from '@/core/platform/storage/keyValue';
import {parseStoredList} from '@/core/session/parseStored';
import type {MenuItem} from '@/navigation/menu/MenuItem';

export type AtalhosHome = readonly MenuItem[];

const chave = (cdUsuario: string) => `menu_${cdUsuario}`;

/**
 * Sorts the shortcuts for a student who hasn't changed their order: first the entries that have a default position on
 * the home screen, then all others.
 */
export function menusPadrao(catalogo: AtalhosHome): AtalhosHome {
  const posicao = ({flPosicaoHomeDefault}: MenuItem) => flPosicaoHomeDefault ?? Infinity;
  return [...catalogo].sort((a, b) => (posicao(a) === posicao(b) ? 0 : posicao(a) - posicao(b)));
}

/**
 * Sorts the menu entries of `catalogo` in the order that the student has chosen (`ordem`). Entries that `ordem`
 * doesn't contain come last.
 */
export function ordenarAtalhos(ordem: AtalhosHome, catalogo: AtalhosHome): AtalhosHome {
  if (!ordem.length) return menusPadrao(catalogo);
  const temId = (menus: AtalhosHome) => {
    const ids = new Set(menus.map(({id}) => id));
    return ({id}: MenuItem) => ids.has(id);
  };
  const [noCatalogo, naOrdem] = [temId(catalogo), temId(ordem)];
  return [...ordem.filter(noCatalogo), ...catalogo.filter(menu => !naOrdem(menu))];
}

export function mover(atalhos: AtalhosHome, de: number, para: number): AtalhosHome {
  const outros = atalhos.filter((_, posicao) => posicao !== de);
  return [...outros.slice(0, para), atalhos[de], ...outros.slice(para)];
}

export interface OrdemGuardada {
  ordem: AtalhosHome;
  /**
   * False if the phone has stored an order that can't be read. The unreadable order is overwritten only when the
   * student changes the order again.
   */
  flLegivel: boolean;
}

const isAtalho = ({id, title}: MenuItem) => typeof id === 'string' && typeof title === 'string';

/**
 * Reads the order of the shortcuts that the student has chosen. The list is empty if the student has never changed
 * the order.
 */
export async function lerOrdem(cdUsuario: string): Promise<LoadAnswer<OrdemGuardada>> {
  const texto = await keyValue.get(chave(cdUsuario));
  const lista = parseStoredList<MenuItem>(texto);
  const ordem = (lista ?? []).filter(isAtalho);
  return {ok: true, data: {ordem, flLegivel: !texto || lista !== null}};
}

export function guardarOrdem(cdUsuario: string, ordem: AtalhosHome): void {
  // Without `cdUsuario` the order would be stored under a name that belongs to no student, and others could get it.
  if (cdUsuario) keyValue.set(chave(cdUsuario), JSON.stringify(ordem)).catch(() => undefined);
}

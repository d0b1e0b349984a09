import {keyValue} from '../../../core/platform/storage/keyValue';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {parseStoredList} from '../../../core/session/parseStored';
import type {MenuItem} from '../../../navigation/menu/MenuItem';

export type AtalhosHome = readonly MenuItem[];

const chave = (cdUsuario: string) => `menu_${cdUsuario}`;

/** The order of a student who has none of his own: the entries with a place on the home screen, then the others. */
export function menusPadrao(catalogo: AtalhosHome): AtalhosHome {
  const posicao = ({flPosicaoHomeDefault}: MenuItem) => flPosicaoHomeDefault ?? Infinity;
  return [...catalogo].sort((a, b) => (posicao(a) === posicao(b) ? 0 : posicao(a) - posicao(b)));
}

/** The catalogue in the student's own order; what that order lacks stands at the end. */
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
  /** A text that can't be read stays stored until the student makes a new order. */
  flLegivel: boolean;
}

const isAtalho = ({id, title}: MenuItem) => typeof id === 'string' && typeof title === 'string';

/** The student's own order; an empty one counts as none. */
export async function lerOrdem(cdUsuario: string): Promise<LoadAnswer<OrdemGuardada>> {
  const texto = await keyValue.get(chave(cdUsuario));
  const lista = parseStoredList<MenuItem>(texto);
  const ordem = (lista ?? []).filter(isAtalho);
  return {ok: true, data: {ordem, flLegivel: !texto || lista !== null}};
}

export function guardarOrdem(cdUsuario: string, ordem: AtalhosHome): void {
  // Without a code the order would be anybody's.
  if (cdUsuario) keyValue.set(chave(cdUsuario), JSON.stringify(ordem)).catch(() => undefined);
}

/*
 * Holds the rules for the order of the shortcuts and keeps that order in storage, one entry per
 * `cdUsuario`. `lerOrdem` gives the stored order, `ordenarAtalhos` fits it to the current
 * catalogue, and `mover` builds the list that `guardarOrdem` then writes. The list functions
 * return new arrays and leave their arguments unchanged.
 */
import type {LoadAnswer} from '@/core/basics/settle';
import {keyValue} from '@/core/platform/storage/keyValue';
import {parseStoredList} from '@/core/session/parseStored';
import type {MenuItem} from '@/navigation/menu/MenuItem';

export type AtalhosHome = readonly MenuItem[];

const chave = (cdUsuario: string) => `menu_${cdUsuario}`;

export function menusPadrao(catalogo: AtalhosHome): AtalhosHome {
  const posicao = ({flPosicaoHomeDefault}: MenuItem) => flPosicaoHomeDefault ?? Infinity;
  // Two entries without a position would give Infinity - Infinity, which is NaN, so equal
  // positions return 0 and the stable sort keeps their order.
  return [...catalogo].sort((a, b) => (posicao(a) === posicao(b) ? 0 : posicao(a) - posicao(b)));
}

export function ordenarAtalhos(ordem: AtalhosHome, catalogo: AtalhosHome): AtalhosHome {
  if (!ordem.length) return menusPadrao(catalogo);
  const temId = (menus: AtalhosHome) => {
    const ids = new Set(menus.map(({id}) => id));
    return ({id}: MenuItem) => ids.has(id);
  };
  const [noCatalogo, naOrdem] = [temId(catalogo), temId(ordem)];
  // Entries gone from the catalogue drop out, and new ones go to the end.
  return [...ordem.filter(noCatalogo), ...catalogo.filter(menu => !naOrdem(menu))];
}

export function mover(atalhos: AtalhosHome, de: number, para: number): AtalhosHome {
  const outros = atalhos.filter((_, posicao) => posicao !== de);
  // `para` counts without the moved entry, so it is also its final index.
  return [...outros.slice(0, para), atalhos[de], ...outros.slice(para)];
}

interface OrdemGuardada {
  ordem: AtalhosHome;
  /** False if the stored order can't be read. Then only the student's next change may overwrite it. */
  flLegivel: boolean;
}

const isAtalho = ({id, title}: MenuItem) => typeof id === 'string' && typeof title === 'string';

export async function lerOrdem(cdUsuario: string): Promise<LoadAnswer<OrdemGuardada>> {
  const texto = await keyValue.get(chave(cdUsuario));
  const lista = parseStoredList<MenuItem>(texto);
  const ordem = (lista ?? []).filter(isAtalho);
  // No stored text counts as readable, with an empty order.
  return {ok: true, data: {ordem, flLegivel: !texto || lista !== null}};
}

export function guardarOrdem(cdUsuario: string, ordem: AtalhosHome): void {
  // Without `cdUsuario` other students could get this order.
  if (cdUsuario) keyValue.set(chave(cdUsuario), JSON.stringify(ordem)).catch(() => undefined);
}

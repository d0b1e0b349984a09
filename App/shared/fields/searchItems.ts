import {searchKey} from '@/core/texts/accents';

/** Returns the items whose name contains the text. Accents and capital letters make no difference. */
export function searchItems<Item extends {name?: string}>(items: Item[], text: string) {
  const wanted = searchKey(text);
  return items.filter(({name}) => name && searchKey(name).includes(wanted));
}

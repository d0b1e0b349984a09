/*
 * Filters items by name, comparing search keys on both sides; an item without a name never
 * matches.
 */
import {searchKey} from '@/core/texts/accents';

export function searchItems<Item extends {name?: string}>(items: Item[], text: string) {
  const wanted = searchKey(text);
  return items.filter(({name}) => name && searchKey(name).includes(wanted));
}

import {searchKey} from '../../core/texts/accents';

/** The items whose name holds the text, whatever its accents and capitals. */
export function searchItems<Item extends {name?: string}>(items: Item[], text: string) {
  const wanted = searchKey(text);
  return items.filter(({name}) => name && searchKey(name).includes(wanted));
}

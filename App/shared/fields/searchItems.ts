/** The items whose name holds the text, capitals or not; accents count. */
export function searchItems<Item extends {name?: string}>(items: Item[], text: string) {
  const wanted = text.toUpperCase();
  return items.filter(({name}) => name?.toUpperCase().includes(wanted));
}

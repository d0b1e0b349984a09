/**
 * Finds the text a select shows for its value: the label of the first row whose extracted value is
 * strictly equal, or else the value itself.
 */
export interface SelectExtractors<Item, Value> {
  valueExtractor: (item: Item, position: number) => Value;
  labelExtractor: (item: Item, position: number) => unknown;
}

export function selectedText<Item, Value>(
  data: Item[],
  value: unknown,
  {valueExtractor, labelExtractor}: SelectExtractors<Item, Value>,
) {
  // Empty rows are skipped but still counted, so the extractors get positions in the full data.
  const position = Array.isArray(data)
    ? data.findIndex((item, at) => !!item && valueExtractor(item, at) === value)
    : -1;
  const label = position < 0 ? undefined : labelExtractor(data[position], position);
  // An empty label also falls back to the value; null and undefined give an empty text.
  return String(label || (value ?? ''));
}

/*
 * Turns a load into a select menu, a spinner or a failure display. The specific combos pass in
 * their load and a function for the labels, while the chosen item stays with the caller.
 */
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import type {CargaDoCombo} from './useCombo';

export interface ComboProps<Item> {
  selectedValue?: Item;
  onValueChange: (item?: Item) => void;
}

interface Props<Item> extends ComboProps<Item> {
  carga: CargaDoCombo<Item>;
  placeholder: string;
  labelDe: (item: Item) => string | null | undefined;
  /**
   * Shows the menu even while the entries are loading, then possibly with nothing but the empty
   * entry.
   */
  flSemIndicador?: boolean;
}

export function Combo<Item>({
  carga,
  placeholder,
  labelDe,
  flSemIndicador = false,
  selectedValue,
  onValueChange,
}: Props<Item>) {
  const {data, flFetching, hasFailed} = carga;
  // Comes before the spinner: a failed load without data would otherwise look like one still
  // running.
  if (hasFailed) return <LoadFailure load={carga} />;
  if (!flSemIndicador && (flFetching || !data)) return <SharedActivityIndicatorComponent />;
  // The student can change a choice, but not clear it.
  const entradas: (Item | undefined)[] = [
    ...(selectedValue === undefined ? [undefined] : []),
    ...(data ?? []),
  ];
  return (
    <CustomSelectMenu
      data={entradas}
      value={selectedValue}
      valueExtractor={item => item}
      labelExtractor={item => (item === undefined ? undefined : labelDe(item)) || 'Selecione'}
      placeholder={placeholder}
      onChangeText={onValueChange}
      multiline
    />
  );
}

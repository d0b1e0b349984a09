import {CustomSelectMenu} from '../../../../shared/fields/CustomSelectMenu';
import {SharedActivityIndicatorComponent} from '../../../../shared/lists/SharedActivityIndicatorComponent';
import {FalhaDaCarga} from '../../../../shared/screens/FalhaDaCarga';
import type {CargaDoCombo} from './useCombo';

export interface ComboProps<Item> {
  selectedValue?: Item;
  onValueChange: (item?: Item) => void;
}

interface Props<Item> extends ComboProps<Item> {
  carga: CargaDoCombo<Item>;
  placeholder: string;
  labelDe: (item: Item) => string | null | undefined;
  /** The entries that were there stay until the new ones have come. */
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
  const {data, flFetching, flFalhou} = carga;
  if (flFalhou) return <FalhaDaCarga carga={carga} />;
  if (!flSemIndicador && (flFetching || !data)) return <SharedActivityIndicatorComponent />;
  // A choice that was made can be changed, not taken back.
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

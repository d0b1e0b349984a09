/*
 * Shows the text of the selected option in a field that opens a bottom sheet with the options. The
 * extractors turn an item into its value and label, both for the field and for the list. A tapped
 * row comes back as a position, which is used to look up the item in `data` and report its value
 * to `onChangeText`; the selection itself is kept by the parent, in `value`.
 */
import {useRef, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

import {type BottomSheetRef, SharedBottomSheetComponent} from '../sheets/SharedBottomSheetComponent';
import {selectedText, type SelectExtractors} from './selectedText';
import {SelectOptions, type SelectOptionsProps} from './SelectOptions';
import {TouchableField} from './TouchableField';

interface Props<Item, Value> extends Partial<SelectExtractors<Item, Value>> {
  data?: Item[];
  /** If no option has this value, the field shows the value itself. */
  value?: unknown;
  onChangeText?: (value: Value, position: number, data: Item[]) => void;
  placeholder?: string;
  accessibilityLabel?: string;
  mode?: 'flat' | 'outlined';
  disabled?: boolean;
  error?: boolean;
  multiline?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Default extractor for items shaped like `{label, value}`. A null or undefined item gives
 * undefined instead of throwing.
 */
const field = (name: 'label' | 'value') => (item: unknown) =>
  (item as Record<string, unknown> | null | undefined)?.[name];

export function CustomSelectMenu<Item, Value = unknown>({
  data = [],
  value,
  valueExtractor = field('value') as (item: Item) => Value,
  labelExtractor = field('label'),
  onChangeText,
  placeholder,
  accessibilityLabel = placeholder,
  mode = 'outlined',
  disabled = false,
  error,
  multiline,
  style,
}: Props<Item, Value>) {
  const sheet = useRef<BottomSheetRef>(null);
  // The sheet is opened through its ref; this state only serves the arrow icon and the expanded
  // state, so both must change together.
  const [open, setOpen] = useState(false);
  const extractors = {valueExtractor, labelExtractor};
  const options: SelectOptionsProps<Item, Value> = {
    ...extractors,
    data,
    onSelect: position => {
      onChangeText?.(valueExtractor(data[position], position), position, data);
      sheet.current?.close();
      // Set here too, so that the arrow doesn't wait for the sheet's `onClose`.
      setOpen(false);
    },
  };

  return (
    <>
      <TouchableField
        label={placeholder}
        accessibilityLabel={accessibilityLabel}
        value={selectedText(data, value, extractors)}
        onPress={() => {
          setOpen(true);
          sheet.current?.open();
        }}
        expanded={open}
        icon={open ? 'menu-up' : 'menu-down'}
        disabled={disabled}
        error={error}
        mode={mode}
        multiline={multiline}
        numberOfLines={multiline ? undefined : 1}
        touchStyle={style}
        style={style}
      />
      <SharedBottomSheetComponent
        ref={sheet}
        component={SelectOptions<Item, Value>}
        componentProps={options}
        bottomSheetProps={{onClose: () => setOpen(false)}}
        canScroll={false}
      />
    </>
  );
}

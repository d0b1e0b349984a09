/*
 * Shows the chosen label in a field that opens a searchable list when pressed. The selection
 * belongs to the parent: a tapped row, the preselected item and a clear all go out through
 * `onItemSelect`, and the text comes in as `selectedLabel`. Only `open` is kept here, and it
 * decides whether the panel is mounted at all.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Pressable, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';

import {device} from '@/core/platform/phone/device';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import {type AutoCompleteItem, AutoCompletePanel} from './AutoCompletePanel';

interface AutoCompleteHandle {
  clear: () => void;
}

interface Props<Item extends AutoCompleteItem> {
  dataSource: Item[];
  /** Searched in place of `dataSource`, which the list shows until a search text is typed. */
  dummyDataSource: Item[];
  selectedLabel?: string;
  selectedValue?: unknown;
  /** `first` is a tapped row's position in the shown list, the item that matches `preSelected`, or null. */
  onItemSelect?: (first: number | Item | null | undefined, item?: Item) => void;
  preSelected?: Item;
  placeholder?: string;
  disabled?: boolean;
  hasError?: boolean;
  selectLabelTextStyle?: StyleProp<TextStyle>;
  onRef?: (field: AutoCompleteHandle | null) => void;
}

/**
 * Read once when the module loads, and scaled by `moderateScale` in the styles below.
 */
const HEIGHT = device.facts().isTablet ? 37 : 45;

/**
 * An error wins over everything else. A falsy `selectedValue`, such as 0 or null, counts as no
 * selection.
 */
function borderColor({
  hasError,
  disabled,
  selectedValue,
}: Pick<Props<AutoCompleteItem>, 'hasError' | 'disabled' | 'selectedValue'>) {
  if (hasError) return Colors.red;
  return !disabled && selectedValue ? Colors.kashmirBlue : Colors.dustyGray;
}

export function AutoCompleteComponent<Item extends AutoCompleteItem>(props: Props<Item>) {
  const {dataSource, dummyDataSource, selectedLabel, onItemSelect, placeholder, disabled, hasError} = props;
  const {colors} = useTemaService();
  const [open, setOpen] = useState(false);

  const start = useEffectEvent(() => {
    const {preSelected, onRef} = props;
    onRef?.({clear: () => onItemSelect?.(null)});
    // The item is looked up by `id`, not by reference. If `dataSource` lacks it, `first` is
    // undefined while the second argument still carries `preSelected`.
    if (preSelected)
      onItemSelect?.(
        dataSource.find(({id}) => id === preSelected.id),
        preSelected,
      );
  });
  const end = useEffectEvent(() => props.onRef?.(null));
  // The empty list ties this to mounting and unmounting, so a `preSelected` that changes later
  // isn't reported. Being an effect event, `end` still reaches the `onRef` of the latest render.
  useEffect(() => {
    start();
    return () => end();
  }, []);

  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-expanded={open}
        disabled={disabled}
        onPress={() => setOpen(true)}
        style={styles.touch}>
        <View style={[styles.field, {borderColor: borderColor(props), backgroundColor: colors.surface}]}>
          <SharedTextoSpanComponent
            cor={hasError ? Colors.red : undefined}
            isCaption
            style={[styles.text, props.selectLabelTextStyle]}>
            {selectedLabel}
          </SharedTextoSpanComponent>
        </View>
      </Pressable>
      {open && (
        <AutoCompletePanel
          dataSource={dataSource}
          dummyDataSource={dummyDataSource}
          placeholder={placeholder}
          onClose={() => setOpen(false)}
          onSelect={(position, item) => {
            // The parent hears of the choice before the panel goes; closing without a tap on a row
            // reports nothing.
            onItemSelect?.(position, item);
            setOpen(false);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  touch: {minHeight: 48, justifyContent: 'center'},
  field: {
    minHeight: moderateScale(HEIGHT),
    borderWidth: 1,
    borderRadius: 2,
    paddingHorizontal: 10,
    justifyContent: 'center',
  },
  text: {textTransform: 'capitalize'},
});

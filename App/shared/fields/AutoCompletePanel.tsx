/*
 * Fills an overlay window with a close button, a search field and a list of rows. While the search
 * is empty the list shows `dataSource`; typed text switches it to what `searchItems` finds in
 * `dummyDataSource`. A tapped row goes to `onSelect`, and the panel doesn't close itself: the
 * parent does so by unmounting it.
 */
import {useState} from 'react';
import {FlatList, StyleSheet, TextInput, View} from 'react-native';
import {IconButton, TouchableRipple} from 'react-native-paper';

import {useSafeareaService} from '@/core/device/useSafeareaService';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {SemConteudoComponent} from '../lists/SemConteudoComponent';
import {overlayBackdrop, OverlayWindow} from '../sheets/OverlayWindow';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import {searchItems} from './searchItems';

export interface AutoCompleteItem {
  /**
   * Serves as the row's key, so it must be unique within each list; 1 and "1" would collide, as
   * both become the same string.
   */
  id: string | number;
  name?: string;
}

interface Props<Item extends AutoCompleteItem> {
  dataSource: Item[];
  dummyDataSource: Item[];
  placeholder?: string;
  /**
   * `position` counts in the list on screen. With a search typed, the third hit arrives as 2,
   * whatever its place in `dataSource` or `dummyDataSource`, so `item` is what identifies the
   * choice.
   */
  onSelect: (position: number, item: Item) => void;
  /**
   * Called by the close button and by the window's `onBack`.
   */
  onClose: () => void;
}

export function AutoCompletePanel<Item extends AutoCompleteItem>({
  dataSource,
  dummyDataSource,
  placeholder,
  onSelect,
  onClose,
}: Props<Item>) {
  const {colors} = useTemaService();
  // The insets are added to a margin of 24, so an inset of 40 at the top leaves 64 free above the
  // panel.
  const {top, bottom} = useSafeareaService();
  // Lives only as long as the panel, so each opening starts with an empty search.
  const [search, setSearch] = useState('');
  const text = {color: readableColor(Colors.tundora, colors)};
  const ground = {backgroundColor: colors.surface};

  return (
    <OverlayWindow onBack={onClose} animationType="fade">
      <View style={[styles.backdrop, {paddingTop: 24 + top, paddingBottom: 24 + bottom}]}>
        <View style={[styles.panel, ground]}>
          <IconButton icon="close" accessibilityLabel="Fechar" onPress={onClose} style={styles.close} />
          <TextInput
            accessibilityLabel={placeholder}
            placeholder={placeholder}
            placeholderTextColor={colors.caption}
            value={search}
            onChangeText={setSearch}
            style={[styles.search, ground, text]}
          />
          <FlatList
            data={search ? searchItems(dummyDataSource, search) : dataSource}
            keyExtractor={({id}) => String(id)}
            keyboardShouldPersistTaps="handled"
            ListEmptyComponent={SemConteudoComponent}
            renderItem={({item, index}) => (
              <TouchableRipple
                accessibilityRole="menuitem"
                onPress={() => onSelect(index, item)}
                style={styles.row}>
                <SharedTextoSpanComponent style={[styles.name, text]}>{item.name}</SharedTextoSpanComponent>
              </TouchableRipple>
            )}
          />
        </View>
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: {flex: 1, paddingHorizontal: 24, alignItems: 'center', backgroundColor: overlayBackdrop},
  panel: {flex: 1, width: '100%', maxWidth: 560, borderRadius: 8, padding: 8},
  close: {alignSelf: 'flex-end', width: 48, height: 48, margin: 0},
  search: {
    minHeight: moderateScale(45),
    marginHorizontal: 8,
    marginBottom: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: Colors.dustyGray,
    fontFamily: Fonts.type.roboto,
    fontSize: moderateScale(Fonts.size.body1),
  },
  row: {minHeight: 48, paddingHorizontal: 8, paddingVertical: 12, justifyContent: 'center'},
  name: {textTransform: 'capitalize'},
});

/*
 * Draws a strip of shortcuts that scrolls sideways, each with a small icon and its title. It keeps
 * no state: a press hands the whole entry back to the parent, which decides what to open.
 */
import {ScrollView, StyleSheet} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import type {MenuItem} from './MenuItem';

interface Props {
  /**
   * Drawn in the given order. The ids serve as React keys, so they must be unique within the list.
   */
  menus: MenuItem[];
  onPress: (menu: MenuItem) => void;
}

export function GeneralShortcuts({menus, onPress}: Props) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}>
      {menus.map(menu => (
        <TouchableDebounce
          key={menu.id}
          accessibilityLabel={menu.title}
          onPress={() => onPress(menu)}
          style={styles.shortcut}>
          <SharedIconComponent name={menu.iconName ?? ''} size={moderateScale(15)} color={Colors.white} />
          <SharedTextoSpanComponent style={styles.title}>{menu.title}</SharedTextoSpanComponent>
        </TouchableDebounce>
      ))}
    </ScrollView>
  );
}

/**
 * `flexGrow: 0` is needed because a `ScrollView` otherwise grows to fill free space, and the strip
 * should stay as high as its content. The uneven padding adds to the 6 of each shortcut, which
 * gives 10 at the left and 16 at the right.
 */
const styles = StyleSheet.create({
  strip: {flexGrow: 0, backgroundColor: Colors.cello},
  content: {paddingLeft: 4, paddingRight: 10},
  shortcut: {flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 6},
  title: {color: Colors.white},
});

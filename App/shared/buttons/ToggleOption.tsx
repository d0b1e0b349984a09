/*
 * Draws one option of a toggle as a tab, with a bolder label while selected and an optional badge
 * in the corner. It holds no state and reports to its parent through `onSelect`. A touch reports
 * at press-in; the parent's new `selected` then removes `onPress`, so that the end of the same
 * touch doesn't report a second time.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Badge, Text} from 'react-native-paper';

import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';

interface Props {
  label: string;
  /**
   * 0 hides the badge.
   */
  badge: number;
  selected: boolean;
  backgroundColor: string;
  color: string;
  /**
   * Also called by a touch on an option that is already selected.
   */
  onSelect: () => void;
}

export function ToggleOption({label, badge, selected, backgroundColor, color, onSelect}: Props) {
  const fontFamily = selected ? Fonts.type.montserratBold : Fonts.type.montserratMedium;
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={selected}
      onPressIn={onSelect}
      // Screen readers trigger only `onPress`.
      onPress={selected ? undefined : onSelect}
      style={[styles.option, {backgroundColor}]}>
      <Text
        // Each option has at most half the screen's width.
        maxFontSizeMultiplier={1.4}
        style={[styles.label, {color, fontFamily, fontSize: moderateScale(Fonts.size.small)}]}>
        {label}
      </Text>
      {badge !== 0 && (
        <Badge maxFontSizeMultiplier={1.2} style={styles.badge}>
          {badge}
        </Badge>
      )}
    </Pressable>
  );
}

/**
 * `flex: 1` gives the options equal widths. The badge is positioned absolutely, so the label stays
 * centred whether or not there is one.
 */
const styles = StyleSheet.create({
  option: {
    flex: 1,
    margin: 5,
    paddingVertical: 15,
    paddingHorizontal: 5,
    minHeight: 48,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {textAlign: 'center'},
  badge: {position: 'absolute', top: 5, right: 15},
});

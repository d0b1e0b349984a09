/*
 * Shows two options side by side, of which exactly one is selected, and keeps the selected index
 * in its own state. Touches, screen readers and a parent's call through the ref all end in
 * `handleToggle`, which sets the state and then tells `onChange`. The component chooses the
 * colours and passes them to `ToggleOption`, which draws each option.
 */
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Appeared} from '@/core/touch/Appeared';
import {Colors} from '@/theme/Colors';
import type {TemaCores} from '@/theme/colorScheme';
import {useTemaService} from '@/theme/useTemaService';
import {ToggleOption} from './ToggleOption';

/**
 * Lets a parent switch the option itself; such a call reaches `onChange` just as a touch does.
 */
export interface SharedToggleHandle {
  handleToggle: (index: number) => void;
}

interface Props {
  /**
   * Read only when the component mounts. 0 selects the first option and any other number the
   * second.
   */
  defaultIndexSelected?: number;
  dsLabelPrimario?: string;
  dsLabelSecundario?: string;
  /**
   * With 0, which is also the default, `ToggleOption` shows no badge.
   */
  vlBadgePrimario?: number;
  vlBadgeSecundario?: number;
  containerColor?: string;
  buttonColor?: string;
  selectedButtonColor?: string;
  textColor?: string;
  selectedTextColor?: string;
  onChange?: (index: number) => void;
  ref?: Ref<SharedToggleHandle>;
}

/**
 * In both themes an unselected option has the container's own colour, so only the selected one
 * stands out.
 */
const defaultColors = ({isDarkMode, surface, onSurface}: TemaCores) =>
  isDarkMode
    ? {
        containerColor: surface,
        buttonColor: surface,
        selectedButtonColor: Colors.cello,
        textColor: onSurface,
        selectedTextColor: Colors.white,
      }
    : {
        containerColor: Colors.linkWater,
        buttonColor: Colors.linkWater,
        selectedButtonColor: Colors.cello,
        textColor: Colors.cello,
        selectedTextColor: Colors.white,
      };

export function SharedToggleComponent({
  defaultIndexSelected = 0,
  dsLabelPrimario = 'Pagamentos',
  dsLabelSecundario = 'Acordo Online',
  vlBadgePrimario = 0,
  vlBadgeSecundario = 0,
  onChange,
  ref,
  ...ownColors
}: Props) {
  const {colors} = useTemaService();
  const defaults = defaultColors(colors);
  // Each default applies by itself, and only to `undefined`, so a caller can change one colour and
  // keep the other four from the theme.
  const {
    containerColor = defaults.containerColor,
    buttonColor = defaults.buttonColor,
    selectedButtonColor = defaults.selectedButtonColor,
    textColor = defaults.textColor,
    selectedTextColor = defaults.selectedTextColor,
  } = ownColors;
  const [selected, setSelected] = useState(defaultIndexSelected);
  // The index isn't compared with the current one, so choosing the selected option again calls
  // `onChange` again.
  const handleToggle = (index: number) => {
    setSelected(index);
    onChange?.(index);
  };
  // Without a dependency list the handle is renewed on each render, so a parent's call reaches the
  // latest `onChange`.
  useImperativeHandle(ref, () => ({handleToggle}));

  // Both options test `selected === 0` and take opposite sets, so they can't both look selected.
  const on = {backgroundColor: selectedButtonColor, color: selectedTextColor};
  const off = {backgroundColor: buttonColor, color: textColor};
  return (
    <View accessibilityRole="tablist" style={[styles.row, {backgroundColor: containerColor}]}>
      <ToggleOption
        {...(selected === 0 ? on : off)}
        label={dsLabelPrimario}
        badge={vlBadgePrimario}
        selected={selected === 0}
        onSelect={() => handleToggle(0)}
      />
      <ToggleOption
        {...(selected === 0 ? off : on)}
        label={dsLabelSecundario}
        badge={vlBadgeSecundario}
        selected={selected !== 0}
        onSelect={() => handleToggle(1)}
      />
      <Appeared key={selected} />
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', borderRadius: 8}});

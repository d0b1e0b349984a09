/*
 * Frames a list item as a card that can be pressed and can show that it is busy. With
 * `flTouchable` false only a bare frame with the children is drawn; otherwise `FullCard` adds
 * background, style switches and the icon column. Both take their coloured edge from
 * `colorBorder`.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {Colors} from '@/theme/Colors';
import {Metrics} from '@/theme/Metrics';
import {useTemaService} from '@/theme/useTemaService';
import {busyState} from '../buttons/busyState';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {SharedActivityIndicatorComponent} from './SharedActivityIndicatorComponent';

interface Props {
  children?: ReactNode;
  onPress?: () => void;
  /** False also removes the card's background. */
  flTouchable?: boolean;
  /** Colours only the right edge, unless `flAllBorder` is set. */
  borderColor?: string;
  flAllBorder?: boolean;
  /**
   * Counts only together with `borderColor` and `flAllBorder`.
   */
  borderWidth?: number;
  /**
   * False sets the general border width to 0, but a coloured right edge keeps its own width.
   */
  flContainerBorder?: boolean;
  /**
   * Removes the card's margin and padding.
   */
  flResetarEspacamento?: boolean;
  mainContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to the view around the content, while `mainContainerStyle` goes to the card itself.
   */
  containerStyle?: StyleProp<ViewStyle>;
  flExibirIconeTouch?: boolean;
  /** Shown only with `flExibirIconeTouch`. */
  icone?: string;
  childContainerStyle?: StyleProp<ViewStyle>;
  iconeContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Darkens the card, and turns the icon into a spinner if `flExibirIconeTouch` is set.
   */
  isFetching?: boolean;
  accessibilityLabel?: string;
}

/**
 * The bare frame leaves out `onPress`, `mainContainerStyle` and `isFetching`, so these have no
 * effect on it.
 */
export function SharedContainerListagemComponent({flTouchable = true, ...props}: Props) {
  if (flTouchable) return <FullCard {...props} />;
  return (
    <View style={[styles.frame, colorBorder(props)]}>
      <View style={[styles.content, props.containerStyle]}>{props.children}</View>
    </View>
  );
}

function FullCard({flContainerBorder = true, flResetarEspacamento = false, ...props}: Props) {
  const {colors} = useTemaService();
  const {onPress, isFetching = false, accessibilityLabel} = props;
  // Later entries win: `mainContainerStyle` can change everything before it, but the busy
  // background still covers its colour.
  const style = [
    styles.frame,
    colorBorder(props),
    {backgroundColor: colors.surface},
    !flContainerBorder && styles.borderless,
    flResetarEspacamento && styles.unspaced,
    props.mainContainerStyle,
    isFetching && styles.busy,
  ];
  const content = props.flExibirIconeTouch ? (
    <View style={[styles.row, props.containerStyle]}>
      <View style={[styles.children, props.childContainerStyle]}>{props.children}</View>
      <View style={props.iconeContainerStyle}>
        {isFetching ? (
          <SharedActivityIndicatorComponent />
        ) : (
          props.icone && <SharedIconComponent name={props.icone} />
        )}
      </View>
    </View>
  ) : (
    <View style={[styles.content, props.containerStyle]}>{props.children}</View>
  );

  // Without a handler the card is a plain view, so that it isn't announced as a button.
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...busyState(isFetching, accessibilityLabel)}
      style={[styles.touchable, style]}
      onPress={() => onPress()}>
      {content}
    </TouchableOpacity>
  );
}

function colorBorder({
  borderColor,
  flAllBorder,
  borderWidth,
}: Pick<Props, 'borderColor' | 'flAllBorder' | 'borderWidth'>) {
  if (!borderColor) return undefined;
  // A width of 0 also becomes 1, because `||` treats it as missing.
  if (flAllBorder) return {borderColor, borderWidth: borderWidth || 1};
  return {borderRightColor: borderColor, borderRightWidth: 5};
}

/**
 * `touchable` comes first in the pressable card's style, so `mainContainerStyle` can override its
 * minimum height.
 */
const styles = StyleSheet.create({
  frame: {
    borderWidth: 1,
    borderColor: Colors.silverChalice2,
    borderRadius: 5,
    marginBottom: 10,
    padding: Metrics.doubleBaseMargin,
  },
  borderless: {borderWidth: 0},
  unspaced: {margin: 0, marginBottom: 0, padding: 0},
  busy: {backgroundColor: Colors.blackOpacity20},
  touchable: {minHeight: 48, justifyContent: 'center'},
  content: {justifyContent: 'space-between'},
  row: {flexDirection: 'row', alignItems: 'center'},
  children: {flex: 1},
});

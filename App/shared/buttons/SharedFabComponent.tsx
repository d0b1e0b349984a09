/*
 * Shows a floating button at the bottom right that is wide, with its label, at the top of the page
 * and shrinks to its icon on scrolling. The scrolling view belongs to the parent, which passes its
 * events to `onScroll` through the ref.
 */
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet} from 'react-native';
import {AnimatedFAB} from 'react-native-paper';

import {Colors} from '@/theme/Colors';

interface ScrollEvent {
  nativeEvent?: {contentOffset?: {y?: number}};
}

export interface SharedFabHandle {
  onScroll: (event: ScrollEvent) => void;
}

interface Props {
  dsLabel?: string;
  cdIcon?: string;
  onPress?: () => void;
  ref?: Ref<SharedFabHandle>;
}

export function SharedFabComponent({dsLabel = 'Novo', cdIcon = 'plus', onPress, ref}: Props) {
  const [extended, setExtended] = useState(true);
  // An offset of 0.6 is floored to 0 and keeps the label, while 1.2 becomes 1 and hides it. A
  // missing or negative offset, as when iOS bounces, counts as the top.
  useImperativeHandle(
    ref,
    () => ({onScroll: event => setExtended(Math.floor(event.nativeEvent?.contentOffset?.y ?? 0) <= 0)}),
    [],
  );
  return (
    <AnimatedFAB
      icon={cdIcon}
      label={dsLabel}
      extended={extended}
      onPress={onPress}
      animateFrom="right"
      color={Colors.white}
      style={styles.fab}
    />
  );
}

const styles = StyleSheet.create({
  fab: {position: 'absolute', bottom: 16, right: 16, backgroundColor: Colors.cello},
});

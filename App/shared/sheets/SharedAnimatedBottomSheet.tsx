import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {FadeIn, FadeOut, SlideInDown, SlideOutDown} from 'react-native-reanimated';

import {Appeared} from '../../core/touch/Appeared';
import {useTemaService} from '../../theme/useTemaService';

interface SharedAnimatedBottomSheetProps {
  isOpen: boolean;
  backdropOnPress: () => void;
  children: ReactNode;
  /** Without effect: the sheet is as high as its parent. */
  height?: number;
}

// The panel's lower edge lies this far below the parent's, so that the spring shows no gap.
const BELOW = 22;

/** A sheet drawn in place, over the view that holds it. */
export function SharedAnimatedBottomSheet({
  isOpen,
  backdropOnPress,
  children,
}: SharedAnimatedBottomSheetProps) {
  const {colors} = useTemaService();
  // The outer view stays, so that both can leave with their animation.
  return (
    <View pointerEvents="box-none" style={styles.parent}>
      {isOpen && (
        <Animated.View
          entering={SlideInDown.springify().damping(50)}
          exiting={SlideOutDown}
          style={[styles.panel, {backgroundColor: colors.background}]}>
          {children}
        </Animated.View>
      )}
      {isOpen && <Appeared />}
      {isOpen && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.backdrop}>
          <Pressable
            role="button"
            aria-label="Dispensar"
            // TalkBack would begin with it.
            importantForAccessibility="no"
            onPress={backdropOnPress}
            style={styles.press}
          />
        </Animated.View>
      )}
    </View>
  );
}

const fill = {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0} as const;

const styles = StyleSheet.create({
  parent: {...fill, overflow: 'hidden'},
  press: {flex: 1},
  // Behind the panel but after it: the keyboard comes to the content first.
  backdrop: {...fill, zIndex: -1, backgroundColor: 'rgba(0, 0, 0, 0.45)'},
  panel: {
    ...fill,
    top: BELOW,
    bottom: -BELOW,
    paddingBottom: BELOW,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
});

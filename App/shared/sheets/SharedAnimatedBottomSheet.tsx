import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {FadeIn, FadeOut, SlideInDown, SlideOutDown} from 'react-native-reanimated';

import {Appeared} from '@/core/touch/Appeared';
import {useTemaService} from '@/theme/useTemaService';

interface SharedAnimatedBottomSheetProps {
  isOpen: boolean;
  backdropOnPress: () => void;
  children: ReactNode;
  /** Ignored. */
  height?: number;
}

// How far the sheet reaches below its parent, where a gap would otherwise appear when it bounces.
const BELOW = 22;

/** Covers only its parent view, not the whole screen. */
export function SharedAnimatedBottomSheet({
  isOpen,
  backdropOnPress,
  children,
}: SharedAnimatedBottomSheetProps) {
  const {colors} = useTemaService();
  // This view stays mounted, so that the sheet and its backdrop can disappear with an animation.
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
            // The screen reader TalkBack would read this area before the sheet's content.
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
  // Behind the panel, but rendered after it, so that the Tab key reaches the panel's content first.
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

import {type ReactElement, type ReactNode, useEffect, useRef, useState} from 'react';
import {
  type HostInstance,
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {GestureDetector} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {CarouselDots} from './CarouselDots';
import {CarouselMessage, type CarouselMessageItem} from './CarouselMessage';
import {type Position, useCarousel} from './useCarousel';

interface Props<T> {
  data?: readonly T[] | null;
  customRenderItem?: (item: T, index: number) => ReactElement | null;
  flExibirPaginacao?: boolean;
  autoplay?: boolean;
  loop?: boolean;
  /** In milliseconds. */
  interval?: number;
  styleContainerPaginacao?: StyleProp<ViewStyle>;
  width?: number;
  /** Colours only the current page's dot. */
  dotColor?: string;
}

export function SharedCarouselComponent<T>({
  data,
  customRenderItem,
  flExibirPaginacao = true,
  autoplay = true,
  loop = true,
  interval = 3000,
  styleContainerPaginacao,
  width: ownWidth,
  dotColor,
}: Props<T>) {
  const window = useWindowDimensions();
  const [room, setRoom] = useState(window.width);
  const width = ownWidth ?? room;
  const items = data ?? [];
  const {position, active, pan, turn} = useCarousel({count: items.length, width, autoplay, loop, interval});
  const pages = useRef<HostInstance>(null);
  // Lets a finger on the carousel scroll the screen. `GestureDetector` forbids it anew at each render.
  useEffect(() => {
    if (Platform.OS === 'web') (pages.current as unknown as HTMLElement).style.touchAction = 'pan-y';
  });
  return (
    <View style={{alignSelf: 'stretch'}} onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.width)}>
      <GestureDetector gesture={pan}>
        <View ref={pages} style={[styles.pages, {width}]}>
          {items.map((item, index) => (
            <Page
              key={index}
              {...{index, position, width, loop}}
              count={items.length}
              flActive={index === active}>
              {customRenderItem?.(item, index) ?? <CarouselMessage item={item as CarouselMessageItem} />}
            </Page>
          ))}
        </View>
      </GestureDetector>
      {flExibirPaginacao && items.length > 0 && (
        <CarouselDots
          count={items.length}
          active={active}
          position={position}
          onTurn={turn}
          color={dotColor}
          style={[{width}, styleContainerPaginacao]}
        />
      )}
    </View>
  );
}

interface PageProps {
  index: number;
  count: number;
  position: Position;
  width: number;
  loop: boolean;
  flActive: boolean;
  children: ReactNode;
}

function Page({index, count, position, width, loop, flActive, children}: PageProps) {
  const place = useAnimatedStyle(() => {
    const away = index - position.get();
    // In a loop the shorter way round counts.
    const side = loop ? away - count * Math.floor(away / count + 0.5) : away;
    return {transform: [{translateX: (side - index) * width}]};
  });
  return (
    <Animated.View
      style={[{width}, place]}
      importantForAccessibility={flActive ? 'auto' : 'no-hide-descendants'}
      aria-hidden={!flActive}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({pages: {flexDirection: 'row', overflow: 'hidden'}});

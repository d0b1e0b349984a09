import {type CustomRendererProps, type TBlock, useInternalRenderer} from '@native-html/render';
import {lazy, Suspense, useMemo, useState} from 'react';
import {Pressable, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {useSurroundingChoice} from '../buttons/SurroundingChoice';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';

const ImageViewer = lazy(() => import('./ImageViewer'));

// For drawings that consist of black lines on a transparent background.
const PICTURE = {alignSelf: 'center', backgroundColor: Colors.white, resizeMode: 'contain'} as const;

export function ImageHTML(props: CustomRendererProps<TBlock>) {
  const {Renderer, rendererProps} = useInternalRenderer('img', props);
  const [isOpen, setIsOpen] = useState(false);
  const {attributes, styles} = props.tnode;
  const {src, alt} = attributes;
  const toggle = () => setIsOpen(wasOpen => !wasOpen);
  const {style, contentWidth} = rendererProps;
  const imageStyle = useMemo(() => ({...style, ...PICTURE}), [style]);
  // In a list or an indented paragraph there is less room than in the text.
  const [room, setRoom] = useState<number>();
  const {onSurface} = useTemaService().colors;
  const {color} = styles.nativeTextFlow;
  return (
    <View
      pointerEvents={useSurroundingChoice() ? 'none' : 'auto'}
      style={{width: contentWidth, maxWidth: '100%'}}
      onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.width)}>
      {Boolean(src) && (
        <Pressable accessibilityRole="button" accessibilityLabel={alt || 'Ver a imagem'} onPress={toggle}>
          <Renderer
            {...rendererProps}
            contentWidth={room ?? contentWidth}
            style={imageStyle}
            altColor={Colors.black}
          />
        </Pressable>
      )}
      {/* The grey of captions may be unreadable in a box with a background of its own. */}
      <SharedTextoCaptionComponent style={color !== onSurface && {color}}>
        (clique na imagem para visualizar)
      </SharedTextoCaptionComponent>
      {isOpen && (
        <Suspense fallback={null}>
          <ImageViewer source={rendererProps.source} onClose={toggle} />
        </Suspense>
      )}
    </View>
  );
}

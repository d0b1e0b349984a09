import {type CustomRendererProps, type TBlock, useInternalRenderer} from '@native-html/render';
import {lazy, Suspense, useMemo, useState} from 'react';
import {Pressable, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {useSurroundingChoice} from '../buttons/SurroundingChoice';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';

const ImageViewer = lazy(() => import('./ImageViewer'));

// The white background is for drawings that consist of black lines on a transparent background.
const PICTURE = {alignSelf: 'center', backgroundColor: Colors.white, resizeMode: 'contain'} as const;

/** A picture in a text. A press opens it over the whole screen, where the student can zoom in. */
export function ImageHTML(props: CustomRendererProps<TBlock>) {
  const {Renderer, rendererProps} = useInternalRenderer('img', props);
  const [isOpen, setIsOpen] = useState(false);
  const {src, alt} = props.tnode.attributes;
  const toggle = () => setIsOpen(wasOpen => !wasOpen);
  const {style, contentWidth} = rendererProps;
  const imageStyle = useMemo(() => ({...style, ...PICTURE}), [style]);
  // In a list or an indented paragraph there is less room than in the text.
  const [room, setRoom] = useState<number>();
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
            objectFit={undefined}
            style={imageStyle}
            altColor={Colors.black}
          />
        </Pressable>
      )}
      <SharedTextoCaptionComponent>(clique na imagem para visualizar)</SharedTextoCaptionComponent>
      {isOpen && (
        <Suspense fallback={null}>
          <ImageViewer source={rendererProps.source} onClose={toggle} />
        </Suspense>
      )}
    </View>
  );
}

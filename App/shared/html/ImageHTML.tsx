import {type CustomRendererProps, type TBlock, useInternalRenderer} from '@native-html/render';
import {lazy, Suspense, useMemo, useState} from 'react';
import {Pressable, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {useSurroundingChoice} from '../buttons/SurroundingChoice';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';

const ImageViewer = lazy(() => import('./ImageViewer'));

// The white background is for drawings that consist of black lines on a transparent background.
const WHITE_GROUND = {alignSelf: 'center', backgroundColor: Colors.white} as const;

/** A picture in a text. A press opens it over the whole screen, where the student can zoom in. */
export function ImageHTML(props: CustomRendererProps<TBlock>) {
  const {Renderer, rendererProps} = useInternalRenderer('img', props);
  const [isOpen, setIsOpen] = useState(false);
  const {src, alt} = props.tnode.attributes;
  const toggle = () => setIsOpen(wasOpen => !wasOpen);
  const {style} = rendererProps;
  const imageStyle = useMemo(() => ({...style, ...WHITE_GROUND}), [style]);
  return (
    <View pointerEvents={useSurroundingChoice() ? 'none' : 'auto'}>
      {Boolean(src) && (
        <Pressable accessibilityRole="button" accessibilityLabel={alt || 'Ver a imagem'} onPress={toggle}>
          <Renderer {...rendererProps} style={imageStyle} altColor={Colors.black} />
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

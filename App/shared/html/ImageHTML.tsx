import {type CustomRendererProps, type TBlock, useInternalRenderer} from '@native-html/render';
import {lazy, Suspense, useState} from 'react';
import {Pressable, View} from 'react-native';

import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';

const ImageViewer = lazy(() => import('./ImageViewer'));

/** A picture of the text; a press shows it alone, to be zoomed. */
export function ImageHTML(props: CustomRendererProps<TBlock>) {
  const {Renderer, rendererProps} = useInternalRenderer('img', props);
  const [flAberto, setAberto] = useState(false);
  const {src, alt} = props.tnode.attributes;
  const toggle = () => setAberto(aberto => !aberto);
  return (
    <View>
      {Boolean(src) && (
        <Pressable accessibilityRole="button" accessibilityLabel={alt || 'Ver a imagem'} onPress={toggle}>
          <Renderer {...rendererProps} />
        </Pressable>
      )}
      <SharedTextoCaptionComponent>(clique na imagem para visualizar)</SharedTextoCaptionComponent>
      {flAberto && (
        <Suspense fallback={null}>
          <ImageViewer source={rendererProps.source} onClose={toggle} />
        </Suspense>
      )}
    </View>
  );
}

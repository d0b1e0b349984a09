import {type CustomRendererProps, type TBlock, useInternalRenderer} from '@native-html/render';
import {lazy, Suspense, useMemo, useState} from 'react';
import {Pressable, View} from 'react-native';

import {Colors} from '../../theme/Colors';
import {useSurroundingChoice} from '../buttons/SurroundingChoice';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';

const ImageViewer = lazy(() => import('./ImageViewer'));

// Many drawings are black lines without a ground of their own.
const PAPEL = {alignSelf: 'center', backgroundColor: Colors.white} as const;

/** A picture of the text; a press shows it alone, to be zoomed. */
export function ImageHTML(props: CustomRendererProps<TBlock>) {
  const {Renderer, rendererProps} = useInternalRenderer('img', props);
  const [flAberto, setAberto] = useState(false);
  const {src, alt} = props.tnode.attributes;
  const toggle = () => setAberto(aberto => !aberto);
  const {style} = rendererProps;
  const papel = useMemo(() => ({...style, ...PAPEL}), [style]);
  return (
    <View pointerEvents={useSurroundingChoice() ? 'none' : 'auto'}>
      {Boolean(src) && (
        <Pressable accessibilityRole="button" accessibilityLabel={alt || 'Ver a imagem'} onPress={toggle}>
          <Renderer {...rendererProps} style={papel} altColor={Colors.black} />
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

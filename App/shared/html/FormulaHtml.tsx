import {type CustomRendererProps, type TNode, useContentWidth} from '@native-html/render';
import {ScrollView, StyleSheet, View} from 'react-native';
import {SvgXml} from 'react-native-svg';

import {DISPLAYED} from './formulas';

/**
 * A formula that has been typeset: on its own line, where a long one scrolls, or within a text, where it shrinks to the
 * width that there is.
 */
export function FormulaHtml({tnode}: CustomRendererProps<TNode>) {
  const {tex, svg, width, height, depth} = tnode.attributes;
  const largura = useContentWidth();
  const flPropria = tnode.tagName === DISPLAYED;
  const escala = flPropria ? 1 : Math.min(largura / Number(width), 1);
  const formula = (
    <View accessible accessibilityRole="image" accessibilityLabel={tex}>
      <SvgXml
        xml={svg}
        width={Number(width) * escala}
        height={Number(height) * escala}
        color={tnode.styles.nativeTextFlow.color as string}
      />
    </View>
  );
  if (!flPropria) return <View style={{transform: [{translateY: Number(depth) * escala}]}}>{formula}</View>;
  return (
    <ScrollView horizontal contentContainerStyle={styles.displayed}>
      {formula}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  displayed: {flexGrow: 1, justifyContent: 'center', paddingVertical: 8},
});

import type {CustomRendererProps, TNode} from '@native-html/render';
import {ScrollView, StyleSheet, View} from 'react-native';
import {SvgXml} from 'react-native-svg';

import {DISPLAYED} from './formulas';

/** A formula that has been typeset: within its line, or on its own one, where a long one scrolls. */
export function FormulaHtml({tnode}: CustomRendererProps<TNode>) {
  const {tex, svg, width, height, depth} = tnode.attributes;
  const formula = (
    <View accessible accessibilityRole="image" accessibilityLabel={tex}>
      <SvgXml
        xml={svg}
        width={Number(width)}
        height={Number(height)}
        color={tnode.styles.nativeTextFlow.color as string}
      />
    </View>
  );
  if (tnode.tagName !== DISPLAYED)
    return <View style={{transform: [{translateY: Number(depth)}]}}>{formula}</View>;
  return (
    <ScrollView horizontal contentContainerStyle={styles.displayed}>
      {formula}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  displayed: {flexGrow: 1, justifyContent: 'center', paddingVertical: 8},
});

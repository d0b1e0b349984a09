import {type CustomRendererProps, type TNode, useContentWidth} from '@native-html/render';
import {useContext} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {SvgXml} from 'react-native-svg';

import {SurroundingChoice} from '../buttons/SurroundingChoice';
import {DISPLAYED} from './formulas';

/**
 * A formula that has been typeset: on its own line, where a long one scrolls, or within a text, where it shrinks to the
 * width that there is.
 */
export function FormulaHtml({tnode}: CustomRendererProps<TNode>) {
  const {tex, svg, width, height, room, rise} = tnode.attributes;
  const largura = useContentWidth();
  const flNaEscolha = Boolean(useContext(SurroundingChoice));
  const flPropria = tnode.tagName === DISPLAYED;
  const escala = flPropria ? 1 : Math.min(largura / Number(width), 1);
  const desenho = (
    <SvgXml
      xml={svg}
      width={Number(width) * escala}
      height={Number(height) * escala}
      color={tnode.styles.nativeTextFlow.color as string}
      style={!flPropria && {position: 'absolute', top: -Number(rise) * escala}}
    />
  );
  return (
    <View
      // An option is one stop of the screen reader, and takes its name from what is none.
      accessible={flPropria && !flNaEscolha}
      // The name of the text around it holds it.
      importantForAccessibility={flPropria ? 'auto' : 'no'}
      // Android would leave out a view that only bears a name.
      collapsable={false}
      accessibilityRole="image"
      accessibilityLabel={tex}
      style={!flPropria && {width: Number(width) * escala, height: Number(room) * escala}}>
      {flPropria ? (
        <ScrollView horizontal contentContainerStyle={styles.displayed}>
          {desenho}
        </ScrollView>
      ) : (
        desenho
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  displayed: {flexGrow: 1, justifyContent: 'center', paddingVertical: 8},
});

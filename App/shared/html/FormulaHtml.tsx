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
  const contentWidth = useContentWidth();
  const isInChoice = Boolean(useContext(SurroundingChoice));
  const isDisplayed = tnode.tagName === DISPLAYED;
  const scale = isDisplayed ? 1 : Math.min(contentWidth / Number(width), 1);
  const drawing = (
    <SvgXml
      xml={svg}
      width={Number(width) * scale}
      height={Number(height) * scale}
      color={tnode.styles.nativeTextFlow.color as string}
      style={!isDisplayed && {position: 'absolute', top: -Number(rise) * scale}}
    />
  );
  return (
    <View
      // An option is one stop of the screen reader, and takes its name from what is none.
      accessible={isDisplayed && !isInChoice}
      // The name of the text around it holds it.
      importantForAccessibility={isDisplayed ? 'auto' : 'no'}
      // Android would leave out a view that only bears a name.
      collapsable={false}
      accessibilityRole="image"
      accessibilityLabel={tex}
      style={!isDisplayed && {width: Number(width) * scale, height: Number(room) * scale}}>
      {isDisplayed ? (
        <ScrollView horizontal contentContainerStyle={styles.displayed}>
          {drawing}
        </ScrollView>
      ) : (
        drawing
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  displayed: {flexGrow: 1, justifyContent: 'center', paddingVertical: 8},
});

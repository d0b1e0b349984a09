import {type CustomRendererProps, type TNode, useContentWidth} from '@native-html/render';
import {useContext} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {SvgXml} from 'react-native-svg';

import {SurroundingChoice} from '../buttons/SurroundingChoice';
import {DISPLAYED} from './formulas';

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
      color={tnode.styles.nativeTextFlow.color}
      style={!isDisplayed && {position: 'absolute', top: -Number(rise) * scale}}
    />
  );
  return (
    <View
      // In an option, screen readers read the formula as part of the option's name.
      accessible={isDisplayed && !isInChoice}
      // The label of the surrounding text already contains a formula that stands within it.
      importantForAccessibility={isDisplayed ? 'auto' : 'no'}
      // Android would remove this view, which draws nothing itself, and its label would be lost.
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

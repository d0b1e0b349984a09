import {
  type CSSPropertyNameList,
  defaultSystemFonts,
  RenderHTMLConfigProvider,
  RenderHTMLSource,
  TRenderEngineProvider,
} from '@native-html/render';
import {useMemo, useState} from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import {links} from '@/core/platform/phone/links';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import {useSurroundingChoice} from '../buttons/SurroundingChoice';
import {elementModels} from './elementModels';
import type {Typeset} from './formulas';
import {htmlRenderers} from './htmlRenderers';
import {linkColor} from './linkColor';
import {prepareHtml} from './prepareHtml';
import {LARGEST_LETTER} from './removeSizes';
import type {Author} from './typedText';

export interface HtmlContentProps {
  html: string;
  baseFontStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  allowFontScaling?: boolean;
  typeset?: Typeset;
  /** Missing if a system has written the text, as HTML. */
  typedBy?: Author;
}

const LINE_HEIGHT = 30;
/** For the number of a list item, such as "III.". */
const MARKER_WIDTH = 30;
const IGNORED_STYLES: CSSPropertyNameList = [
  'textAlign',
  'textDecorationStyle',
  'textDecorationColor',
  'fontFamily',
];
const FONTS = [...defaultSystemFonts, ...Object.values(Fonts.type)];

/** A student's text mustn't cover or push away other content. The padding is for a `sub` in the last line. */
const BOX = {overflow: 'hidden', maxHeight: 50_000, paddingBottom: 6} as const;

/** Screens use `HtmlView`, which loads this component only when a text needs it. */
export default function HtmlContent({
  html,
  baseFontStyle,
  containerStyle,
  allowFontScaling = true,
  typeset,
  typedBy,
}: HtmlContentProps) {
  const {colors} = useTemaService();
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const fontScale = allowFontScaling ? window.fontScale : 1;

  // Callers pass equal styles in new objects, for which the renderer would build everything anew.
  const ownStyle = JSON.stringify(StyleSheet.flatten(baseFontStyle) ?? {});
  const baseStyle = useMemo(
    () => ({
      textAlign: 'left' as const,
      color: colors.onSurface,
      fontFamily: Fonts.type.roboto,
      fontSize: moderateScale(Fonts.size.regular),
      ...JSON.parse(ownStyle),
      lineHeight: LINE_HEIGHT,
    }),
    [colors.onSurface, ownStyle],
  );
  // Callers ask for white letters only on a coloured background, as in the student's own chat messages.
  const isOnColor = StyleSheet.flatten(baseFontStyle)?.color === Colors.white;
  const link = isOnColor ? Colors.white : linkColor(colors);
  const dom = useMemo(
    () =>
      prepareHtml(html, {
        typeset,
        typedBy,
        colors: {background: isOnColor ? Colors.cello : colors.surface, text: baseStyle.color, link},
        fontSize: baseStyle.fontSize,
        fontScale,
        lineHeight: LINE_HEIGHT,
      }),
    [html, typeset, typedBy, isOnColor, colors.surface, baseStyle, link, fontScale],
  );
  const tagsStyles = useMemo(() => {
    const raised = {fontSize: moderateScale(10), lineHeight: moderateScale(12)};
    const h1 = {fontSize: Math.min(2 * baseStyle.fontSize, LARGEST_LETTER)};
    return {a: {color: link}, h1, sub: raised, sup: raised};
  }, [link, baseStyle.fontSize]);
  const textProps = useMemo(() => ({allowFontScaling}), [allowFontScaling]);
  const source = useMemo(() => ({dom}), [dom]);
  const choose = useSurroundingChoice();
  const renderersProps = useMemo(() => {
    const markerStyle = {minWidth: MARKER_WIDTH * fontScale};
    return {
      a: {onPress: (_: unknown, address: string) => (choose ? choose() : void links.open(address))},
      // With a fixed width, "III." and "IV." would be cut off after the "I" and look the same.
      ol: {enableDynamicMarkerBoxWidth: true, markerBoxStyle: markerStyle, markerTextStyle: markerStyle},
    };
  }, [choose, fontScale]);

  return (
    <View
      style={[containerStyle, typedBy === 'aluno' && BOX]}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
      <TRenderEngineProvider
        baseStyle={baseStyle}
        tagsStyles={tagsStyles}
        systemFonts={FONTS}
        ignoredStyles={IGNORED_STYLES}
        customHTMLElementModels={elementModels}>
        <RenderHTMLConfigProvider
          renderers={htmlRenderers}
          renderersProps={renderersProps}
          defaultTextProps={textProps}>
          <RenderHTMLSource source={source} contentWidth={width} />
        </RenderHTMLConfigProvider>
      </TRenderEngineProvider>
    </View>
  );
}

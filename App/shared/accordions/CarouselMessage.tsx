/*
 * Shows a carousel's HTML message as a card, after taking some framing tags out of the text.
 */
import {StyleSheet, View} from 'react-native';

import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import {HtmlView} from '../html/HtmlView';

export interface CarouselMessageItem {
  /** HTML. */
  dsMensagem?: string;
}

// Only the first of each is removed from a message.
const FRAME_TAGS = ['<pre>', '</pre>', '<p>', '</p>', '<figure>', '</figure>', '<br>', '</br>'];

export function CarouselMessage({item: {dsMensagem = ''}}: {item: CarouselMessageItem}) {
  const {colors} = useTemaService();
  // Tags must match exactly, so one with attributes stays. For example, "<p>a</p><p>b</p>" becomes
  // "a<p>b</p>".
  const html = FRAME_TAGS.reduce((text, tag) => text.replace(tag, ''), dsMensagem);
  return (
    <View style={styles.item}>
      <HtmlView
        html={`${html}</body></html>`}
        allowFontScaling
        baseFontStyle={styles.text}
        containerStyle={[styles.card, {backgroundColor: colors.surface}]}
      />
    </View>
  );
}

/**
 * The card's height is fixed so that cards are equally tall whatever their text; `overflow:
 * hidden` cuts off what goes beyond it.
 */
const styles = StyleSheet.create({
  item: {elevation: 2},
  text: {
    fontSize: moderateScale(Fonts.size.caption),
    fontFamily: Fonts.type.robotoLight,
    textAlign: 'center',
  },
  card: {
    height: moderateScale(200),
    marginHorizontal: 10,
    justifyContent: 'center',
    marginBottom: 20,
    borderRadius: 10,
    overflow: 'hidden',
    elevation: 5,
  },
});

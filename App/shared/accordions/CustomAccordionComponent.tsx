/*
 * Wraps Paper's accordion, adds an optional section title above it and keeps the open state
 * itself. Props it doesn't use go on to AccordionContent, which handles loading and empty data.
 * With isStatic that step is passed over and the render function is called directly.
 */
import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {List} from 'react-native-paper';

import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import {AccordionContent, type AccordionContentProps} from './AccordionContent';

/**
 * A given `style` or `titleStyle` replaces the default as a whole and isn't merged with it, so a
 * caller that sets only a colour loses the default font too.
 */
interface Props extends AccordionContentProps {
  titulo?: string;
  renderLeft?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** 0 shows the whole title. */
  titleNumberOfLines?: number;
  /** A list counts as true if it isn't empty. */
  expanded?: boolean | readonly unknown[] | null;
  /** Shows the content even if `data` is empty or still loading. */
  isStatic?: boolean;
  /**
   * Stands above the accordion, so it stays visible while the section is closed.
   */
  tituloSecao?: string;
}

export function CustomAccordionComponent({
  titulo,
  renderLeft,
  style,
  titleStyle,
  titleNumberOfLines,
  expanded,
  isStatic,
  tituloSecao,
  ...content
}: Props) {
  const {colors} = useTemaService();
  // `expanded` is read at the first render only. A list that is empty or undefined then leaves the
  // section closed, even if entries arrive later; from there on, only a press changes the state.
  const [isOpen, setIsOpen] = useState(Array.isArray(expanded) ? expanded.length > 0 : expanded === true);
  // Flattened because a style may be a nested array. A colour that isn't a string, such as a
  // platform colour object, gives the arrow the default colour.
  const titleColor = StyleSheet.flatten(titleStyle)?.color;
  return (
    <View>
      {Boolean(tituloSecao) && (
        <SharedTextoSpanComponent style={[styles.sectionTitle, {color: colors.onSurface}]}>
          {tituloSecao}
        </SharedTextoSpanComponent>
      )}
      <List.Accordion
        title={titulo}
        left={renderLeft && (() => <View style={styles.left}>{renderLeft()}</View>)}
        style={style ?? styles.header}
        titleStyle={titleStyle ?? styles.title}
        titleNumberOfLines={titleNumberOfLines}
        // Gives the arrow the colour of the title.
        theme={{colors: {onSurfaceVariant: typeof titleColor === 'string' ? titleColor : Colors.jellyBean}}}
        expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}>
        <View>{isStatic ? content.renderAccordionContent?.() : <AccordionContent {...content} />}</View>
      </List.Accordion>
    </View>
  );
}

const styles = StyleSheet.create({
  left: {justifyContent: 'center', paddingLeft: 16},
  header: {backgroundColor: Colors.linkWater},
  title: {color: Colors.jellyBean, fontWeight: 'bold', ...Fonts.style.small},
  sectionTitle: {
    fontFamily: Fonts.type.montserratBold,
    fontSize: moderateScale(Fonts.size.regular),
    letterSpacing: -0.01,
    paddingHorizontal: 20,
  },
});

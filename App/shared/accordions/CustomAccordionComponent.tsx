import {type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {List} from 'react-native-paper';

import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import {AccordionContent, type AccordionContentProps} from './AccordionContent';

interface Props extends AccordionContentProps {
  titulo?: string;
  renderLeft?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** After how many lines a long title is cut. The default is 1, and 0 shows the whole title. */
  titleNumberOfLines?: number;
  /** Whether the section is open at first. A list counts as true if it has an element. */
  expanded?: boolean | readonly unknown[] | null;
  /** Always shows the content, even if `data` is empty or still loading. */
  isStatic?: boolean;
  /** A heading above the section. */
  tituloSecao?: string;
}

/** A section in the university's colours. A press on its title opens or closes it. */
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
  const [isOpen, setIsOpen] = useState(Array.isArray(expanded) ? expanded.length > 0 : expanded === true);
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
        // The component library draws the arrow in the colour `onSurfaceVariant`. Here the arrow gets the title's
        // colour, which can be read on the section's background.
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

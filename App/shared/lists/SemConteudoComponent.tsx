import {memo} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {Spacing} from '@/theme/Spacing';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';

export interface SemConteudoProps {
  texto?: string;
  /** Another name for `texto`. If both are given, `texto` is shown. */
  text?: string;
  icon?: string;
  /** Another name for `icon`. If both are given, `icon` is shown. */
  icone?: string;
  exibirIcone?: boolean;
  /** Style of the icon, not of the text. */
  textProps?: StyleProp<TextStyle>;
  noPaddings?: boolean;
  /** The colour of the text and the icon, for a screen with a background colour of its own. */
  textColor?: string;
}

/** The message that is shown if there is nothing to list. */
export const SemConteudoComponent = memo(function SemConteudoComponent({
  texto,
  text,
  icon,
  icone,
  exibirIcone = true,
  textProps,
  noPaddings = false,
  textColor,
}: SemConteudoProps) {
  return (
    <View style={[styles.row, !noPaddings && Spacing.ptb(2)]}>
      {exibirIcone && (
        <SharedIconComponent
          type="MaterialCommunityIcons"
          name={icon || icone || 'information'}
          color={textColor ?? Colors.dustyGray}
          style={[textProps, Spacing.fontSize(3), Spacing.pr(1)]}
        />
      )}
      <SharedTextoCaptionComponent style={[styles.text, textColor && {color: textColor}]}>
        {texto || text || 'Sem informações a serem exibidas.'}
      </SharedTextoCaptionComponent>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {width: '100%', flexDirection: 'row', justifyContent: 'center', alignItems: 'center'},
  text: {flexShrink: 1},
});

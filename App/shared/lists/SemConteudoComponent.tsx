/*
 * Shows a centred row with an icon and a message for a place that has no content. The caller may
 * use either of two names for the text and for the icon, and both have a default.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {Spacing} from '@/theme/Spacing';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';

export interface SemConteudoProps {
  /**
   * Wins over `text`; an empty string counts as missing.
   */
  texto?: string;
  text?: string;
  /**
   * Wins over `icone` in the same way.
   */
  icon?: string;
  icone?: string;
  exibirIcone?: boolean;
  /** Styles the icon, not the text. */
  textProps?: StyleProp<TextStyle>;
  noPaddings?: boolean;
  /**
   * Colours both icon and text; without it only the icon gets a colour here.
   */
  textColor?: string;
}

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

/**
 * Shrinking lets a long text wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: {width: '100%', flexDirection: 'row', justifyContent: 'center', alignItems: 'center'},
  text: {flexShrink: 1},
});

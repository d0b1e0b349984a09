/*
 * Shows a bold label followed by its value on one text line. The colour given applies to the
 * value, while the label keeps the theme's normal text colour.
 */
import type {ReactNode} from 'react';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  /** With its colon. */
  rotulo: string;
  /**
   * Passed through smallTextColor with the theme's colours before use; charcoal if left out.
   */
  cor?: string;
  children: ReactNode;
}

export function Rotulado({rotulo, cor = Colors.charcoal, children}: Props) {
  const {colors} = useTemaService();
  return (
    <SharedTextoSpanComponent style={{color: smallTextColor(cor, colors)}}>
      <SharedTextoSpanComponent fontFamily={Fonts.type.robotoBold} style={{color: colors.onSurface}}>
        {rotulo}
      </SharedTextoSpanComponent>{' '}
      {children}
    </SharedTextoSpanComponent>
  );
}

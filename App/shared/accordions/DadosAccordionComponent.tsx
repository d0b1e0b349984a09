import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Borders} from '../../theme/Borders';
import {Colors} from '../../theme/Colors';
import {Fonts} from '../../theme/Fonts';
import {moderateScale} from '../../theme/moderateScale';
import {useTemaService} from '../../theme/useTemaService';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {SharedActivityIndicatorComponent} from '../lists/SharedActivityIndicatorComponent';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';

export interface DadosAccordion {
  renderAccordionContent?: () => ReactNode;
  /** The content shows once this list holds something. */
  data?: readonly unknown[] | null;
  /** Without it a section loads until `data` is there at the start. */
  isFetching?: boolean;
  emptyMessage?: string;
  emptyIcon?: string;
}

/** What an open section shows of its data: that they load, that there are none, or the content. */
export function DadosAccordionComponent({
  renderAccordionContent,
  data,
  isFetching = data === undefined,
  emptyMessage,
  emptyIcon = 'local-library',
}: DadosAccordion) {
  const {colors} = useTemaService();
  if (!isFetching && data?.length) return renderAccordionContent?.();
  return (
    <View style={[styles.faixa, {backgroundColor: colors.surface}]}>
      {isFetching ? (
        <SharedActivityIndicatorComponent />
      ) : (
        <>
          <SharedIconComponent name={emptyIcon} color={Colors.dustyGray} />
          <SharedTextoSpanComponent flLegenda style={styles.vazio}>
            {emptyMessage}
          </SharedTextoSpanComponent>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  faixa: {
    ...Borders.borderTop,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 8,
    padding: 16,
  },
  vazio: {
    flexShrink: 1,
    fontFamily: Fonts.type.robotoBold,
    fontSize: moderateScale(Fonts.size.regular),
  },
});

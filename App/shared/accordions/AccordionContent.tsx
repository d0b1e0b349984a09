/*
 * Chooses what an open section shows: a spinner during loading, the given content once the list
 * has an entry, or else an icon with a message. CustomAccordionComponent hands its remaining props
 * to it.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Borders} from '@/theme/Borders';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {SharedActivityIndicatorComponent} from '../lists/SharedActivityIndicatorComponent';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';

export interface AccordionContentProps {
  renderAccordionContent?: () => ReactNode;
  /**
   * If left out, it follows from `data`: undefined means still loading, while null and an empty
   * list mean loaded with nothing to show.
   */
  data?: readonly unknown[] | null;
  isFetching?: boolean;
  emptyMessage?: string;
  emptyIcon?: string;
}

export function AccordionContent({
  renderAccordionContent,
  data,
  isFetching = data === undefined,
  emptyMessage,
  emptyIcon = 'local-library',
}: AccordionContentProps) {
  const {colors} = useTemaService();
  // Loading goes first, so an explicit true shows the spinner even over a filled list. With an
  // explicit false, undefined data leads to the empty message.
  if (!isFetching && data?.length) return renderAccordionContent?.();
  return (
    <View style={[styles.band, {backgroundColor: colors.surface}]}>
      {isFetching ? (
        <SharedActivityIndicatorComponent />
      ) : (
        <>
          <SharedIconComponent name={emptyIcon} color={Colors.dustyGray} />
          <SharedTextoSpanComponent isCaption style={styles.empty}>
            {emptyMessage}
          </SharedTextoSpanComponent>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    ...Borders.borderTop,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 8,
    padding: 16,
  },
  empty: {
    flexShrink: 1,
    fontFamily: Fonts.type.robotoBold,
    fontSize: moderateScale(Fonts.size.regular),
  },
});

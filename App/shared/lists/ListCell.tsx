import {type LayoutChangeEvent, View, type ViewProps} from 'react-native';

/**
 * Holds a row of a long list. The size of a row may arrive after the row has gone; the list looks for its place all the
 * same and would end the app. Remove when FlashList ignores such sizes.
 */
export function ListCell({onLayout, ...props}: ViewProps) {
  const reportLayout = (event: LayoutChangeEvent) => {
    try {
      onLayout?.(event);
    } catch {
      // The row is no more.
    }
  };
  return <View {...props} onLayout={reportLayout} />;
}

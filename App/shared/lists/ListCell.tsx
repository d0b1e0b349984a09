import {type LayoutChangeEvent, View, type ViewProps} from 'react-native';

/**
 * Contains one row of a long list. The phone may report the size of a row after the row has been removed. The list
 * then throws an error, which would end the app. Remove this component when FlashList ignores such reports.
 */
export function ListCell({onLayout, ...props}: ViewProps) {
  const reportLayout = (event: LayoutChangeEvent) => {
    try {
      onLayout?.(event);
    } catch {
      // The row has been removed, so its size doesn't matter.
    }
  };
  return <View {...props} onLayout={reportLayout} />;
}

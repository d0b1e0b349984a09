import {type LayoutChangeEvent, View, type ViewProps} from 'react-native';

/** FlashList throws, and so ends the app, if a removed row reports its size. Remove this when that changes. */
export function ListCell({onLayout, ...props}: ViewProps) {
  const reportLayout = (event: LayoutChangeEvent) => {
    try {
      onLayout?.(event);
    } catch {
      // The size of a removed row doesn't matter.
    }
  };
  return <View {...props} onLayout={reportLayout} />;
}

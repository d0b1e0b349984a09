import {lazy, Suspense} from 'react';
import {View} from 'react-native';

import type {HtmlContentProps} from './HtmlContent';

interface HtmlViewProps extends Pick<
  HtmlContentProps,
  'baseFontStyle' | 'containerStyle' | 'allowFontScaling' | 'typedBy'
> {
  html?: string | null;
}

// The renderer, and the typesetter with its fonts, load with the first text that needs them.
const HtmlContent = lazy(() => import('./HtmlContent'));
const HtmlContentWithFormulas = lazy(() => import('./HtmlContentWithFormulas'));

/** Draws HTML of a back end with the phone's own views: tables, pictures and formulas included. */
export function HtmlView({html: given, ...props}: HtmlViewProps) {
  // Some back ends write a text of digits as a number.
  const html = String(given ?? '');
  const Content = /!@|\\\[|<(\w+:)?math/i.test(html) ? HtmlContentWithFormulas : HtmlContent;
  return (
    <View style={FILL}>
      {Boolean(html) && (
        <Suspense fallback={null}>
          <Content {...props} html={html} />
        </Suspense>
      )}
    </View>
  );
}

// Android can crash while it moves a screen with a web view, and a table is one, unless its parent is translucent.
const FILL = {flex: 1, opacity: 0.99};

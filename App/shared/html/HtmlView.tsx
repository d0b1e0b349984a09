import {lazy, Suspense} from 'react';
import {View} from 'react-native';

import {ErrorBoundary} from '../screens/ErrorBoundary';
import type {HtmlContentProps} from './HtmlContent';

interface HtmlViewProps extends Pick<
  HtmlContentProps,
  'baseFontStyle' | 'containerStyle' | 'allowFontScaling' | 'typedBy'
> {
  html?: string | null;
}

// The renderer and the typesetter for formulas are large, so each is loaded when the first text needs it.
const HtmlContent = lazy(() => import('./HtmlContent'));
const HtmlContentWithFormulas = lazy(() => import('./HtmlContentWithFormulas'));

/** Pass `typedBy` if a person has typed the text: it may be plain text, and a "<" in it shows as typed. */
export function HtmlView({html: given, ...props}: HtmlViewProps) {
  // Some servers send a text that consists of digits as a number.
  const html = String(given ?? '');
  const Content = /!@|\\\[|<(\w+:)?math/i.test(html) ? HtmlContentWithFormulas : HtmlContent;
  return (
    <View style={FILL}>
      {Boolean(html) && (
        <ErrorBoundary key={html}>
          <Suspense fallback={null}>
            <Content {...props} html={html} />
          </Suspense>
        </ErrorBoundary>
      )}
    </View>
  );
}

// Android can crash while a table's web view moves with its screen, unless its parent is a bit transparent.
const FILL = {flex: 1, opacity: 0.99};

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

// The renderer, and the typesetter for formulas with its fonts, are large. Each is loaded when the first text needs
// it.
const HtmlContent = lazy(() => import('./HtmlContent'));
const HtmlContentWithFormulas = lazy(() => import('./HtmlContentWithFormulas'));

/**
 * Shows HTML that comes from a server.
 *
 * 1. `prepareHtml` removes scripts, and adapts sizes, lists and colours to the phone.
 * 2. Texts and pictures are drawn with the phone's own views, and formulas as SVG. Tables, videos and embedded pages
 *    are drawn by a web view.
 * 3. A press on a link opens it outside the app. A press on a picture enlarges it.
 *
 * If a person has typed the text, pass `typedBy`. The text may then be plain text, and a "<" in it is shown as typed.
 */
export function HtmlView({html: given, ...props}: HtmlViewProps) {
  // Converts to a text first, because some servers send a text that consists of digits as a number.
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

// The text may contain a table, which a web view draws. Android can crash while a web view moves together with its
// screen. That doesn't happen if the web view's parent is slightly transparent.
const FILL = {flex: 1, opacity: 0.99};

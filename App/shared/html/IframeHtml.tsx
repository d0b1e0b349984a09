/*
 * Shows an embedded page in a web view, within a page that `embeddedPage` builds around its
 * address. In an option that a touch would choose, the frame lets touches through.
 */
import type {CustomRendererProps, TNode} from '@native-html/render';
import {useMemo} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {useSurroundingChoice} from '../buttons/SurroundingChoice';
import {embeddedPage} from '../web/embeddedPage';
import {WebFrame} from '../web/WebFrame';

/**
 * Taken off the window's width: 360 leaves 336. In a narrower parent, `maxWidth` limits the frame
 * further.
 */
const MARGINS = 24;
/**
 * Refuses each navigation that the web view asks about.
 */
const stays = () => false;

export function IframeHtml({tnode}: CustomRendererProps<TNode>) {
  const {width} = useWindowDimensions();
  const {src} = tnode.attributes;
  return (
    <View pointerEvents={useSurroundingChoice() ? 'none' : 'auto'}>
      <WebFrame
        source={useMemo(() => embeddedPage(src), [src])}
        onShouldStartLoadWithRequest={stays}
        style={[styles.frame, {width: width - MARGINS}]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {height: 200, maxWidth: '100%', borderWidth: 0, opacity: 0.99, backgroundColor: Colors.white},
});

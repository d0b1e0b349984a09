import type {CustomRendererProps, TNode} from '@native-html/render';
import {StyleSheet, useWindowDimensions} from 'react-native';

import {Colors} from '../../theme/Colors';
import {WebFrame} from '../web/WebFrame';

const MARGINS = 24;

export function IframeHtml({tnode}: CustomRendererProps<TNode>) {
  const {width} = useWindowDimensions();
  return <WebFrame source={{uri: tnode.attributes.src}} style={[styles.frame, {width: width - MARGINS}]} />;
}

const styles = StyleSheet.create({
  frame: {height: 200, maxWidth: '100%', borderWidth: 0, opacity: 0.99, backgroundColor: Colors.white},
});

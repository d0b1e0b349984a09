/*
 * Turns a table's node back into HTML and lets a web view draw it. The script in the page reports
 * back by message: a height resizes the view, a link is opened outside it.
 */
import type {CustomRendererProps, TNode} from '@native-html/render';
import {DomUtils} from 'htmlparser2';
import {useMemo, useState} from 'react';

import {links} from '../../core/platform/links';
import {useTemaService} from '../../theme/useTemaService';
import {WebFrame} from '../web/WebFrame';
import {TABLE_SCRIPT, type TableMessage, tablePage} from './tablePage';

/**
 * Holds until the page has reported how high it is.
 */
const FIRST_HEIGHT = 200;

/** A table keeps its merged cells and widths: a web view draws it, as high as it comes out. */
export function TabelaHtml({tnode}: CustomRendererProps<TNode>) {
  const {colors} = useTemaService();
  const [height, setHeight] = useState(FIRST_HEIGHT);
  const {domNode} = tnode;
  // Memoised, so a new height doesn't build the page again.
  const html = useMemo(
    () => tablePage(domNode ? DomUtils.getOuterHTML(domNode) : '', colors),
    [domNode, colors],
  );
  return (
    <WebFrame
      source={useMemo(() => ({html}), [html])}
      script={TABLE_SCRIPT}
      onMessage={message => {
        const {height: content, link}: TableMessage = JSON.parse(message);
        // A message without a height, or with 0, leaves the last one.
        if (content) setHeight(content);
        if (link) void links.open(link);
      }}
      style={{height, opacity: 0.99, backgroundColor: 'transparent'}}
      flSemAceleracao
    />
  );
}

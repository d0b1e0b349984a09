/*
 * Draws a table in a web view, which starts at a fixed height and gets its real one from a message
 * of the page's script. Messages also report touches and links. Script and handler share a key,
 * and a message that doesn't begin with it is ignored.
 */
import type {CustomRendererProps, TNode} from '@native-html/render';
import {DomUtils} from 'htmlparser2';
import {useMemo, useState} from 'react';

import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useTemaService} from '@/theme/useTemaService';
import {useSurroundingChoice} from '../buttons/SurroundingChoice';
import {WebFrame} from '../web/WebFrame';
import {type TableMessage, tablePage, tableScript} from './tablePage';

const FIRST_HEIGHT = 200;
const stays = () => false;

/** A web view supports merged cells and column widths. It also shows `svg`, `video` and `audio`. */
export function TableHtml({tnode}: CustomRendererProps<TNode>) {
  const {colors} = useTemaService();
  const [height, setHeight] = useState(FIRST_HEIGHT);
  // Made once per table: a new key at each render would no longer match the script that already
  // runs in the page.
  const [key] = useState(() => String(Math.random()));
  // Set while the table stands in an option that a touch can choose; a touch then counts for the
  // option and its link isn't opened.
  const choose = useSurroundingChoice();
  const {domNode, styles} = tnode;
  // The theme's text colour may be unreadable in a box with a background of its own.
  const color = String(styles.nativeTextFlow.color);
  const html = useMemo(
    () => tablePage(domNode ? DomUtils.getOuterHTML(domNode) : '', color, colors),
    [domNode, color, colors],
  );
  return (
    <WebFrame
      source={useMemo(() => ({html, baseUrl: EnvironmentConfig.baseURLApp}), [html])}
      script={tableScript(key)}
      onMessage={message => {
        // Comes before the parsing, since other messages needn't be JSON.
        if (!message.startsWith(key)) return;
        const {height: content, isTouch, link}: TableMessage = JSON.parse(message.slice(key.length));
        if (content) setHeight(content);
        if (isTouch && choose) choose();
        else if (link) void links.open(link);
      }}
      onShouldStartLoadWithRequest={stays}
      style={{height, opacity: 0.99, backgroundColor: 'transparent'}}
    />
  );
}

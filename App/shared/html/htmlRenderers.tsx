import type {CustomRendererProps, CustomTagRendererRecord, TNode} from '@native-html/render';
import {View} from 'react-native';

import {moderateScale} from '@/theme/moderateScale';
import {FormulaHtml} from './FormulaHtml';
import {DISPLAYED} from './formulas';
import {IframeHtml} from './IframeHtml';
import {ImageHTML} from './ImageHTML';
import {TableHtml} from './TableHtml';

type Renderer = (props: CustomRendererProps<TNode>) => React.JSX.Element;

/**
 * Returns the renderer for `sup` or `sub`, which moves a text up or down within its line. The text gets a view of its
 * own, because on Android only a view can be moved out of the line. A block isn't moved, because it would cover the
 * text above.
 */
function shifted(translateY: number): Renderer {
  return function Shifted({TDefaultRenderer, ...props}) {
    return (
      <View style={props.tnode.type !== 'block' && {transform: [{translateY}]}}>
        <TDefaultRenderer
          {...props}
          style={[props.style, {fontSize: moderateScale(10), lineHeight: moderateScale(12)}]}
        />
      </View>
    );
  };
}

export const htmlRenderers = {
  table: TableHtml,
  svg: TableHtml,
  video: TableHtml,
  audio: TableHtml,
  iframe: IframeHtml,
  img: ImageHTML,
  mathjax: FormulaHtml,
  [DISPLAYED]: FormulaHtml,
  sub: shifted(moderateScale(10)),
  sup: shifted(-moderateScale(10)),
} as unknown as CustomTagRendererRecord;

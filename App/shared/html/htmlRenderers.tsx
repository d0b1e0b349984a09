import type {CustomRendererProps, CustomTagRendererRecord, TNode} from '@native-html/render';
import {View} from 'react-native';

import {moderateScale} from '@/theme/moderateScale';
import {FormulaHtml} from './FormulaHtml';
import {DISPLAYED} from './formulas';
import {IframeHtml} from './IframeHtml';
import {ImageHTML} from './ImageHTML';
import {TableHtml} from './TableHtml';

type Renderer = (props: CustomRendererProps<TNode>) => React.JSX.Element;

/** On Android only a view can be moved out of its line, not a text. */
function shifted(translateY: number): Renderer {
  return function Shifted({TDefaultRenderer, ...props}) {
    return (
      // A moved block would cover the text above it.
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

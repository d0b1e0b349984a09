import type {CustomRendererProps, CustomTagRendererRecord, TNode} from '@native-html/render';
import {View} from 'react-native';

import {moderateScale} from '@/theme/moderateScale';
import {FormulaHtml} from './FormulaHtml';
import {DISPLAYED} from './formulas';
import {IframeHtml} from './IframeHtml';
import {ImageHTML} from './ImageHTML';
import {RAISED} from './keepContent';
import {parentsOf} from './parentsOf';
import {TableHtml} from './TableHtml';

type Renderer = (props: CustomRendererProps<TNode>) => React.JSX.Element;

/** On Android only a view can be moved out of its line, not a text. */
function shifted(translateY: number): Renderer {
  return function Shifted({TDefaultRenderer, ...props}) {
    const {type, domNode} = props.tnode;
    // Moved as far again, the 3 of "e^(x^3)" would touch the line above.
    const isNested = domNode && parentsOf(domNode).some(({name}) => RAISED.test(name));
    return (
      // A moved block would cover the text above it.
      <View style={type !== 'block' && {transform: [{translateY: isNested ? translateY / 2 : translateY}]}}>
        <TDefaultRenderer {...props} />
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

import {
  type CustomRendererProps,
  type CustomTagRendererRecord,
  defaultHTMLElementModels,
  HTMLContentModel,
  HTMLElementModel,
  type TNode,
} from '@native-html/render';
import {View} from 'react-native';

import {moderateScale} from '../../theme/moderateScale';
import {FormulaHtml} from './FormulaHtml';
import {DISPLAYED} from './formulas';
import {IframeHtml} from './IframeHtml';
import {ImageHTML} from './ImageHTML';
import {TabelaHtml} from './TabelaHtml';

const model = (tagName: string, contentModel: HTMLContentModel) =>
  HTMLElementModel.fromCustomModel({tagName, contentModel});

export const elementModels = {
  textformat: model('textformat', HTMLContentModel.block),
  font: model('font', HTMLContentModel.block),
  mathjax: model('mathjax', HTMLContentModel.textual),
  [DISPLAYED]: model(DISPLAYED, HTMLContentModel.block),
  iframe: defaultHTMLElementModels.iframe.extend({contentModel: HTMLContentModel.block}),
};

type Renderer = (props: CustomRendererProps<TNode>) => React.JSX.Element;

/** Text can't leave its line on Android, a view within it can. */
function shifted(translateY: number): Renderer {
  return function Shifted({TDefaultRenderer, ...props}) {
    return (
      <View style={{transform: [{translateY}]}}>
        <TDefaultRenderer
          {...props}
          style={[props.style, {fontSize: moderateScale(10), lineHeight: moderateScale(12)}]}
        />
      </View>
    );
  };
}

export const htmlRenderers = {
  table: TabelaHtml,
  iframe: IframeHtml,
  img: ImageHTML,
  mathjax: FormulaHtml,
  [DISPLAYED]: FormulaHtml,
  sub: shifted(moderateScale(10)),
  sup: shifted(-moderateScale(10)),
} as unknown as CustomTagRendererRecord;

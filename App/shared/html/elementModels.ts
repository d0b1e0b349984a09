import {defaultHTMLElementModels, HTMLContentModel, HTMLElementModel} from '@native-html/render';

import {channelsOf, lightnessOf} from '../../theme/lightness';
import {attributeColor} from './attributeColor';
import {DISPLAYED} from './formulas';

const model = (tagName: string, contentModel: HTMLContentModel) =>
  HTMLElementModel.fromCustomModel({tagName, contentModel});

const {iframe, table, svg, video, audio} = defaultHTMLElementModels;
// The renderer would take blanks out of what an element holds: "10 <font>20</font>" would be 1020.
const drawnByBrowser = {contentModel: HTMLContentModel.block, isOpaque: true};

/** Old editors colour a word so, and a question asks for the one in red. A light one may lack its dark ground here. */
function fontColor(attribute: string) {
  const color = attributeColor(attribute);
  const channels = channelsOf(color);
  return channels && lightnessOf(channels) < 0.5 ? {color} : null;
}

/** What the renderer draws beyond its own elements. */
export const elementModels = {
  textformat: model('textformat', HTMLContentModel.block),
  font: model('font', HTMLContentModel.mixed).extend({
    getMixedUAStyles: ({attributes}) => fontColor(attributes.color),
  }),
  math: model('math', HTMLContentModel.textual),
  mathjax: model('mathjax', HTMLContentModel.textual),
  [DISPLAYED]: model(DISPLAYED, HTMLContentModel.block),
  iframe: iframe.extend({contentModel: HTMLContentModel.block}),
  table: table.extend(drawnByBrowser),
  svg: svg.extend(drawnByBrowser),
  video: video.extend(drawnByBrowser),
  audio: audio.extend(drawnByBrowser),
};

const models: Record<string, {contentModel?: HTMLContentModel} | undefined> = {
  ...defaultHTMLElementModels,
  ...elementModels,
};

const contentModel = (name: string) => models[name]?.contentModel ?? HTMLContentModel.none;

/** Whether the renderer draws an element. It drops all others, with what they hold. */
export const isDrawn = (name: string): boolean => contentModel(name) !== HTMLContentModel.none;

/** Whether it stands on lines of its own. */
export const isBlock = (name: string): boolean => contentModel(name) === HTMLContentModel.block;

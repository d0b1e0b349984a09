import {defaultHTMLElementModels, HTMLContentModel, HTMLElementModel} from '@native-html/render';

import {channelsOf, lightnessOf} from '@/theme/lightness';
import {attributeColor} from './attributeColor';
import {DISPLAYED} from './formulas';

const model = (tagName: string, contentModel: HTMLContentModel) =>
  HTMLElementModel.fromCustomModel({tagName, contentModel});

const {iframe, table, svg, video, audio} = defaultHTMLElementModels;
// For elements that a web view draws. `isOpaque` keeps the renderer from changing their content. Otherwise the
// renderer would remove spaces, and "10 <font>20</font>" in a table would become "1020".
const drawnByBrowser = {contentModel: HTMLContentModel.block, isOpaque: true};

/**
 * Returns the style for a `font` element's colour. Old editors colour words in this way, and a question may ask for
 * the word in red. A light colour is ignored, because the dark background that it was meant for may be missing here.
 */
function fontColor(attribute: string) {
  const color = attributeColor(attribute);
  const channels = channelsOf(color);
  return channels && lightnessOf(channels) < 0.5 ? {color} : null;
}

/** The elements that the renderer doesn't know, or should treat in another way than usual. */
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

/** Tells whether the renderer draws an element. The renderer drops all other elements together with their content. */
export const isDrawn = (name: string): boolean => contentModel(name) !== HTMLContentModel.none;

/** Tells whether an element begins on a new line. */
export const isBlock = (name: string): boolean => contentModel(name) === HTMLContentModel.block;

/*
 * Tells the renderer how to lay out tags that it lacks or that are drawn in a special way, and
 * answers questions about any tag from the same models. The custom models lie over the library's
 * defaults, so `isDrawn` and `isBlock` agree with the overrides. `keepContent` relies on `isDrawn`
 * to rename elements before they would be dropped, and `keepAllowed` chooses between `div` and
 * `span` by `isBlock`.
 */
import {defaultHTMLElementModels, HTMLContentModel, HTMLElementModel} from '@native-html/render';

import {channelsOf, lightnessOf} from '@/theme/lightness';
import {attributeColor} from './attributeColor';
import {DISPLAYED} from './formulas';

const model = (tagName: string, contentModel: HTMLContentModel) =>
  HTMLElementModel.fromCustomModel({tagName, contentModel});

const {iframe, table, svg, video, audio} = defaultHTMLElementModels;
// `isOpaque` keeps the renderer from removing spaces: "10 <font>20</font>" in a table would become "1020".
const drawnByBrowser = {contentModel: HTMLContentModel.block, isOpaque: true};

/** Ignores light colours, because the dark background that they were meant for may be missing here. */
function fontColor(attribute: string) {
  const color = attributeColor(attribute);
  const channels = channelsOf(color);
  // Null adds no style, which is also the result for a colour whose channels can't be read.
  return channels && lightnessOf(channels) < 0.5 ? {color} : null;
}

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

/**
 * The order matters: the later spread replaces the defaults of the same name, such as `table`.
 */
const models: Record<string, {contentModel?: HTMLContentModel} | undefined> = {
  ...defaultHTMLElementModels,
  ...elementModels,
};

/**
 * An unknown tag counts as `none`, and so does "constructor", since the function found there has
 * no `contentModel`.
 */
const contentModel = (name: string) => models[name]?.contentModel ?? HTMLContentModel.none;

export const isDrawn = (name: string): boolean => contentModel(name) !== HTMLContentModel.none;

export const isBlock = (name: string): boolean => contentModel(name) === HTMLContentModel.block;

/*
 * Gives each element a text colour that can be read on its background. The elements come in
 * document order, so a parent's colours are known before its children need them. For each one, the
 * background is settled first, then the text colour is judged against it, changes are written to
 * its style, and the pair is stored for its children.
 */
import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';
import {processColor} from 'react-native';

import {colorOn} from '@/theme/colorOn';
import {Colors} from '@/theme/Colors';
import {channelsOf, lightnessOf} from '@/theme/lightness';
import {lighten} from '@/theme/readableColor';
import {attributeColor} from './attributeColor';
import {readStyle, type Style, writeStyle} from './style';

export interface TextColors {
  background: string;
  text: string;
  link: string;
}

/**
 * An `svg` starts from these, whatever surrounds it.
 */
const BLACK_ON_WHITE = {background: Colors.white, text: Colors.black};
const MARKED = {background: 'yellow', text: Colors.black};

const BACKGROUND = /^background(-color)?$/;
/**
 * Cuts from the address onwards, so that words in it don't count as colours.
 */
const IMAGE = /url\(.*/i;
/**
 * Also matches words such as "no-repeat"; `isOpaque` sorts them out later.
 */
const COLOR = /(?:rgb|hsl)a?\([^()]*\)|#?[\w-]+/gi;

const MIN_CONTRAST = 4.5;
// Less saturated colours count as black or grey. They mark nothing, so the text may get another colour.
const MIN_SATURATION = 0.4;

/**
 * Order doesn't matter, as the two are sorted by lightness. Black on white gives 1.05 / 0.05 = 21.
 */
function isReadable({background, text}: Omit<TextColors, 'link'>): boolean {
  const [darker, lighter] = [background, text]
    .map(color => lightnessOf(channelsOf(color) ?? []))
    .sort((one, other) => one - other);
  return (lighter + 0.05) / (darker + 0.05) >= MIN_CONTRAST;
}

/**
 * For `#000080` the channels span 128, more than 0.4 × 128 = 51.2, so it is lightened. `#333333`
 * spans 0 and gives undefined, as does a colour without channels.
 */
function lightened(color: string): string | undefined {
  const channels = channelsOf(color) ?? [];
  const [lowest, highest] = [Math.min(...channels), Math.max(...channels)];
  return highest - lowest > highest * MIN_SATURATION ? lighten(channels) : undefined;
}

/**
 * The top eight bits are the alpha, and `>>>` keeps them positive. An alpha of 0.5 becomes 128 and
 * just counts as opaque; a word that is no colour gives no number.
 */
const isOpaque = (color: string) => {
  const value = processColor(color);
  return typeof value === 'number' && value >>> 24 > 127;
};

function backgroundOf({attribs}: Element, style: Style): string | undefined {
  const declared = [...style.keys()].filter(name => BACKGROUND.test(name)).map(name => style.get(name) ?? '');
  const colors = [attributeColor(attribs.bgcolor), ...declared].flatMap(
    value => value.replace(IMAGE, '').match(COLOR) ?? [],
  );
  // The last one wins, so a style beats `bgcolor`. From "gray url(a.png)" only "gray" is left,
  // which is then set as `background-color`.
  const background = colors.filter(isOpaque).pop();
  // The renderer ignores a `background` that also contains other things, such as a picture.
  if (background && !declared.includes(background)) style.set('background-color', background);
  return background;
}

/**
 * Undefined means that the element has no usable colour of its own, and the caller has to choose
 * one.
 */
function textColorOf({name, attribs}: Element, style: Style, background: string): string | undefined {
  const declared = style.get('color') ?? attributeColor(attribs.color);
  if (!declared) return undefined;
  const text = channelsOf(declared) && declared;
  // On a light background the author's colour stays, even with little contrast.
  if (text && colorOn(background) === Colors.black) return text;
  if (text && isReadable({background, text})) {
    // In the `color` attribute of a `font` element, `fontColor` would ignore a light colour.
    style.set('color', text);
    return text;
  }
  // Both places must be cleared, or the attribute would bring the rejected colour back.
  if (name === 'font') delete attribs.color;
  style.delete('color');
  const lighter = text && lightened(text);
  if (lighter) style.set('color', lighter);
  return lighter;
}

/** Texts pasted from other programs declare dark colours for white paper, or backgrounds of their own. */
export function adjustColors(document: Document, {link, ...surrounding}: TextColors): void {
  // Keyed by node. Elements at the top have no entry for their parent and start from
  // `surrounding`.
  const colors = new Map<unknown, typeof surrounding>();
  for (const element of DomUtils.getElementsByTagName('*', document)) {
    const {name, parent} = element;
    let style = readStyle(element);
    let inherited = colors.get(parent) ?? surrounding;
    if (name === 'mark') inherited = MARKED;
    if (name === 'svg') {
      inherited = BLACK_ON_WHITE;
      // Later entries replace earlier ones, so the drawing's own declarations win over these
      // defaults.
      style = new Map([['background-color', inherited.background], ['color', inherited.text], ...style]);
    }
    const background = backgroundOf(element, style) ?? inherited.background;
    let text = textColorOf(element, style, background);
    if (!text) {
      text = name === 'a' ? link : inherited.text;
      // An unchanged pair was settled further up and isn't judged again. White text that comes
      // into a white box has a contrast of 1, so it turns black here.
      if (
        (background !== inherited.background || text !== inherited.text) &&
        !isReadable({background, text})
      ) {
        text = colorOn(background);
        style.set('color', text);
      }
    }
    writeStyle(element, style);
    // Stored even if nothing changed, because children look only at their direct parent.
    colors.set(element, {background, text});
  }
}

/*
 * Walks the elements in document order and settles a pair of ground and text colour for each,
 * starting from the parent's pair in a map. The ground comes first, because `textoDe` judges a
 * declared colour against it. Where that yields no colour, the inherited or link colour is tried,
 * and `corSobre` replaces it if the contrast is too low. Changes are written into the elements'
 * own `style`.
 */
import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';
import {processColor} from 'react-native';

import {canaisDe, claridadeDe} from '../../theme/claridade';
import {Colors} from '../../theme/Colors';
import {clarear} from '../../theme/corLegivel';
import {corSobre} from '../../theme/corSobre';
import {corDoAtributo} from './corDoAtributo';

interface Cores {
  fundo: string;
  texto: string;
}

const DA_TELA: Cores = {fundo: Colors.dark.surface, texto: Colors.dark.onSurface};
const PRETO_NO_BRANCO: Cores = {fundo: Colors.white, texto: Colors.black};
const MARCADO: Cores = {fundo: 'yellow', texto: Colors.black};

/**
 * Anchored at the start or a ";", so that the end of "background-color" isn't taken for `color`.
 */
const TEXTO = /(^|;)\s*color\s*:([^;]*)/gi;
const FUNDO = /(?:^|;)\s*background(?:-color)?\s*:([^;]*)/gi;
const IMAGEM = /url\(.*/i;
/**
 * Functions come first, which keeps "rgb(1, 2, 3)" in one piece. Words such as "no-repeat" match
 * too, until `solida` drops them.
 */
const COR = /(?:rgb|hsl)a?\([^()]*\)|#?[\w-]+/gi;

const CONTRASTE = 4.5;
// Below it a colour is a sort of black or grey, and says nothing.
const SATURACAO = 0.4;

function leSe({fundo, texto}: Cores): boolean {
  const [escura, clara] = [fundo, texto]
    .map(cor => claridadeDe(canaisDe(cor) ?? []))
    .sort((uma, outra) => uma - outra);
  // Lightnesses of 0.5 and 0.05 give 0.55 / 0.1 = 5.5, which passes; 0.3 and 0.05 give 3.5, which
  // fails.
  return (clara + 0.05) / (escura + 0.05) >= CONTRASTE;
}

/** As light as it must be; nothing for black and greys. */
function clareada(cor: string): string | undefined {
  const canais = canaisDe(cor) ?? [];
  const [menor, maior] = [Math.min(...canais), Math.max(...canais)];
  // Without channels both sides are -Infinity, so an unreadable colour gives undefined.
  return maior - menor > maior * SATURACAO ? clarear(canais) : undefined;
}

const solida = (cor: string) => {
  const valor = processColor(cor);
  // The top byte is the alpha: from 128 on a colour counts as a ground, while "transparent" has 0.
  return typeof valor === 'number' && valor >>> 24 > 127;
};

function mudarEstilo({attribs}: Element, propriedade: string) {
  attribs.style = `${attribs.style ?? ''};${propriedade}`;
}

/** The renderer knows a ground only where nothing but its colour is told. */
function fundoDe(element: Element): string | undefined {
  const {bgcolor, style = ''} = element.attribs;
  const declarados = [...style.matchAll(FUNDO)].map(([, valor]) => valor.trim());
  const cores = [corDoAtributo(bgcolor), ...declarados].flatMap(
    valor => valor.replace(IMAGEM, '').match(COR) ?? [],
  );
  // The last one wins, so a colour in `style` beats `bgcolor`.
  const fundo = cores.filter(solida).pop();
  if (fundo && !declarados.includes(fundo)) mudarEstilo(element, `background-color:${fundo}`);
  return fundo;
}

/** The colour of an element's text, which is changed where nobody could read it on the dark ground. */
function textoDe(element: Element, fundo: string): string | undefined {
  const {name, attribs} = element;
  const {style = ''} = attribs;
  const declarada = [...style.matchAll(TEXTO)].pop()?.[2].trim() ?? corDoAtributo(attribs.color);
  if (!declarada) return undefined;
  const texto = canaisDe(declarada) && declarada;
  if (texto && (corSobre(fundo) === Colors.black || leSe({fundo, texto}))) return texto;
  if (name === 'font') delete attribs.color;
  // `$1` puts back the ";" that the pattern consumed, or the neighbouring declarations would run
  // together.
  if (style) attribs.style = style.replace(TEXTO, '$1');
  const clara = texto && clareada(texto);
  if (clara) mudarEstilo(element, `color:${clara}`);
  return clara;
}

/** Texts are pasted in black and on white: on the dark ground neither could be read. */
export function coresNoEscuro(document: Document): void {
  const cores = new Map<unknown, Cores>();
  for (const element of DomUtils.getElementsByTagName('*', document) as Element[]) {
    const {name, attribs, parent} = element;
    let herdadas = cores.get(parent) ?? DA_TELA;
    if (name === 'mark') herdadas = MARCADO;
    if (name === 'svg') {
      herdadas = PRETO_NO_BRANCO;
      // Put in front, so that the element's own declarations, which come later, still win.
      attribs.style = `background-color:#fff;color:#000;${attribs.style ?? ''}`;
    }
    const fundo = fundoDe(element) ?? herdadas.fundo;
    let texto = textoDe(element, fundo);
    if (!texto) {
      texto = name === 'a' && attribs.href ? Colors.dark.secondary : herdadas.texto;
      // An unchanged pair needs no check and no style of its own.
      if ((fundo !== herdadas.fundo || texto !== herdadas.texto) && !leSe({fundo, texto})) {
        texto = corSobre(fundo);
        mudarEstilo(element, `color:${texto}`);
      }
    }
    // Stored even if nothing changed, or the children would fall back to the screen's colours.
    cores.set(element, {fundo, texto});
  }
}

import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';
import {processColor} from 'react-native';

import {canaisDe, claridadeDe} from '../../theme/claridade';
import {Colors} from '../../theme/Colors';
import {clarear} from '../../theme/corLegivel';
import {corSobre} from '../../theme/corSobre';
import {corDoAtributo} from './corDoAtributo';
import {type Estilo, gravarEstilo, lerEstilo} from './estilo';

/** Of the place where a text stands. */
export interface Cores {
  fundo: string;
  texto: string;
  link: string;
}

const PRETO_NO_BRANCO = {fundo: Colors.white, texto: Colors.black};
const MARCADO = {fundo: 'yellow', texto: Colors.black};

const FUNDO = /^background(-color)?$/;
const IMAGEM = /url\(.*/i;
const COR = /(?:rgb|hsl)a?\([^()]*\)|#?[\w-]+/gi;

const CONTRASTE = 4.5;
// Below it a colour is a sort of black or grey, and says nothing.
const SATURACAO = 0.4;

function leSe({fundo, texto}: Omit<Cores, 'link'>): boolean {
  const [escura, clara] = [fundo, texto]
    .map(cor => claridadeDe(canaisDe(cor) ?? []))
    .sort((uma, outra) => uma - outra);
  return (clara + 0.05) / (escura + 0.05) >= CONTRASTE;
}

/** As light as it must be; nothing for black and greys. */
function clareada(cor: string): string | undefined {
  const canais = canaisDe(cor) ?? [];
  const [menor, maior] = [Math.min(...canais), Math.max(...canais)];
  return maior - menor > maior * SATURACAO ? clarear(canais) : undefined;
}

const solida = (cor: string) => {
  const valor = processColor(cor);
  return typeof valor === 'number' && valor >>> 24 > 127;
};

/** The renderer knows a ground only where nothing but its colour is told. */
function fundoDe({attribs}: Element, estilo: Estilo): string | undefined {
  const declarados = [...estilo.keys()].filter(nome => FUNDO.test(nome)).map(nome => estilo.get(nome) ?? '');
  const cores = [corDoAtributo(attribs.bgcolor), ...declarados].flatMap(
    valor => valor.replace(IMAGEM, '').match(COR) ?? [],
  );
  const fundo = cores.filter(solida).pop();
  if (fundo && !declarados.includes(fundo)) estilo.set('background-color', fundo);
  return fundo;
}

/** The colour of an element's text, which is changed where nobody could read it on a dark ground. */
function textoDe({name, attribs}: Element, estilo: Estilo, fundo: string): string | undefined {
  const declarada = estilo.get('color') ?? corDoAtributo(attribs.color);
  if (!declarada) return undefined;
  const texto = canaisDe(declarada) && declarada;
  if (texto && corSobre(fundo) === Colors.black) return texto;
  if (texto && leSe({fundo, texto})) {
    // The renderer takes only dark ones from an attribute.
    estilo.set('color', texto);
    return texto;
  }
  if (name === 'font') delete attribs.color;
  estilo.delete('color');
  const clara = texto && clareada(texto);
  if (clara) estilo.set('color', clara);
  return clara;
}

/** Texts are pasted in black and on white, or in colours of their own: each must be read on the ground that it gets. */
export function ajustarCores(document: Document, {link, ...doLugar}: Cores): void {
  const cores = new Map<unknown, typeof doLugar>();
  for (const element of DomUtils.getElementsByTagName('*', document) as Element[]) {
    const {name, parent} = element;
    let estilo = lerEstilo(element);
    let herdadas = cores.get(parent) ?? doLugar;
    if (name === 'mark') herdadas = MARCADO;
    if (name === 'svg') {
      herdadas = PRETO_NO_BRANCO;
      estilo = new Map([['background-color', herdadas.fundo], ['color', herdadas.texto], ...estilo]);
    }
    const fundo = fundoDe(element, estilo) ?? herdadas.fundo;
    let texto = textoDe(element, estilo, fundo);
    if (!texto) {
      texto = name === 'a' ? link : herdadas.texto;
      if ((fundo !== herdadas.fundo || texto !== herdadas.texto) && !leSe({fundo, texto})) {
        texto = corSobre(fundo);
        estilo.set('color', texto);
      }
    }
    gravarEstilo(element, estilo);
    cores.set(element, {fundo, texto});
  }
}

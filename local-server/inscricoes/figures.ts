/*
 * Serves figures by name: one ending in .svg gets an icon drawn here, others a generated PNG.
 */
import {answer, type Answers} from '../call.ts';
import {noticePicture} from '../pictures.ts';

/**
 * Paths are drawn on a grid of 24, which the scale of 45 stretches to the view box: 24 × 45 =
 * 1080.
 */
const icone = (traco: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1080 1080"><path transform="scale(45)" d="${traco}"/></svg>`;
const icones: Record<string, string> = {
  diploma: icone('M12 3 1 9l11 6 9-4.9V17h2V9zM5 13.2v4L12 21l7-3.8v-4L12 17z'),
  relogio: icone('M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zm1 11h-2V6h2zm0 0 4 3-1 1.6-5-3.6z'),
};

export default {
  'GET /figuras/{nome}': ({params: {nome}}) => {
    const [titulo, tipo] = nome.split('.');
    return tipo === 'svg'
      ? answer(200, icones[titulo], {'Content-Type': 'image/svg+xml'})
      : answer(200, noticePicture(titulo), {'Content-Type': 'image/png'});
  },
} satisfies Answers;

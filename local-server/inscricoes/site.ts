import {answer, type Answers} from '../call.ts';
import {html, page} from '../page.ts';
import {noticePicture} from '../pictures.ts';

export default {
  'GET /': page('Inscrições Drovenalia'),
  /** A campaign that is over has no banner: the site shows a page in its place. */
  'GET /assets/images/features/norvel/banner/{nome}': ({params: {nome}}) =>
    nome === 'campanha-livres.webp'
      ? html(200, 'Inscrições Drovenalia')
      : answer(200, noticePicture(nome), {'Content-Type': 'image/png'}),
} satisfies Answers;

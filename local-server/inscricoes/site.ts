import {answer, type Answers} from '../call.ts';
import {html, page} from '../page.ts';
import {noticePicture} from '../pictures.ts';

export default {
  'GET /': page('Inscrições Drovenalia'),
  /** For a campaign that has ended, the university's site answers with an HTML page instead of a picture. */
  'GET /assets/images/features/norvel/banner/{nome}': ({params: {nome}}) =>
    nome === 'campanha-livres.webp'
      ? html(200, 'Inscrições Drovenalia')
      : answer(200, noticePicture(nome), {'Content-Type': 'image/png'}),
} satisfies Answers;

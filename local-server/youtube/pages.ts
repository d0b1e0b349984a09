import type {Answers} from '../call.ts';
import {videoPage} from '../page.ts';

export default {
  'GET /embed/{id}': videoPage('Vídeo do YouTube'),
} satisfies Answers;

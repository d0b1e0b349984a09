import type {Answers} from '../call.ts';
import {page} from '../page.ts';

export default {
  'GET /video/{id}': page('Vídeo da trilha'),
} satisfies Answers;

import type {Answers} from '../call.ts';
import {videoPage} from '../page.ts';

export default {
  'GET /video/{id}': videoPage('Vídeo da trilha'),
  'GET /video/{id}/{hash}': videoPage('Tutorial de estágio'),
} satisfies Answers;

/*
 * Serves the pictures of the freshman area, with or without a subfolder, through a single handler.
 */
import type {Answers, Handler} from '../call.ts';
import {storedPicture} from '../storedPicture.ts';

/**
 * Without a subfolder `pasta` is empty, and joining paths skips an empty part.
 */
const imagem: Handler = ({params: {pasta = '', arquivo}}) => storedPicture('espaco-calouro', pasta, arquivo);

export default {
  'GET /img/espaco-calouro/{arquivo}': imagem,
  'GET /img/espaco-calouro/{pasta}/{arquivo}': imagem,
} satisfies Answers;

/*
 * Serves lab pictures from one stored folder, whatever `pasta` the address names, and generates a
 * PDF for each requested `cartavia` document, titled with its file name.
 */
import {answer, type Answers} from '../call.ts';
import {pdf} from '../documents.ts';
import {storedPicture} from '../storedPicture.ts';

export default {
  'GET /img/laboratorios/{pasta}/{arquivo}': ({params}) => storedPicture('laboratorios', params.arquivo),
  'GET /documentos/cartavia/{arquivo}': ({params}) =>
    answer(200, pdf(params.arquivo), {'Content-Type': 'application/pdf'}),
} satisfies Answers;

/*
 * Serves the internship guides: an address that names a listed file gets a PDF generated with the
 * file name as its title, and others get 404.
 */
import {answer, type Answers} from '../call.ts';
import {pdf} from '../documents.ts';

/**
 * Each entry is type, course, folder and file joined by "/", and must match the address exactly,
 * including accents, capitals and spaces. "estagioobrigatorio/licenciatura/Trilhas/TRILHA -
 * LICENCIATURA.pdf" is found, but under "bacharelado" it isn't.
 */
const files = new Set([
  'estagioobrigatorio/bacharelado/Trilhas/TRILHA - BACHARELADO.pdf',
  'estagioobrigatorio/bacharelado/Manuais/ESTÁGIO OBRIGATÓRIO - BACHAREL.pdf',
  'estagioobrigatorio/licenciatura/Manuais/ESTÁGIO OBRIGATÓRIO - BACHARELADO EM BIOMEDICINA.pdf',
  'estagioobrigatorio/licenciatura/Manuais/ESTÁGIO OBRIGATÓRIO - BACHARELADO EM PSICOPEDAGOGIA.pdf',
  'estagioobrigatorio/licenciatura/Trilhas/TRILHA - LICENCIATURA.pdf',
  'estagioobrigatorio/licenciatura/Manuais/ESTÁGIO OBRIGATÓRIO - LICENCIATURA.pdf',
  'estagioobrigatorio/licenciatura/Manuais/ESTÁGIO OBRIGATÓRIO - LICENCIATURA - ESTADO DO PARANÁ - EPROTOCOLO.pdf',
  'estagionaoobrigatorio/todososcursos/Trilhas/TRILHA - ESTAGIO REMUNERADO.pdf',
  'estagionaoobrigatorio/todososcursos/Manuais/ESTÁGIO NÃO-OBRIGATÓRIO - MANUAL DO ALUNO.pdf',
]);

export default {
  'GET /estagio/{tipo}/{curso}/{pasta}/{arquivo}': ({params: {tipo, curso, pasta, arquivo}}) =>
    files.has(`${tipo}/${curso}/${pasta}/${arquivo}`)
      ? answer(200, pdf(arquivo), {'Content-Type': 'application/pdf'})
      : answer(404, 'Arquivo não encontrado'),
} satisfies Answers;

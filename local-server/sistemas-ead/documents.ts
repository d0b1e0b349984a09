/*
 * Maps each address of a declaration, certificate or school record to a handler built by
 * `documento` or `paginaDoAluno`. Each call fixes the title and the names of the fields for that
 * address, so the names must match what the app sends there. The two partial certificates share a
 * title, but V2 names two more fields.
 */
import type {Answers} from '../call.ts';
import {documento, paginaDoAluno} from '../issuedDocument.ts';

export default {
  'POST /declaracao_matricula/declaracao.php': documento(
    'Declaração de Matrícula para o Passe do Estudante',
    'vAluno',
    'cpf',
    'vUnidade',
    'vToken',
  ),
  'GET /lyceump/moodle/certificado/certificadoParcial.php': paginaDoAluno(
    'Certificado Parcial',
    'aluno',
    'token',
  ),
  'GET /lyceump/moodle/certificado/certificadoParcialV2.php': paginaDoAluno(
    'Certificado Parcial',
    'aluno',
    'token',
    'certificados?',
    'disciplina?',
  ),
  'POST /lyceump/moodle/certificado/certificadoConclusao.php': paginaDoAluno(
    'Certificado de conclusão',
    'aluno',
    'token',
  ),
  'POST /lyceump/moodle/historico/historicoEscolar.php': paginaDoAluno('Histórico Escolar', 'aluno', 'token'),
  'POST /lyceump/moodle/certificado/declaracaoConclusao.php': paginaDoAluno(
    'Declaração de Conclusão de Curso',
    'aluno',
    'token',
  ),
} satisfies Answers;

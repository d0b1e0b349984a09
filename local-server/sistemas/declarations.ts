/*
 * Maps the addresses of declarations, certificates and the alumni card to handlers built by
 * `documento` and `paginaDoAluno`. Each handler is made once, when the module loads, from a title
 * and the field names of its address.
 */
import type {Answers} from '../call.ts';
import {documento, paginaDoAluno} from '../issuedDocument.ts';

/**
 * One handler serves both the general address and the doctoral one, so a change here affects both.
 */
const matricula = documento('Declaração de Matrícula', 'vAluno', 'vAno', 'vToken');
/**
 * Shared by the TEC and PRO addresses. The EAD address has a handler of its own because it lists
 * the last field as "vSemestre?", with a question mark.
 */
const matriculaPorEixo = documento('Declaração de Matrícula', 'vAluno', 'vAno', 'vToken', 'vSemestre');
/**
 * Spread into the calls for the debt clearance and the payments declaration, which take the same
 * four fields. A field added here reaches both.
 */
const porAno = ['vAluno', 'vUnidade', 'ano', 'vToken'];

export default {
  'POST /lyceump/aonline/documentos/geraDeclaracao.php': matricula,
  'POST /lyceump/aonline/documentos/geraDeclaracaoDoutorado.php': matricula,
  'POST /lyceump/aonline/documentos/geraDeclaracaoEAD.php': documento(
    'Declaração de Matrícula',
    'vAluno',
    'vAno',
    'vToken',
    'vSemestre?',
  ),
  'POST /lyceump/aonline/documentos/geraDeclaracaoEAD_TEC.php': matriculaPorEixo,
  'POST /lyceump/aonline/documentos/geraDeclaracaoEAD_PRO.php': matriculaPorEixo,
  'POST /lyceump/aonline/documentos/declaracaoquitacao/imprimeDeclaracaoQuitacao.php': documento(
    'Declaração de Quitação de Débitos',
    ...porAno,
  ),
  'POST /lyceump/aonline/documentos/GeraDeclaracaoRendimentos.php': documento(
    'Declaração de Rendimentos Pagos',
    ...porAno,
  ),
  'POST /lyceump/aonline/documentos/geraDeclaracaoEstagio.php': documento(
    'Declaração de Estágio',
    'vAluno',
    'vUnidade',
  ),
  'POST /lyceump/aonline/documentos/geraDeclaracaoPasseEstudante.php': documento(
    'Declaração de Matrícula para o Passe do Estudante',
    'vAluno',
    'cursoAluno',
  ),
  'POST /lyceump/aonline/documentos/certificadoParcial.php': documento(
    'Certificado Parcial',
    'vAluno',
    'serieAluno',
    'cursoAluno',
    'curriculoAluno?',
  ),
  'GET /certificados/validaLoginLyceum.php': paginaDoAluno('Certificados', 'cpf', 'vAluno'),
  'POST /lyceump/aonline/carteirinha/carteirinha_egresso.php': paginaDoAluno('Carteirinha Egresso', 'ra'),
} satisfies Answers;

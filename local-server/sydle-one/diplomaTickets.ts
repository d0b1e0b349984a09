/*
 * Starts the diploma process for a student and returns a ticket number. `iniciar` builds one
 * handler per student profile; it checks the token in the header, then the profile, and only then
 * files the request in that student's state.
 */
import {answer, type Answers, type Handler} from '../call.ts';
import {settings} from '../settings.ts';
import {state} from '../state.ts';

export const processosDiploma = state<Record<string, unknown>[]>('processosDiploma', () => []);

const iniciar =
  (perfil: string): Handler =>
  ({headers, body, world, of}) => {
    if (headers.authorization !== settings.tokenSydleOne) return answer(401, {message: 'Negado'});
    const ticket = body<Record<string, unknown>>();
    const cdUsuario = String(ticket.cdUsuario);
    // An unknown student has no profile, so this answers 400 for them as well.
    if (world.aluno(cdUsuario)?.conta.perfil !== perfil) return answer(400, {message: 'Perfil sem processo'});
    of(processosDiploma, cdUsuario).push(ticket);
    return {info: {ticket: `NVL-${world.nextId()}`}};
  };

export default {
  'POST /api/1/webhook-norvel/{pacote}/webhookNorvel/iniciarProcessoUploadDeDocumentosPosGraduacao':
    iniciar('aluno-pos-ead'),
  'POST /api/1/webhook-norvel/{pacote}/webhookNorvel/iniciarProcessoUploadDeDocumentosProfissionalizante':
    iniciar('aluno - curso prof'),
} satisfies Answers;

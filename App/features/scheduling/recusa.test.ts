/*
 * Checks how an answer is read as accepted (undefined), refused with a reason (the text) or
 * refused without a usable one (empty text).
 */
import {motivoDaRecusa} from './recusa';

const aceita = {status: 200, problem: null, headers: {}, ok: true} as const;
const recusada = {status: 400, problem: 'CLIENT_ERROR', headers: {}, ok: false} as const;

// The flag `ok` alone doesn't decide: `erro: true` or a filled `errors` refuses despite status
// 200, while `erro: null` with an empty `errors` still counts as accepted.
it.each([
  ['an accepted booking without a body', {...aceita, data: undefined}, undefined],
  ['an accepted booking that comes back', {...aceita, data: {id: 7, erro: null, errors: []}}, undefined],
  ['a refusal with status 200', {...aceita, data: {erro: true, mensagem: 'Sem vagas'}}, 'Sem vagas'],
  ['errors with status 200', {...aceita, data: {errors: [{pretty: 'Turma cheia'}]}}, 'Turma cheia'],
  ['a refusal with a reason', {...recusada, data: {mensagem: 'O prazo acabou'}}, 'O prazo acabou'],
  ['a refusal with an odd reason', {...recusada, data: {mensagem: {codigo: 7}, errors: [null]}}, ''],
  ['no answer at all', {...recusada, status: undefined, data: undefined}, ''],
])('%s', (_, resposta, motivo) => expect(motivoDaRecusa(resposta)).toBe(motivo));

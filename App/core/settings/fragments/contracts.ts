import {outside, text} from '../field.ts';

/** A made-up token in the format of the real one: five parts with dots between them, the second one empty. */
const localToken = `Bearer LOCAL..LOCAL.${'LOCAL'.repeat(147)}.LO`;

export const contracts = {
  /**
   * The contract page expects the student's registration number in a substitute alphabet. These eleven characters
   * stand for the digits 0 to 9 and the dash. They must all be different, and none may be a digit or a dash.
   */
  tabelaRaContrato: text('kQ!bZ:xW;dR', /^(?:([!-,./:-~])(?!.*\1)){11}$/),
  /**
   * The address at which the workflow platform receives the app's requests. The university uses this platform, but
   * another company runs it.
   */
  webhookSydleOneURL: outside(
    '/sydle-one/api/1/webhook-norvel/example.drovenalia.integracoes.webhook/webhookNorvel',
  ),
  /** The first part of all addresses of the students' portal on the workflow platform. */
  portalSydleOneURL: outside('/sydle-one'),
  /** The complete `Authorization` header for requests to the workflow platform. */
  tokenSydleOne: text(localToken, /^Bearer (?=.{751}$)[\w-]+\.\.[\w-]+\.[\w-]+\.[\w-]+$/),
};

import {outside, text} from '../field.ts';

const localToken = `Bearer LOCAL..LOCAL.${'LOCAL'.repeat(147)}.LO`;

export const contracts = {
  /** These characters replace the digits 0 to 9 and the dash in the student number for the contract page. */
  tabelaRaContrato: text('kQ!bZ:xW;dR', /^(?:([!-,./:-~])(?!.*\1)){11}$/),
  /** Receives the app's requests to the workflow platform, which another company runs. */
  webhookSydleOneURL: outside(
    '/sydle-one/api/1/webhook-norvel/example.drovenalia.integracoes.webhook/webhookNorvel',
  ),
  /** The first part of all addresses of the students' portal on the workflow platform. */
  portalSydleOneURL: outside('/sydle-one'),
  /** The complete `Authorization` header for the workflow platform. */
  tokenSydleOne: text(localToken, /^Bearer (?=.{751}$)[\w-]+\.\.[\w-]+\.[\w-]+\.[\w-]+$/),
};

import {outside, text} from '../field.ts';

/** A token of five parts, the second of them empty. */
const localToken = `Bearer LOCAL..LOCAL.${'LOCAL'.repeat(147)}.LO`;

export const contracts = {
  /**
   * What the legacy contract page reads in the place of "0" to "9" and "-": eleven different characters, none of them
   * one of those.
   */
  tabelaRaContrato: text('kQ!bZ:xW;dR', /^(?:([!-,./:-~])(?!.*\1)){11}$/),
  /** The workflow platform's webhook for the app. */
  webhookSydleOneURL: outside(
    '/sydle-one/api/1/webhook-norvel/example.drovenalia.integracoes.webhook/webhookNorvel',
  ),
  /** Where that platform's student portal begins. */
  portalSydleOneURL: outside('/sydle-one'),
  /** The whole Authorization value for the webhook. */
  tokenSydleOne: text(localToken, /^Bearer (?=.{751}$)[\w-]+\.\.[\w-]+\.[\w-]+\.[\w-]+$/),
};

import {createHmac} from 'node:crypto';

import type {Answers, Call} from '../call.ts';
import {html} from '../page.ts';
import {settings} from '../settings.ts';
import {sharedState} from '../state.ts';

const MINUTES = 60_000;
/** The student reads and confirms a notice after the app has signed the request. */
const VALID_FOR = 15 * MINUTES;

const secrets: Record<string, string> = {
  drovenalia_ead: settings.segredoLabVirtualEad,
  drovenalia_presencial: settings.segredoLabVirtualPresencial,
  drovenalia_algetec_profissionalizante: settings.segredoLabVirtualProfissionalizante,
  drovenalia_algetec_tecnicos: settings.segredoLabVirtualTecnico,
};

const usedNonces = sharedState<string[]>('noncesLabVirtual', () => []);

const RESERVED = /[^\w.~-]/g;
const encoded = (text: string) =>
  Array.from(Buffer.from(text), byte => String.fromCharCode(byte))
    .join('')
    .replace(RESERVED, byte => `%${byte.charCodeAt(0).toString(16).toUpperCase().padStart(2, '0')}`);

function signatureOf({origin, fields}: Call, secret: string): string {
  const pairs = fields()
    .filter(({name}) => name !== 'oauth_signature')
    .map(({name, value}) => `${encoded(name)}=${encoded(value)}`)
    .sort();
  const base = ['POST', `${origin}${settings.lancadorLabVirtualURL}`, pairs.join('&')].map(encoded).join('&');
  return createHmac('sha1', `${encoded(secret)}&`)
    .update(base)
    .digest('base64');
}

function refusalOf(call: Call, sent: Record<string, string>): string | undefined {
  const secret = secrets[sent.oauth_consumer_key];
  if (!secret || sent.oauth_signature !== signatureOf(call, secret)) return 'Assinatura inválida';
  if (Math.abs(call.world.now() - Number(sent.oauth_timestamp) * 1000) > VALID_FOR) return 'Acesso vencido';
  return call.shared(usedNonces).includes(sent.oauth_nonce) ? 'Acesso já utilizado' : undefined;
}

export default {
  'POST /launcher.php': call => {
    const sent = Object.fromEntries(call.fields().map(({name, value}) => [name, value]));
    const refusal = refusalOf(call, sent);
    if (refusal) return html(401, 'Não foi possível abrir o laboratório', refusal);
    call.shared(usedNonces).push(sent.oauth_nonce);
    return html(
      200,
      `Olá, ${sent.lis_person_name_full}!`,
      `Experimento: ${sent.resource_link_title}`,
      `Disciplina: ${sent.context_title}`,
    );
  },
} satisfies Answers;

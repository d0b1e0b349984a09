import {wallClock} from '@/core/dates/saoPaulo';
import {decodeJwt} from '@/core/firebase/decodeJwt';
import {asRecord} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {wasRefused} from '@/core/http/wasRefused';
import {keyValue} from '@/core/platform/storage/keyValue';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {mainApi} from '../main/MainApi';
import type {Texto} from '../types';

interface TokenKestraboni {
  token: string;
  lormiEspe: string | undefined;
  cdUsuario: Texto | undefined;
  cdCurso: string;
  modalidade: Texto | undefined;
}

/** Otherwise each request of a screen would ask again after a refusal. */
const RECUSA_VALE_MS = 60_000;
let recusadoEm = -Infinity;
session.onRaise(() => (recusadoEm = -Infinity));

export function formatarNascimento(nascimento: string | number | null | undefined): string {
  if (typeof nascimento === 'number') return wallClock(nascimento).format('DD/MM/YYYY');
  const [, ano, mes, dia] = /^(\d{4})-(\d\d)-(\d\d)/.exec(nascimento ?? '') ?? [];
  if (ano) return `${dia}/${mes}/${ano}`;
  const [dataBrasileira] = /^\d\d\/\d\d\/\d{4}/.exec(nascimento ?? '') ?? [];
  if (!dataBrasileira) throw new Error('Data de nascimento inválida');
  return dataBrasileira;
}

async function pedirToken(username: Texto | undefined, birthDay: string): Promise<string> {
  const isCurrent = captureSession();
  const answer = await sendRequest({
    method: 'POST',
    address: path`${raw(EnvironmentConfig.baseApiAreaSeguraKestraboni)}/security/check`,
    body: {username, birthDay},
    headers: {skipAuthorization: 'true', withCredentials: 'false', 'content-type': 'application/json'},
  }).then(asRecord<{token?: string}>);
  if (answer.ok && answer.data?.token) return answer.data.token;
  if (isCurrent() && (answer.ok || wasRefused(answer))) recusadoEm = performance.now();
  if (answer.ok) throw new Error('Token não encontrado');
  throw answer.status ? new Error('Requisição api areasegura falhou') : answer.originalError;
}

export async function gerarTokenKestraboni(
  nascimento: string | number | null | undefined,
  cpf: Texto | undefined,
  cdUsuario: Texto | undefined,
  curso: Texto | undefined,
  modalidade: Texto | undefined,
): Promise<TokenKestraboni | undefined> {
  const isCurrent = captureSession();
  const token = await pedirToken(cpf, formatarNascimento(nascimento));
  if (token.split('.').length !== 3 || !isCurrent()) return undefined;

  const payload = decodeJwt<{specializations?: string[]}>(token);
  const lormiEspe = payload.specializations?.[0];
  const cdCurso = `LY_${curso ?? ''}`;
  await keyValue
    .multiSet([
      ['jwt_token_lormi', token],
      ['jwt_token_lormi_date', new Date().toISOString()],
      ['decoded_payload', JSON.stringify(payload, null, 2)],
      ['lormi_espe', lormiEspe ?? ''],
      ['lormi_curso', cdCurso],
      ['lormi_modalidade', modalidade ?? ''],
      ['lormi_aluno_drovenalia', cdUsuario ?? ''],
    ])
    .catch(() => undefined);
  return {token, lormiEspe, cdUsuario, cdCurso, modalidade};
}

export async function gerarTokenKestraboniComDadosCadastrais(): Promise<TokenKestraboni | undefined> {
  if (performance.now() < recusadoEm + RECUSA_VALE_MS) return undefined;
  const isCurrent = captureSession();
  const {ok, data} = await mainApi().getDadosCadastrais();
  if (!ok || !data || !isCurrent()) return undefined;
  const {dt_nasc, cpf, aluno, curso, modalidade} = data;
  return gerarTokenKestraboni(dt_nasc, cpf, aluno, curso, modalidade);
}

import {MainApi} from '../main/MainApi';
import {once} from '../once';
import type {Texto} from '../types';
import {wallClock} from '../../core/dates/saoPaulo';
import {decodeJwt} from '../../core/firebase/decodeJwt';
import {asRecord} from '../../core/http/bodies';
import {path, raw} from '../../core/http/path';
import {sendRequest} from '../../core/http/sendRequest';
import {keyValue} from '../../core/platform/storage/keyValue';
import {naSessao} from '../../core/session/naSessao';
import {EnvironmentConfig} from '../../core/settings/EnvironmentConfig';

/** What the sister institution's services want to know of the student. */
export interface TokenKestraboni {
  token: string;
  lormiEspe: string | undefined;
  cdUsuario: Texto | undefined;
  cdCurso: string;
  modalidade: Texto | undefined;
}

/** The secure area has answered, and gives this student no token: asking again won't change that. */
export class TokenRecusado extends Error {}

const mainApi = once(() => MainApi.create());

/** "dd/MM/yyyy" of the calendar day: the one that a text begins with, or an instant's day in São Paulo. */
export function formatarNascimento(nascimento: string | number | null | undefined): string {
  if (typeof nascimento === 'number') return wallClock(nascimento).format('DD/MM/YYYY');
  const [, ano, mes, dia] = /^(\d{4})-(\d\d)-(\d\d)/.exec(nascimento ?? '') ?? [];
  if (ano) return `${dia}/${mes}/${ano}`;
  const [dataBrasileira] = /^\d\d\/\d\d\/\d{4}/.exec(nascimento ?? '') ?? [];
  if (!dataBrasileira) throw new Error('Data de nascimento inválida');
  return dataBrasileira;
}

async function pedirToken(username: Texto | undefined, birthDay: string): Promise<string> {
  const answer = await sendRequest({
    method: 'POST',
    address: path`${raw(EnvironmentConfig.baseApiAreaSeguraKestraboni)}/security/check`,
    body: {username, birthDay},
    headers: {skipAuthorization: 'true', withCredentials: 'false', 'content-type': 'application/json'},
  }).then(asRecord<{token?: string}>);
  const {ok, status = 0, data, originalError} = answer;
  if (!status && originalError) throw originalError;
  if (!ok) {
    const message = 'Requisição api areasegura falhou';
    throw status >= 400 && status < 500 ? new TokenRecusado(message) : new Error(message);
  }
  if (!data?.token) throw new TokenRecusado('Token não encontrado');
  return data.token;
}

/**
 * Asks the sister institution for the student's token and keeps it. Resolves with nothing when the token can't be
 * read or the session has changed meanwhile, and rejects when there is none.
 */
export async function gerarTokenKestraboni(
  nascimento: string | number | null | undefined,
  cpf: Texto | undefined,
  cdUsuario: Texto | undefined,
  curso: Texto | undefined,
  modalidade: Texto | undefined,
): Promise<TokenKestraboni | undefined> {
  const isCurrent = naSessao();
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

/** The same with the student's registration data; nothing when these can't be read. */
export async function gerarTokenKestraboniComDadosCadastrais(): Promise<TokenKestraboni | undefined> {
  const isCurrent = naSessao();
  const {ok, data} = await mainApi().getDadosCadastrais();
  if (!ok || !data || !isCurrent()) return undefined;
  const {dt_nasc, cpf, aluno, curso, modalidade} = data;
  return gerarTokenKestraboni(dt_nasc, cpf, aluno, curso, modalidade);
}

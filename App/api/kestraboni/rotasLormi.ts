import {atMost} from '../../core/hooks/atMost';
import {path, raw} from '../../core/http/path';
import {sendRequest} from '../../core/http/sendRequest';
import {keyValue} from '../../core/platform/storage/keyValue';
import {captureSession} from '../../core/session/captureSession';
import {keptForStudent} from '../../core/session/keptForStudent';
import {EnvironmentConfig} from '../../core/settings/EnvironmentConfig';
import {gerarTokenKestraboniComDadosCadastrais, TokenRecusado} from './tokenKestraboni';

const ROTAS_LORMI = 'lormi_novo_norvel';
const ESPERA_MAXIMA = 10000;
const UM_SEMESTRE = 180 * 24 * 60 * 60 * 1000;

/**
 * The sister institution's last answer without an error, kept for half a year. The value stored under
 * "lormi_novo_norvel" can't replace it: each login empties that value, and an error sets it to "false".
 */
const ultimaResposta = keptForStudent<{flLormi: boolean}>('rotasLormi', UM_SEMESTRE);

/**
 * Asks whether the sister institution manages the student's charges, and stores "true" or "false" under
 * "lormi_novo_norvel". If no answer arrives, or if there is no token, the stored value stays as it was.
 *
 * Gives true if the server answered with an error. The stored value is then "false", but has to be asked for again
 * the next time.
 */
export async function verificarSeUsaraRotasLormi(
  lormiEspe: string | undefined,
  cdCurso: string | undefined,
  cdUsuario: string | null | undefined,
  token: string | undefined,
): Promise<boolean> {
  if (!token) return false;
  const isCurrent = captureSession();
  const resposta = await ultimaResposta();
  const {ok, data} = await sendRequest({
    method: 'GET',
    address: path`${raw(EnvironmentConfig.baseApiFinanceiroKestraboni)}/api/rest/billing/method/renegotiation/${cdUsuario}/${cdCurso}`,
    headers: {
      'lormi-espe': lormiEspe ?? '',
      authorization: `Bearer ${token}`,
      'content-type': 'application/json',
    },
  });
  if (typeof data !== 'object' || !data || !isCurrent()) return false;
  const flLormi = 'type' in data && data.type === 'NEW';
  await keyValue.set(ROTAS_LORMI, String(flLormi)).catch(() => undefined);
  if (ok) await resposta.keep(ROTAS_LORMI, {flLormi});
  return !ok;
}

interface Busca {
  isCurrent: () => boolean;
  flTerminou: boolean;
  flRecusada: boolean;
  flErro: boolean;
  /** Resolves when the search has ended, or after ten seconds at the latest. */
  espera: Promise<void>;
}

let ultimaBusca: Busca | undefined;
const buscaDaSessao = () => (ultimaBusca?.isCurrent() ? ultimaBusca : undefined);

async function buscar(busca: Busca): Promise<void> {
  try {
    const dados = await gerarTokenKestraboniComDadosCadastrais();
    busca.flErro = await verificarSeUsaraRotasLormi(
      dados?.lormiEspe,
      dados?.cdCurso,
      dados?.cdUsuario,
      dados?.token,
    );
  } catch (error) {
    busca.flRecusada = error instanceof TokenRecusado;
  }
  busca.flTerminou = true;
}

/**
 * Gets a new token of the sister institution and asks with it whether that institution manages the student's charges.
 * Resolves after ten seconds at the latest and never rejects.
 */
export function buscarRotasLormi(): Promise<void> {
  const busca: Busca = {
    isCurrent: captureSession(),
    flTerminou: false,
    flRecusada: false,
    flErro: false,
    espera: Promise.resolve(),
  };
  busca.espera = atMost(ESPERA_MAXIMA, buscar(busca));
  ultimaBusca = busca;
  return busca.espera;
}

/**
 * Waits until the value under "lormi_novo_norvel" is known. Call this before reading the value, because each login
 * empties it and only the search that the home screen starts fills it in again. If no search is running and the value
 * is missing or stems from an error, this function starts one.
 */
export async function aguardarRotasLormi(): Promise<void> {
  const rotas = await keyValue.get(ROTAS_LORMI).catch(() => null);
  const busca = buscaDaSessao();
  if (busca && !busca.flTerminou) return busca.espera;
  if (busca?.flErro || (!rotas && !busca?.flRecusada)) return buscarRotasLormi();
}

/**
 * Tells whether the codes to pay the student's charges, such as the Pix code, come from the sister institution. If it
 * can't be asked at the moment, its last answer counts. A code from the wrong institution would pay nothing.
 */
export async function usaRotasLormi(): Promise<boolean> {
  await aguardarRotasLormi();
  const rotas = await keyValue.get(ROTAS_LORMI).catch(() => null);
  if (rotas && !buscaDaSessao()?.flErro) return rotas === 'true';
  return (await ultimaResposta()).read(ROTAS_LORMI)?.flLormi ?? false;
}

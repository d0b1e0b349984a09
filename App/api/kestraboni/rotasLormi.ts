import {atMost} from '@/core/basics/atMost';
import {path, raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {keyValue} from '@/core/platform/storage/keyValue';
import {captureSession} from '@/core/session/captureSession';
import {keptForStudent} from '@/core/session/keptForStudent';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {gerarTokenKestraboniComDadosCadastrais, TokenRecusado} from './tokenKestraboni';

const ROTAS_LORMI = 'lormi_novo_norvel';
const ESPERA_MAXIMA = 10000;
const UM_SEMESTRE = 180 * 24 * 60 * 60 * 1000;

/**
 * Remembers for half a year whether the sister institution manages the student's charges. The app uses this when it
 * can't ask the institution. The phone's storage also has this answer under the key "lormi_novo_norvel", but that
 * value isn't reliable enough here: each login empties it, and an error sets it to "false".
 */
const ultimaResposta = keptForStudent<{flLormi: boolean}>('rotasLormi', UM_SEMESTRE);

/**
 * Asks whether the sister institution manages the student's charges, and stores "true" or "false" under
 * "lormi_novo_norvel". If no answer arrives, or if there is no token, the stored value stays as it was.
 *
 * In spite of its name, the function doesn't return this answer. It returns whether the server answered with an
 * error. The stored "false" may then be wrong, and the app has to ask again before it uses the value.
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
  /** Resolves when the sister institution has answered, or after ten seconds at the latest. */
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
 * Waits until it is known whether the sister institution manages the student's charges. Call this before reading the
 * answer, which is stored under "lormi_novo_norvel".
 *
 * After each login the home screen asks the institution in the background. If this request is still running, the
 * function waits for its answer. If there was no such request, or if it got an error, the function asks the
 * institution itself.
 */
export async function aguardarRotasLormi(): Promise<void> {
  const rotas = await keyValue.get(ROTAS_LORMI).catch(() => null);
  const busca = buscaDaSessao();
  if (busca && !busca.flTerminou) return busca.espera;
  if (busca?.flErro || (!rotas && !busca?.flRecusada)) return buscarRotasLormi();
}

/**
 * Tells whether the codes to pay the student's charges, such as the Pix code, come from the sister institution. If
 * the institution can't be asked at the moment, its last answer counts. A payment code from the wrong institution
 * wouldn't pay the charge.
 */
export async function usaRotasLormi(): Promise<boolean> {
  await aguardarRotasLormi();
  const rotas = await keyValue.get(ROTAS_LORMI).catch(() => null);
  if (rotas && !buscaDaSessao()?.flErro) return rotas === 'true';
  return (await ultimaResposta()).read(ROTAS_LORMI)?.flLormi ?? false;
}

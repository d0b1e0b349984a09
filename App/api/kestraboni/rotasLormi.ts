import {atMost} from '../../core/hooks/atMost';
import {path, raw} from '../../core/http/path';
import {sendRequest} from '../../core/http/sendRequest';
import {keyValue} from '../../core/platform/storage/keyValue';
import {keptForStudent} from '../../core/session/keptForStudent';
import {naSessao} from '../../core/session/naSessao';
import {EnvironmentConfig} from '../../core/settings/EnvironmentConfig';
import {gerarTokenKestraboniComDadosCadastrais, TokenRecusado} from './tokenKestraboni';

const ROTAS_LORMI = 'lormi_novo_norvel';
const ESPERA_MAXIMA = 10000;
const UM_SEMESTRE = 180 * 24 * 60 * 60 * 1000;

/** The latest real answer. The key is blank after each login, and "false" after an error. */
const ultimaResposta = keptForStudent<{flLormi: boolean}>('rotasLormi', UM_SEMESTRE);

/**
 * Finds out whether the sister institution serves the student's finance, and keeps the answer under
 * "lormi_novo_norvel". Without an answer, or without a token to ask with, the flag stays as it was. Tells whether it
 * stands for an error, which says nothing of the next time.
 */
export async function verificarSeUsaraRotasLormi(
  lormiEspe: string | undefined,
  cdCurso: string | undefined,
  cdUsuario: string | null | undefined,
  token: string | undefined,
): Promise<boolean> {
  if (!token) return false;
  const isCurrent = naSessao();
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
  /** Resolves when the search has ended, or takes too long. */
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

/** Asks for a new token and checks the routes with it. Waits ten seconds at the most, and never rejects. */
export function buscarRotasLormi(): Promise<void> {
  const busca: Busca = {
    isCurrent: naSessao(),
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
 * Whoever reads "lormi_novo_norvel" waits for this first: every login blanks the key, and the search that the home
 * screen starts fills it in again.
 */
export async function aguardarRotasLormi(): Promise<void> {
  const rotas = await keyValue.get(ROTAS_LORMI).catch(() => null);
  const busca = buscaDaSessao();
  if (busca && !busca.flTerminou) return busca.espera;
  if (busca?.flErro || (!rotas && !busca?.flRecusada)) return buscarRotasLormi();
}

/**
 * Whether the sister institution serves the payment tools of the student's charges. While it can't be asked its latest
 * answer holds: the wrong institution would give a code that pays nothing.
 */
export async function usaRotasLormi(): Promise<boolean> {
  await aguardarRotasLormi();
  const rotas = await keyValue.get(ROTAS_LORMI).catch(() => null);
  if (rotas && !buscaDaSessao()?.flErro) return rotas === 'true';
  return (await ultimaResposta()).read(ROTAS_LORMI)?.flLormi ?? false;
}

import {atMost} from '../hooks/atMost';
import {createOperations} from '../hooks/operations';
import {dialog} from '../platform/dialog';
import {network} from '../platform/phone/network';
import {naSessao} from '../session/naSessao';
import {enviosIncertos} from './enviosIncertos';
import {isDecidido} from './isDecidido';
import {lookTwice, NEWS_MS} from './lookTwice';
import type {ApiResponse} from './types';

type Codigo = string | number;

export interface Envio<T = unknown, Registro = Codigo> {
  /**
   * Identifies what is sent, among everything this student sends: its kind and, if the student can change its text,
   * that text as well.
   */
  chave: string;
  enviar: () => Promise<ApiResponse<T>>;
  /**
   * Looks up on the server whether the submission has arrived. Gives the records that look like it, or true or false
   * if there can be only one. Gives undefined if the answer doesn't tell; `ifLoaded` does that after a failed
   * request.
   */
  procurar: () => Promise<readonly Registro[] | boolean | undefined>;
  /** The id by which two such records can be told apart. By default the record itself is the id. */
  codigo?: (registro: Registro) => Codigo | null | undefined;
  /**
   * The similar records that existed before sending, if the screen has already loaded them. Otherwise `procurar` is
   * called before sending. If the server may hold several similar records, use `useEnvioComLista`, which loads them
   * in advance.
   */
  antes?: readonly Registro[] | (() => Promise<readonly Registro[] | undefined>);
  /**
   * Sends nothing if the earlier records can't be loaded. For what must never be sent without being able to check for
   * a duplicate.
   */
  flSoComAntes?: boolean;
  /**
   * Whether the answer means a success. By default any answer with `ok` does. If an answer is neither accepted nor
   * refused, the server's records decide.
   */
  isAceito?: (answer: ApiResponse<T>) => boolean;
  /**
   * Whether the answer means a refusal. By default a status from 400 to 499 does. Needed for servers that refuse with
   * another status.
   */
  isRecusado?: (answer: ApiResponse<T>) => boolean;
}

export type Desfecho<T = unknown, Registro = Codigo> =
  /** It has arrived. `answer` is missing if the server's answer got lost and only its records show the arrival. */
  | {fim: 'enviado'; answer?: ApiResponse<T>; registro?: Registro}
  /**
   * It hasn't arrived: the server has refused it, with the reason in `answer`, or never received it. `flSemAntes`: it
   * wasn't sent at all, because the earlier records couldn't be loaded.
   */
  | {fim: 'falhou'; answer?: ApiResponse<T>; flSemAntes?: boolean}
  /**
   * Nobody knows whether it has arrived. A dialog has already told the student so, and the caller should show nothing
   * more.
   */
  | {fim: 'incerto'; answer?: undefined};

/** The longest wait for the earlier records. After it they count as unknown. */
export const LEITURA_MS = 5000;
/**
 * For so long a server may still be working on a request whose answer got lost. Until then a missing record doesn't
 * prove that nothing has arrived.
 */
const EM_CURSO_MS = 10_000;
const GATEWAY_TIMEOUT = 504;
/**
 * The longest wait for the server's records after sending. After it a dialog tells the student that the result is
 * unknown. Lookups that the student starts from that dialog may take longer.
 */
const ESPERA_MS = 15_000;

const isOk = ({ok}: ApiResponse) => ok;
const isRecusa = (answer: ApiResponse) => !answer.ok && isDecidido(answer);

const querRecarregar = () =>
  new Promise<boolean>(responder =>
    dialog.alert(
      'Atenção',
      'Não foi possível confirmar se a operação foi concluída. Verifique sua conexão e recarregue.',
      [
        {text: 'Fechar', style: 'cancel', onPress: () => responder(false)},
        {text: 'Recarregar', onPress: () => responder(true)},
      ],
    ),
  );

/** Kept apart from the other operations: a caller may use the same name for an operation around this one. */
const envios = createOperations();

/**
 * Sends what must not arrive twice: a payment, a signature, a booking, an exam's answer.
 *
 * 1. Before sending it notes which similar records the server already has. It also stores on the phone that a
 *    submission with this `chave` is on its way.
 * 2. If the server accepts or refuses, that is the result.
 * 3. If the answer gets lost, it looks for a new record on the server. If there is one, the submission has arrived.
 * 4. If the records can't be read either, a dialog offers to look again. Looking sends nothing.
 * 5. If the result stays unknown, even because the app was closed, the next attempt first looks for the record of the
 *    earlier one. It sends again only if there is none.
 *
 * Several calls with the same `chave` at the same time send only once and get the same result.
 */
export const envioUnico = <T, Registro = Codigo>(envio: Envio<T, Registro>): Promise<Desfecho<T, Registro>> =>
  envios.join(envio.chave, () => executar(envio));

async function executar<T, Registro>(envio: Envio<T, Registro>): Promise<Desfecho<T, Registro>> {
  const {chave, enviar, isAceito = isOk, isRecusado = isRecusa} = envio;
  const isCurrent = naSessao();
  const incertos = await enviosIncertos();
  const incerto = incertos.ler(chave);
  let antes = await lerAntes(envio, incerto);
  const acharNovo = async () => (isCurrent() ? procurarNovo(envio, antes) : undefined);

  async function esquecer(desfecho: Desfecho<T, Registro>): Promise<Desfecho<T, Registro>> {
    await incertos.esquecer(chave);
    return desfecho;
  }
  const concluir = async (registro: Registro | null, answer?: ApiResponse<T>) =>
    registro === null ? ({fim: 'falhou', answer} as const) : esquecer({fim: 'enviado', registro});
  /** Asks the student whether to look for the record again, until it can be read or the student closes the dialog. */
  async function insistir(answer?: ApiResponse<T>): Promise<Desfecho<T, Registro>> {
    while (isCurrent() && (await querRecarregar())) {
      const registro = await acharNovo();
      if (registro !== undefined) return concluir(registro, answer);
    }
    // If the earlier records are unknown, no later lookup could tell a new record from an old one, and the student
    // could never send this again. So the uncertain submission is forgotten: the dialog has warned the student, who
    // now decides.
    return antes ? {fim: 'incerto'} : esquecer({fim: 'incerto'});
  }
  /**
   * Finds out from the server's records whether the submission has arrived. It looks twice, because a new record may
   * appear only seconds later.
   */
  async function conferir(answer: ApiResponse<T>, flRecusado: boolean): Promise<Desfecho<T, Registro>> {
    if (answer.status && answer.status !== GATEWAY_TIMEOUT)
      await incertos.anotar(chave, {antes, isRespondido: true});
    const registro = await lookTwice(() => atMost(ESPERA_MS, acharNovo()));
    if (registro === undefined) return insistir(answer);
    return registro === null && flRecusado ? esquecer({fim: 'falhou', answer}) : concluir(registro, answer);
  }

  if (incerto) {
    const falta = incerto.isRespondido ? 0 : incerto.at + EM_CURSO_MS - Date.now();
    const registro = await procurarAnterior(acharNovo, Math.min(falta, EM_CURSO_MS));
    if (registro === undefined) return insistir();
    if (registro !== null) return concluir(registro);
    // If the earlier records were unknown: the server has no such record now, so it had none before the last attempt
    // either.
    antes ??= [];
  }
  if (faltaAntes(envio, antes)) return {fim: 'falhou', flSemAntes: true};
  const flConectado = await network.isConnected();
  // If another student has signed in meanwhile, the request would be sent in that student's name.
  if (!isCurrent()) return {fim: 'incerto'};
  await incertos.anotar(chave, {antes});
  const answer = await enviar();
  if (isAceito(answer)) return esquecer({fim: 'enviado', answer});
  const flNuncaSaiu = !flConectado && answer.problem === 'NETWORK_ERROR';
  // After an uncertain earlier attempt even a refusal doesn't settle the matter: the server may refuse because the
  // earlier one has arrived.
  const flRecusado = isRecusado(answer);
  return incerto || !(flRecusado || flNuncaSaiu)
    ? conferir(answer, flRecusado)
    : esquecer({fim: 'falhou', answer});
}

/**
 * Looks for the record of an earlier attempt whose result is unknown. While the server may still be working on it,
 * for another `falta` milliseconds, it keeps looking. The time is counted in waits, so that a change of the phone's
 * clock doesn't matter.
 */
async function procurarAnterior<Registro>(
  acharNovo: () => Promise<Registro | null | undefined>,
  falta: number,
): Promise<Registro | null | undefined> {
  const registro = await lookTwice(acharNovo);
  return registro === null && falta > NEWS_MS ? procurarAnterior(acharNovo, falta - NEWS_MS) : registro;
}

const codigoDe = <T, Registro>({codigo}: Envio<T, Registro>, registro: Registro): string =>
  String(codigo ? codigo(registro) : registro);

async function procurarRegistros<T, Registro>({
  procurar,
}: Envio<T, Registro>): Promise<readonly Registro[] | undefined> {
  const lido = await procurar();
  return typeof lido === 'boolean' ? [lido as Registro].filter(Boolean) : lido;
}

async function lerAntes<T, Registro>(
  envio: Envio<T, Registro>,
  incerto: {antes?: string[]} | undefined,
): Promise<string[] | undefined> {
  if (incerto) return incerto.antes;
  const {antes = () => atMost(LEITURA_MS, procurarRegistros(envio))} = envio;
  const registros = typeof antes === 'function' ? await antes() : antes;
  return registros?.map(registro => codigoDe(envio, registro));
}

const faltaAntes = <T, Registro>({flSoComAntes = false}: Envio<T, Registro>, antes: string[] | undefined) =>
  flSoComAntes && !antes;

/**
 * Finds a record that didn't exist before sending. Null: there is none. Undefined: the records can't be read, or
 * don't tell.
 */
async function procurarNovo<T, Registro>(envio: Envio<T, Registro>, antes: string[] | undefined) {
  const registros = await procurarRegistros(envio);
  // Without the earlier records an existing one may be old. Only two cases are clear: there is no record at all, or
  // there can be only one (`procurar` gave true).
  if (!antes) return registros?.length === 0 ? null : registros?.find(um => um === true);
  return registros && (registros.find(um => !antes.includes(codigoDe(envio, um))) ?? null);
}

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
  /** Tells one thing that is sent from another of this student's: what it is, and its words where they may change. */
  chave: string;
  enviar: () => Promise<ApiResponse<T>>;
  /**
   * The server's records that look like this one, or whether it is there, where there can't be two. Undefined where the
   * server's answer doesn't tell: `ifLoaded` sees to that.
   */
  procurar: () => Promise<readonly Registro[] | boolean | undefined>;
  /** What tells one of these records from another. */
  codigo?: (registro: Registro) => Codigo | null | undefined;
  /**
   * The same records from before, where the screen has them: otherwise they are read before it goes out. Where there can
   * be several, `useEnvioComLista` reads them ahead.
   */
  antes?: readonly Registro[] | (() => Promise<readonly Registro[] | undefined>);
  /** It goes out only where the records from before are known. */
  flSoComAntes?: boolean;
  /** By default any good answer. One that is neither accepted nor refused counts as none: then the record tells. */
  isAceito?: (answer: ApiResponse<T>) => boolean;
  /** By default a clear no of the server. Some back ends refuse with any status. */
  isRecusado?: (answer: ApiResponse<T>) => boolean;
}

export type Desfecho<T = unknown, Registro = Codigo> =
  /** Without an answer of its own where only the server's record tells of it. */
  | {fim: 'enviado'; answer?: ApiResponse<T>; registro?: Registro}
  /** Refused, in the answer's words, or never arrived. `flSemAntes`: it didn't go out, for want of the records from before. */
  | {fim: 'falhou'; answer?: ApiResponse<T>; flSemAntes?: boolean}
  /** Nobody can tell, and the student has read so: nothing more is to be said. */
  | {fim: 'incerto'; answer?: undefined};

/** What was there before is worth no longer wait. */
export const LEITURA_MS = 5000;
/** So long a server may be at work on what nobody waits for any more. */
const EM_CURSO_MS = 10_000;
const GATEWAY_TIMEOUT = 504;
/** So long a silent record keeps the student waiting before he reads of the doubt; later looks have more time. */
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

/** Of their own: a caller may name an operation around a send as he likes. */
const envios = createOperations();

/**
 * For what must not arrive twice. A clear no is a refusal. After silence the server's record tells, compared with what
 * it held before; while that can't be read nothing goes out again, not even once the app was closed in between. Whoever
 * asks again while it is on its way gets the same end.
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
  /** The student can have the record read again, which sends nothing. */
  async function insistir(answer?: ApiResponse<T>): Promise<Desfecho<T, Registro>> {
    while (isCurrent() && (await querRecarregar())) {
      const registro = await acharNovo();
      if (registro !== undefined) return concluir(registro, answer);
    }
    // Without a record from before it would be in doubt for good. The student has read so, and decides.
    return antes ? {fim: 'incerto'} : esquecer({fim: 'incerto'});
  }
  /** What the record tells, which learns of it late. */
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
    // Where it wasn't known what was there before the last try, there is none at all.
    antes ??= [];
  }
  if (faltaAntes(envio, antes)) return {fim: 'falhou', flSemAntes: true};
  const flConectado = await network.isConnected();
  // The next student's token would make it that one's.
  if (!isCurrent()) return {fim: 'incerto'};
  await incertos.anotar(chave, {antes});
  const answer = await enviar();
  if (isAceito(answer)) return esquecer({fim: 'enviado', answer});
  const flNuncaSaiu = !flConectado && answer.problem === 'NETWORK_ERROR';
  // A refusal, too, can mean that the try before has arrived.
  const flRecusado = isRecusado(answer);
  return incerto || !(flRecusado || flNuncaSaiu)
    ? conferir(answer, flRecusado)
    : esquecer({fim: 'falhou', answer});
}

/**
 * It may have arrived a moment ago, or be about to: the line broke, or the app was closed. `falta` milliseconds are
 * counted, whatever the phone's clock does meanwhile.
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

/** Null where the record has nothing new, nothing where it can't tell. */
async function procurarNovo<T, Registro>(envio: Envio<T, Registro>, antes: string[] | undefined) {
  const registros = await procurarRegistros(envio);
  // Nobody knows which of them were there before, unless there can't be two.
  if (!antes) return registros?.length === 0 ? null : registros?.find(um => um === true);
  return registros && (registros.find(um => !antes.includes(codigoDe(envio, um))) ?? null);
}

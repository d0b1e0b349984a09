import type {InfoAgendamentoAvaliacao} from '@/api/main/avaliacaoTypes';

/** A countdown: the seconds it began with, and the moment when it began (as in `Date.now()`). */
export interface Contagem {
  segundos: number;
  desde: number;
}

/**
 * The schedule record of an attempt, which tells the exam's status and times, together with the countdown that the
 * app has calculated from it.
 */
export interface Leitura {
  info: InfoAgendamentoAvaliacao;
  contagem: Contagem;
  lidaEm: number;
  /**
   * Whether an earlier record already showed the exam as running. From that record the app knows when the exam ends.
   */
  flCorria: boolean;
  /**
   * Whether the first record that shows the exam as running took more than two seconds to arrive. The server may then
   * have calculated the time left some seconds after the app sent the request, but the app counts down from the
   * moment of the request. The countdown would end too early, so the record is read again at once.
   */
  flLenta: boolean;
}

const SEGUNDO = 1000;
const MINUTO = 60 * SEGUNDO;
/**
 * How long the app waits before it ends an exam whose first record says that no time is left. When an exam has only
 * just started, the server may not have set its time yet. The next record then shows the right time.
 */
const PRAZO_PARA_ESGOTAR = 3 * SEGUNDO;
export const ESPERA_PARA_RELER = 5 * SEGUNDO;
const RESPOSTA_LENTA = 2 * SEGUNDO;

const TEMPOS: Record<string, 'nrTempoIniciar' | 'nrTempoFinalizar' | undefined> = {
  NAO_DISPONIVEL: 'nrTempoIniciar',
  LIBERADO: 'nrTempoFinalizar',
  NAO_LIBERADO: 'nrTempoFinalizar',
  EM_ANDAMENTO: 'nrTempoFinalizar',
};

/**
 * The seconds of a time such as "01:02:05". Gives 0 for a time below zero, and NaN for a missing or unreadable one.
 */
export function segundosDe(tempo: string | null | undefined): number {
  const texto = String(tempo ?? '').trim();
  if (texto.startsWith('-')) return 0;
  const [, horas, minutos, segundos] = /^(\d+):(\d{1,2}):(\d{1,2})$/.exec(texto) ?? [];
  return Number(horas) * 3600 + Number(minutos) * 60 + Number(segundos);
}

export const fimDe = ({segundos, desde}: Contagem): number => desde + segundos * SEGUNDO;

/** The whole seconds that are left of a countdown. */
export const restantes = (contagem: Contagem, agora: number): number =>
  Math.max(contagem.segundos - Math.max(Math.floor((agora - contagem.desde) / SEGUNDO), 0), 0);

/**
 * Calculates the countdown from a schedule record that has just arrived.
 *
 * 1. For some statuses of the exam, such as "finished", the record contains no time to count down. The result then
 *    has the countdown of the earlier record `antes`, because the app still needs to know when the exam ended.
 * 2. If the time is missing although the status needs one, the result is undefined.
 */
export function lerAgendamento(
  info: InfoAgendamentoAvaliacao,
  agora: number,
  antes?: Leitura,
  pedidaEm = agora,
): Leitura | undefined {
  const flCorria = antes !== undefined && (antes.flCorria || isEmAndamento(antes.info));
  const flLenta = isEmAndamento(info) && !flCorria && agora - pedidaEm > RESPOSTA_LENTA;
  const leitura = {info, lidaEm: agora, flCorria, flLenta};
  const campo = TEMPOS[info.dsStatusAvaliacao ?? ''];
  if (!campo) return {...leitura, contagem: antes?.contagem ?? {segundos: 0, desde: agora}};
  const segundos = segundosDe(info[campo]);
  if (Number.isNaN(segundos)) return undefined;
  // The countdown starts at the moment when the server calculated the time left. This was some time between the
  // request and its answer. If the end of the exam is known from an earlier record, subtracting the time left from
  // the end gives that moment. Otherwise the moment of the request is used, so that the student never sees more time
  // than there is.
  const conhecida = flCorria && isEmAndamento(info) ? fimDe(antes.contagem) - segundos * SEGUNDO : pedidaEm;
  const desde = conhecida > pedidaEm && conhecida <= agora ? conhecida : pedidaEm;
  return {...leitura, contagem: {segundos, desde}};
}

export const isEmAndamento = ({dsStatusAvaliacao}: InfoAgendamentoAvaliacao) =>
  dsStatusAvaliacao === 'EM_ANDAMENTO';
export const isFinalizada = ({dsStatusAvaliacao}: InfoAgendamentoAvaliacao) =>
  dsStatusAvaliacao === 'FINALIZADO';
/** Whether this is an ENADE mock exam. The name of its subject contains the code below. */
export const isSimulado = ({nmDisciplina}: Partial<InfoAgendamentoAvaliacao> = {}) =>
  String(nmDisciplina ?? '')
    .toUpperCase()
    .includes('VAVERAV-ID');

/**
 * The moment when the time of the exam is over, by the phone's clock. Undefined if the time hasn't begun to run, or
 * if the exam was already finished when the student opened it.
 */
export function esgotaEm({info, contagem, lidaEm, flCorria}: Leitura): number | undefined {
  const fim = fimDe(contagem);
  if (isFinalizada(info)) return flCorria ? Math.max(fim, lidaEm) : undefined;
  const flAberta = TEMPOS[info.dsStatusAvaliacao ?? ''] === 'nrTempoFinalizar';
  const flCorreu = segundosDe(info.nrTempoDecorrido) !== 0 || (isEmAndamento(info) && contagem.segundos > 0);
  if (!flAberta || !flCorreu) return undefined;
  // The exam ends at the given moment. If that moment already lies in the past, the time of the latest record is
  // given instead, so that the app checks again after each new record whether time is really over. The first record
  // gets three more seconds, because the server may not have set the exam's time yet.
  return Math.max(fim, flCorria ? lidaEm : lidaEm + PRAZO_PARA_ESGOTAR);
}

/** Whether the server's record says that no time is left. The phone's clock isn't used, because it may be wrong. */
export const isEsgotada = ({info, contagem}: Leitura): boolean =>
  isFinalizada(info) || contagem.segundos === 0;

/**
 * Whether the exam was already finished when the student opened it, or was finished while there was still time left.
 * An exam that ended because its time was over isn't included; `esgotaEm` is used for that.
 */
export const isEncerrada = ({info, contagem, lidaEm, flCorria}: Leitura): boolean =>
  isFinalizada(info) && (!flCorria || fimDe(contagem) > lidaEm);

/**
 * Tells when the schedule record must be read again. Undefined if no change is expected.
 *
 * 1. The record changes when the exam opens, and when the student has stayed for the minimum time. It is read one
 *    second after such a change.
 * 2. If the record should have changed already, or may change at any moment, it is read again after a few seconds.
 * 3. If the first record of a running exam took too long to arrive, it is read again at once.
 */
export function mudaEm({info, contagem, lidaEm, flLenta}: Leitura, flIniciada = false): number | undefined {
  if (flLenta) return lidaEm;
  if (isEsperada(info, flIniciada)) return lidaEm + ESPERA_PARA_RELER;
  const mudanca = info.dsStatusAvaliacao === 'NAO_DISPONIVEL' ? fimDe(contagem) : minimoEm({info, lidaEm});
  if (mudanca === undefined) return undefined;
  return mudanca > lidaEm ? mudanca + SEGUNDO : lidaEm + ESPERA_PARA_RELER;
}

/**
 * Tells whether the record may change at any moment. After the server has accepted the start, the record will soon
 * show the exam as running. Before the start, the study centre may still release a blocked exam, until the time for
 * starting it (`nrTolerancia`) is over.
 */
const isEsperada = (info: InfoAgendamentoAvaliacao, flIniciada: boolean): boolean =>
  flIniciada
    ? !isEmAndamento(info) && !isFinalizada(info)
    : info.dsStatusAvaliacao === 'NAO_LIBERADO' && segundosDe(info.nrTolerancia) !== 0;

function minimoEm({info, lidaEm}: Pick<Leitura, 'info' | 'lidaEm'>): number | undefined {
  const decorridos = segundosDe(info.nrTempoDecorrido);
  if (!isEmAndamento(info) || info.flPodeFinalizar || !info.nrTempoPermanencia || Number.isNaN(decorridos))
    return undefined;
  return lidaEm + info.nrTempoPermanencia * MINUTO - decorridos * SEGUNDO;
}

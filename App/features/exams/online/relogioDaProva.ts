import type {InfoAgendamentoAvaliacao} from '@/api/main/avaliacaoTypes';

export interface Contagem {
  segundos: number;
  /** As from `Date.now()`. */
  desde: number;
}

export interface Leitura {
  info: InfoAgendamentoAvaliacao;
  contagem: Contagem;
  lidaEm: number;
  /** An earlier record already showed the exam as running, so the app knows when it ends. */
  flCorria: boolean;
  /** The first record of a running exam came so late that its countdown may end too early. */
  flLenta: boolean;
}

const SEGUNDO = 1000;
const MINUTO = 60 * SEGUNDO;
/** Just after the start, the server may not have set the exam's time yet. */
const PRAZO_PARA_ESGOTAR = 3 * SEGUNDO;
export const ESPERA_PARA_RELER = 5 * SEGUNDO;
const RESPOSTA_LENTA = 2 * SEGUNDO;

const TEMPOS: Record<string, 'nrTempoIniciar' | 'nrTempoFinalizar' | undefined> = {
  NAO_DISPONIVEL: 'nrTempoIniciar',
  LIBERADO: 'nrTempoFinalizar',
  NAO_LIBERADO: 'nrTempoFinalizar',
  EM_ANDAMENTO: 'nrTempoFinalizar',
};

/** Reads a time such as "01:02:05". NaN if it is missing or unreadable. */
export function segundosDe(tempo: string | null | undefined): number {
  const texto = String(tempo ?? '').trim();
  if (texto.startsWith('-')) return 0;
  const [, horas, minutos, segundos] = /^(\d+):(\d{1,2}):(\d{1,2})$/.exec(texto) ?? [];
  return Number(horas) * 3600 + Number(minutos) * 60 + Number(segundos);
}

export const fimDe = ({segundos, desde}: Contagem): number => desde + segundos * SEGUNDO;

export const restantes = (contagem: Contagem, agora: number): number =>
  Math.max(contagem.segundos - Math.max(Math.floor((agora - contagem.desde) / SEGUNDO), 0), 0);

/** Undefined if the record lacks a time that its status needs. */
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
  // A finished exam has no time to count down, but the app still needs to know when its time runs out.
  if (!campo) return {...leitura, contagem: antes?.contagem ?? {segundos: 0, desde: agora}};
  const segundos = segundosDe(info[campo]);
  if (Number.isNaN(segundos)) return undefined;
  // `desde` is when the server calculated the time left. If no known end tells that moment, the request
  // counts, so that the student never sees more time than there is.
  const conhecida = flCorria && isEmAndamento(info) ? fimDe(antes.contagem) - segundos * SEGUNDO : pedidaEm;
  const desde = conhecida > pedidaEm && conhecida <= agora ? conhecida : pedidaEm;
  return {...leitura, contagem: {segundos, desde}};
}

export const isEmAndamento = ({dsStatusAvaliacao}: InfoAgendamentoAvaliacao) =>
  dsStatusAvaliacao === 'EM_ANDAMENTO';
export const isFinalizada = ({dsStatusAvaliacao}: InfoAgendamentoAvaliacao) =>
  dsStatusAvaliacao === 'FINALIZADO';
/** The subject of an ENADE mock exam has this code in its name. */
export const isSimulado = ({nmDisciplina}: Partial<InfoAgendamentoAvaliacao> = {}) =>
  String(nmDisciplina ?? '')
    .toUpperCase()
    .includes('VAVERAV-ID');

/** Undefined if the time hasn't begun to run, or if the exam ended without the app seeing it running. */
export function esgotaEm({info, contagem, lidaEm, flCorria}: Leitura): number | undefined {
  const fim = fimDe(contagem);
  if (isFinalizada(info)) return flCorria ? Math.max(fim, lidaEm) : undefined;
  const flAberta = TEMPOS[info.dsStatusAvaliacao ?? ''] === 'nrTempoFinalizar';
  const flCorreu = segundosDe(info.nrTempoDecorrido) !== 0 || (isEmAndamento(info) && contagem.segundos > 0);
  if (!flAberta || !flCorreu) return undefined;
  // For an end in the past each record gives a new moment, at which the app checks again.
  return Math.max(fim, flCorria ? lidaEm : lidaEm + PRAZO_PARA_ESGOTAR);
}

/** The phone's clock isn't used, because it may be wrong. */
export const isEsgotada = ({info, contagem}: Leitura): boolean =>
  isFinalizada(info) || contagem.segundos === 0;

/** False if the time ran out after the app had seen the exam running: `esgotaEm` is used for that. */
export const isEncerrada = ({info, contagem, lidaEm, flCorria}: Leitura): boolean =>
  isFinalizada(info) && (!flCorria || fimDe(contagem) > lidaEm);

/** Undefined also if the app hasn't seen the exam running: a new attempt can begin with the record of a finished one. */
export const encerradaEm = (leitura: Leitura | undefined): number | undefined =>
  leitura?.flCorria && isEncerrada(leitura) ? leitura.lidaEm : undefined;

/** Undefined if no change is expected before the exam's time ends. */
export function mudaEm({info, contagem, lidaEm, flLenta}: Leitura, flIniciada = false): number | undefined {
  if (flLenta) return lidaEm;
  if (isEsperada(info, flIniciada)) return lidaEm + ESPERA_PARA_RELER;
  const mudanca = info.dsStatusAvaliacao === 'NAO_DISPONIVEL' ? fimDe(contagem) : minimoEm({info, lidaEm});
  if (mudanca === undefined) return undefined;
  return mudanca > lidaEm ? mudanca + SEGUNDO : lidaEm + ESPERA_PARA_RELER;
}

/** The server shows a started exam as running a little later, and may still release a blocked one. */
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

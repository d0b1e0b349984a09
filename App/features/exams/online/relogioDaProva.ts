import type {InfoAgendamentoAvaliacao} from '../../../api/main/avaliacaoTypes';

/** Seconds that run out, and when they began to. */
export interface Contagem {
  segundos: number;
  desde: number;
}

/** The schedule record of an attempt, with the time that it left. */
export interface Leitura {
  info: InfoAgendamentoAvaliacao;
  contagem: Contagem;
  lidaEm: number;
  /** An earlier record had told its end already. */
  flCorria: boolean;
  /** Its answer took so long that the clock may show too little. */
  flLenta: boolean;
}

const SEGUNDO = 1000;
const MINUTO = 60 * SEGUNDO;
/** An attempt whose time is over at once may have been read at the very moment of its start. */
const PRAZO_PARA_ESGOTAR = 3 * SEGUNDO;
export const ESPERA_PARA_RELER = 5 * SEGUNDO;
const RESPOSTA_LENTA = 2 * SEGUNDO;

const TEMPOS: Record<string, 'nrTempoIniciar' | 'nrTempoFinalizar' | undefined> = {
  NAO_DISPONIVEL: 'nrTempoIniciar',
  LIBERADO: 'nrTempoFinalizar',
  NAO_LIBERADO: 'nrTempoFinalizar',
  EM_ANDAMENTO: 'nrTempoFinalizar',
};

/** "01:02:05" in seconds, none for a time below zero; NaN for nothing or another form. */
export function segundosDe(tempo: string | null | undefined): number {
  const texto = String(tempo ?? '').trim();
  if (texto.startsWith('-')) return 0;
  const [, horas, minutos, segundos] = /^(\d+):(\d{1,2}):(\d{1,2})$/.exec(texto) ?? [];
  return Number(horas) * 3600 + Number(minutos) * 60 + Number(segundos);
}

export const fimDe = ({segundos, desde}: Contagem): number => desde + segundos * SEGUNDO;

/** Whole seconds that are left of a count. */
export const restantes = (contagem: Contagem, agora: number): number =>
  Math.max(contagem.segundos - Math.max(Math.floor((agora - contagem.desde) / SEGUNDO), 0), 0);

/**
 * What a record that has just arrived means for the clock. Where its status counts no time the count before goes on;
 * nothing comes of a record without the time that its status needs.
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
  // The server read its clock at some moment of a slow answer: an end that is known already tells at which. Otherwise
  // it was the first: time that the student doesn't have must not be shown.
  const conhecida = flCorria && isEmAndamento(info) ? fimDe(antes.contagem) - segundos * SEGUNDO : pedidaEm;
  const desde = conhecida > pedidaEm && conhecida <= agora ? conhecida : pedidaEm;
  return {...leitura, contagem: {segundos, desde}};
}

export const isEmAndamento = ({dsStatusAvaliacao}: InfoAgendamentoAvaliacao) =>
  dsStatusAvaliacao === 'EM_ANDAMENTO';
export const isFinalizada = ({dsStatusAvaliacao}: InfoAgendamentoAvaliacao) =>
  dsStatusAvaliacao === 'FINALIZADO';
/** ENADE mock exams are known by the name of their subject. */
export const isSimulado = ({nmDisciplina}: Partial<InfoAgendamentoAvaliacao> = {}) =>
  String(nmDisciplina ?? '')
    .toUpperCase()
    .includes('VAVERAV-ID');

/**
 * When the time of the attempt will be over by the phone's clock; nothing while it doesn't run. An attempt that was
 * closed after it had been read keeps its end, which then leads out of the exam.
 */
export function esgotaEm({info, contagem, lidaEm, flCorria}: Leitura): number | undefined {
  const fim = fimDe(contagem);
  if (isFinalizada(info)) return flCorria ? Math.max(fim, lidaEm) : undefined;
  const flAberta = TEMPOS[info.dsStatusAvaliacao ?? ''] === 'nrTempoFinalizar';
  const flCorreu = segundosDe(info.nrTempoDecorrido) !== 0 || (isEmAndamento(info) && contagem.segundos > 0);
  if (!flAberta || !flCorreu) return undefined;
  // An end that has passed is a new moment with each record: whoever waits for it hears of it again.
  return Math.max(fim, flCorria ? lidaEm : lidaEm + PRAZO_PARA_ESGOTAR);
}

/** The server itself has said that no time is left. */
export const isEsgotada = ({info, contagem}: Leitura): boolean =>
  isFinalizada(info) || contagem.segundos === 0;

/** Finished before its time was over, or before it was opened here: there is nothing to go on with. */
export const isEncerrada = ({info, contagem, lidaEm, flCorria}: Leitura): boolean =>
  isFinalizada(info) && (!flCorria || fimDe(contagem) > lidaEm);

/**
 * When the record will allow more than it does: a second after the exam opens, or after its minimum time. One that
 * should have changed by now, or may change at any moment, is read again a little later.
 */
export function mudaEm({info, contagem, lidaEm, flLenta}: Leitura, flIniciada = false): number | undefined {
  if (flLenta) return lidaEm;
  if (isEsperada(info, flIniciada)) return lidaEm + ESPERA_PARA_RELER;
  const mudanca = info.dsStatusAvaliacao === 'NAO_DISPONIVEL' ? fimDe(contagem) : minimoEm({info, lidaEm});
  if (mudanca === undefined) return undefined;
  return mudanca > lidaEm ? mudanca + SEGUNDO : lidaEm + ESPERA_PARA_RELER;
}

/** The study centre may release the exam until the tolerance is over; a start that was accepted has to show. */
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

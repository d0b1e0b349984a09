import type {InfoAgendamentoAvaliacao} from '../../../api/main/avaliacaoTypes';

/** Seconds that run out, and when they began to. */
export interface Contagem {
  segundos: number;
  desde: number;
}

/** The schedule record of an attempt, with the time that it left when it arrived. */
export interface Leitura {
  info: InfoAgendamentoAvaliacao;
  contagem: Contagem;
  lidaEm: number;
}

const SEGUNDO = 1000;
const MINUTO = 60 * SEGUNDO;
/** An attempt whose time is over at once may have been read at the very moment of its start. */
const PRAZO_PARA_ESGOTAR = 3 * SEGUNDO;
export const ESPERA_PARA_RELER = 5 * SEGUNDO;

const TEMPOS: Record<string, 'nrTempoIniciar' | 'nrTempoFinalizar' | undefined> = {
  NAO_DISPONIVEL: 'nrTempoIniciar',
  LIBERADO: 'nrTempoFinalizar',
  NAO_LIBERADO: 'nrTempoFinalizar',
  EM_ANDAMENTO: 'nrTempoFinalizar',
};

/** "01:02:05" in seconds; NaN for nothing or another form. */
export function segundosDe(tempo: string | null | undefined): number {
  const [, horas, minutos, segundos] = /^(\d+):(\d{1,2}):(\d{1,2})$/.exec(tempo?.trim() ?? '') ?? [];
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
  const campo = TEMPOS[info.dsStatusAvaliacao ?? ''];
  if (!campo) return {info, contagem: antes?.contagem ?? {segundos: 0, desde: agora}, lidaEm: agora};
  const segundos = segundosDe(info[campo]);
  if (Number.isNaN(segundos)) return undefined;
  const flCorria = isEmAndamento(info) && antes && isEmAndamento(antes.info);
  const desde = flCorria ? entre(pedidaEm, fimDe(antes.contagem) - segundos * SEGUNDO, agora) : agora;
  return {info, contagem: {segundos, desde}, lidaEm: agora};
}

/** The server read its clock at some moment of a slow answer: an end that is known already tells at which. */
const entre = (menor: number, valor: number, maior: number) => Math.max(menor, Math.min(valor, maior));

export const isEmAndamento = ({dsStatusAvaliacao}: InfoAgendamentoAvaliacao) =>
  dsStatusAvaliacao === 'EM_ANDAMENTO';
export const isFinalizada = ({dsStatusAvaliacao}: InfoAgendamentoAvaliacao) =>
  dsStatusAvaliacao === 'FINALIZADO';
/** ENADE mock exams are known by the name of their subject. */
export const isSimulado = ({nmDisciplina}: Partial<InfoAgendamentoAvaliacao> = {}) =>
  Boolean(nmDisciplina?.toUpperCase().includes('VAVERAV-ID'));

/**
 * When the time of the attempt will be over; nothing while it doesn't run. An attempt that was closed after it had been
 * read keeps its end, which then leads out of the exam.
 */
export function esgotaEm({info, contagem, lidaEm}: Leitura): number | undefined {
  const flAberta = TEMPOS[info.dsStatusAvaliacao ?? ''] === 'nrTempoFinalizar' || isFinalizada(info);
  const flCorreu = segundosDe(info.nrTempoDecorrido) !== 0 || (isEmAndamento(info) && contagem.segundos > 0);
  return flAberta && flCorreu ? Math.max(fimDe(contagem), lidaEm + PRAZO_PARA_ESGOTAR) : undefined;
}

/**
 * When the record will allow more than it does: a second after the exam opens, or after its minimum time. One that
 * should have changed by now is read again a little later.
 */
export function mudaEm({info, contagem, lidaEm}: Leitura): number | undefined {
  const mudanca = info.dsStatusAvaliacao === 'NAO_DISPONIVEL' ? fimDe(contagem) : minimoEm({info, lidaEm});
  if (mudanca === undefined) return undefined;
  return mudanca > lidaEm ? mudanca + SEGUNDO : lidaEm + ESPERA_PARA_RELER;
}

function minimoEm({info, lidaEm}: Pick<Leitura, 'info' | 'lidaEm'>): number | undefined {
  const decorridos = segundosDe(info.nrTempoDecorrido);
  if (!isEmAndamento(info) || info.flPodeFinalizar || !info.nrTempoPermanencia || Number.isNaN(decorridos))
    return undefined;
  return lidaEm + info.nrTempoPermanencia * MINUTO - decorridos * SEGUNDO;
}

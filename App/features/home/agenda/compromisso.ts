/*
 * Orders appointments by their end and derives what a card shows from the event's texts and dates.
 * Kinds are recognised by words within those texts, ignoring case.
 */
import type {CompromissoPlanoEstudo} from '@/api/main/ensino/calendario';
import {dateUtil} from '@/core/dates/dateUtil';
import {Colors} from '@/theme/Colors';

export type Compromisso = Partial<CompromissoPlanoEstudo>;

/**
 * Sorts a copy, so the input stays as it was. Two entries without an end give Infinity - Infinity,
 * which is NaN; || 0 turns that into a tie.
 */
export const ordenarCompromissos = (compromissos: readonly Compromisso[]): Compromisso[] =>
  [...compromissos].sort((a, b) => (a.dhFinal ?? Infinity) - (b.dhFinal ?? Infinity) || 0);

/**
 * Only texto is lowercased, so the words searched for must be given in lower case.
 */
const contem = (texto: string | null | undefined, ...procurados: string[]) => {
  const minusculo = texto?.toLowerCase() ?? '';
  return procurados.some(procurado => minusculo.includes(procurado));
};

/** In the phone's time zone. */
const isHoje = (instante: number | null | undefined) =>
  instante != null && new Date(instante).toDateString() === new Date().toDateString();

export function buscarDadosCadaItem(compromisso: Compromisso) {
  const {dhInicial, dhFinal, dsTipoEvento, dsSubtipoEvento, dsTipoAlerta} = compromisso;
  const {ddmmyy} = dateUtil();
  const isProva = contem(dsTipoEvento, 'prova');
  const isProvaSubstitutiva = contem(dsSubtipoEvento, 'provas substitutivas', 'prova substitutiva');
  const tipos = {
    isProva,
    isProvaSubstitutiva,
    isApresentarBotaoAgendar: isProva && contem(dsSubtipoEvento, 'solicitação'),
    isAulaAoVivo: contem(dsTipoEvento, 'ao vivo') || contem(dsTipoAlerta, 'ao vivo'),
  };
  const ateOFim = {
    ...tipos,
    descricaoHorario: 'Disponível até:',
    data: ddmmyy(dhFinal),
    borderColor: isHoje(dhFinal) ? Colors.red : Colors.scienceBlue,
  };
  // The order of these checks decides when several kinds match: substitute exam, exam, live class,
  // then the rest.
  if (isProvaSubstitutiva) return {...ateOFim, titulo: 'PROVA SUBSTITUTIVA'};
  if (isProva) return {...ateOFim, titulo: 'PROVA DISPONÍVEL'};
  if (tipos.isAulaAoVivo) {
    // A live class shows its start, or its end when no start is given.
    return {
      ...tipos,
      titulo: 'AULA AO VIVO',
      descricaoHorario: 'Começa em:',
      data: ddmmyy(dhInicial ?? dhFinal),
      borderColor: Colors.cello,
    };
  }
  return {...ateOFim, titulo: tituloPorTipo(dsTipoEvento ?? '', dsTipoAlerta ?? '')};
}

/**
 * "Fórum" with "FÓRUM" stays "Fórum"; "Atividade" with "Entrega" becomes "ATIVIDADE - ENTREGA". An
 * empty part is dropped with its dash.
 */
function tituloPorTipo(tipoEvento: string, tipoAlerta: string): string {
  if (tipoEvento.toLowerCase() === tipoAlerta.toLowerCase()) return tipoEvento;
  return [tipoEvento, tipoAlerta]
    .filter(Boolean)
    .map(tipo => tipo.toUpperCase())
    .join(' - ');
}

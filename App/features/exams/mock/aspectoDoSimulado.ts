/*
 * Maps a status text to a theme colour.
 */
import {Colors} from '../../../theme/Colors';

/**
 * Keys must match the status exactly, including capitals and accents.
 */
const CORES: Record<string, string | undefined> = {
  'Agendamento pendente': Colors.amber,
  'Agendamento realizado': Colors.green,
  'Agendamento Cancelado': Colors.redRibbon,
  'Avaliação em Andamento': Colors.green,
  'Avaliação Realizada': Colors.green,
  'Avaliação Disponível': Colors.green,
  Ausente: Colors.redRibbon,
};

/**
 * Null and unlisted statuses give Colors.cello.
 */
export const corDoStatus = (dsStatus: string | null | undefined): string =>
  CORES[dsStatus ?? ''] ?? Colors.cello;

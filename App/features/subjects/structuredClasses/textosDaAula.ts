/*
 * Builds the title and the detail line of a class, filling the gaps in partial data.
 */
import type {AulaEstruturada} from '@/api/main/lyceum/planoEnsinoTypes';

/**
 * Type 3, the default, isn't listed here, so it falls through to 'Teórico/Prático'.
 */
const TIPOS: Record<number, string | undefined> = {1: 'Teórico', 2: 'Prático'};

export const textosDaAula = ({ordem, conteudo, tipoAula, cargaHoraria}: Partial<AulaEstruturada>) => ({
  titulo: `#${ordem ?? 1} ${conteudo ?? ''}`,
  detalhe: `${TIPOS[tipoAula ?? 3] ?? 'Teórico/Prático'} • carga horária ${cargaHoraria ?? '--'}h/a`,
});

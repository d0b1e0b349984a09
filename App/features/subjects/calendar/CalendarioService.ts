/*
 * Maps each calendar tab to its two server requests, one for a page of events and one for their
 * total number.
 */
import {mainApi} from '@/api/main/MainApi';

const QT_POR_PAGINA = 10;

export type AbaCalendario = 'hoje' | 'proximos' | 'encerrados';

/**
 * The order in each pair matters: position 0 lists and position 1 counts.
 */
const requisicoes = {
  hoje: ['listarCalendarioHoje', 'countCalendarioHoje'],
  proximos: ['listarCalendarioProximos', 'countCalendarioProximos'],
  encerrados: ['listarCalendarioEncerrados', 'countCalendarioEncerrados'],
} as const;

export const CalendarioService = {
  buscar: (aba: AbaCalendario, shortname: string, page: number) =>
    mainApi()[requisicoes[aba][0]]({shortname, page, pageSize: QT_POR_PAGINA}),
  buscarQuantidade: (aba: AbaCalendario, shortname: string) => mainApi()[requisicoes[aba][1]]({shortname}),
};

import {MainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';

const QT_POR_PAGINA = 10;
const api = once(() => MainApi.create());

export type AbaCalendario = 'hoje' | 'proximos' | 'encerrados';

const requisicoes = {
  hoje: ['listarCalendarioHoje', 'countCalendarioHoje'],
  proximos: ['listarCalendarioProximos', 'countCalendarioProximos'],
  encerrados: ['listarCalendarioEncerrados', 'countCalendarioEncerrados'],
} as const;

/** Reads a subject's events page by page, starting with page 0, and their total number. */
export const CalendarioService = {
  buscar: (aba: AbaCalendario, shortname: string, page: number) =>
    api()[requisicoes[aba][0]]({shortname, page, pageSize: QT_POR_PAGINA}),
  buscarQuantidade: (aba: AbaCalendario, shortname: string) => api()[requisicoes[aba][1]]({shortname}),
};

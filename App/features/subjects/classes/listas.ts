import type {LoadAnswer} from '@/core/basics/settle';
import type {ApiResponse} from '@/core/http/types';
import type {useDisciplinaService} from '../public/useDisciplinaService';
import type {LinhaAula} from './LinhaAula';
import {linhasConceituais, linhasSobDemanda} from './linhasDeAulas';

interface Aviso {
  dsTitulo: string;
  dsSubtitulo: string;
}

export interface ListaDeAulas {
  dsTitulo: string;
  dsVazio: string;
  /** As usage events name the list. */
  cdTela: string;
  buscar: (
    servico: ReturnType<typeof useDisciplinaService>,
    cdShortname: string,
  ) => Promise<LoadAnswer<LinhaAula[]>>;
  /** Whether the player builds the addresses of the videos from link templates. */
  flTemplates: boolean;
  avisoInicio: Aviso;
  /** Shows `avisoInicio` only if the file isn't on the phone yet. */
  flInicioSoDoServidor?: boolean;
  avisoSucesso: Aviso;
  avisoFalha: Aviso;
}

const emLinhas =
  <T>(linhas: (itens: T[]) => LinhaAula[]) =>
  (answer: ApiResponse<T[]>): LoadAnswer<LinhaAula[]> =>
    answer.ok ? {ok: true, data: linhas(answer.data ?? [])} : {ok: false};

const avisos = {
  avisoInicio: {dsTitulo: 'Download iniciado', dsSubtitulo: 'Isso poderá levar alguns minutos.'},
  avisoSucesso: {
    dsTitulo: 'Sucesso ao transferir o arquivo!',
    dsSubtitulo: 'Caso não abrir automaticamente, verifique na pasta de Downloadas do seu dispositivo.',
  },
  avisoFalha: {
    dsTitulo: 'Não foi possível carregar os dados.',
    dsSubtitulo: 'Por favor, tente novamente.',
  },
};

const conceitual = {
  ...avisos,
  cdTela: 'AulasConceituaisComponent',
  flTemplates: true,
  avisoFalha: {...avisos.avisoFalha, dsTitulo: 'Não foi possível carregar os dados'},
};

export const aulasConceituais: ListaDeAulas = {
  ...conceitual,
  dsTitulo: 'Aulas conceituais',
  dsVazio: 'Não há aulas conceituais no momento.',
  buscar: (servico, cdShortname) =>
    servico.buscarAulasConceituais(cdShortname).then(emLinhas(linhasConceituais)),
};

export const aulasLibras: ListaDeAulas = {
  ...conceitual,
  dsTitulo: 'Aulas em Libras',
  dsVazio: 'Não há aulas conceituais no momento.',
  buscar: (servico, cdShortname) => servico.buscarAulasLibras(cdShortname).then(emLinhas(linhasConceituais)),
};

export const videosExtras: ListaDeAulas = {
  ...conceitual,
  dsTitulo: 'Vídeos extras',
  dsVazio: 'Não há vídeos extras no momento.',
  buscar: (servico, cdShortname) => servico.buscarVideosExtras(cdShortname).then(emLinhas(linhasConceituais)),
};

const caso = {
  ...avisos,
  cdTela: 'AulasEstudoCasoComponent',
  dsVazio: 'Não há aulas de estudos de caso no momento.',
  flTemplates: true,
  flInicioSoDoServidor: true,
  avisoInicio: {
    dsTitulo: 'Inicializando o download!',
    dsSubtitulo: 'Isso pode levar muito tempo, dependendo de sua conexão e tamanho do arquivo.',
  },
};

export const estudoCaso: ListaDeAulas = {
  ...caso,
  dsTitulo: 'Estudo de caso',
  buscar: (servico, cdShortname) =>
    servico.buscarAulasEstudoCaso(cdShortname).then(emLinhas(linhasConceituais)),
};

export const estudoCasoLibras: ListaDeAulas = {
  ...caso,
  dsTitulo: 'Estudo de caso em Libras',
  buscar: (servico, cdShortname) =>
    servico.buscarAulasEstudoCasoLibras(cdShortname).then(emLinhas(linhasConceituais)),
};

export const aulasExtras: ListaDeAulas = {
  ...avisos,
  cdTela: 'AulasExtrasComponent',
  dsTitulo: 'Aulas extras',
  dsVazio: 'Não há aulas extras no momento.',
  flTemplates: false,
  buscar: (servico, cdShortname) => servico.buscarAulasExtras(cdShortname).then(emLinhas(linhasSobDemanda)),
  avisoSucesso: {
    dsTitulo: 'Sucesso ao transferir o arquivo!',
    dsSubtitulo: 'verifique na pasta de Downloadas do seu dispositivo.',
  },
};

export const palestras: ListaDeAulas = {
  ...avisos,
  cdTela: 'AulasPalestrasComponent',
  dsTitulo: 'Aulas ao Vivo / Palestras',
  dsVazio: 'Não há palestras no momento.',
  flTemplates: false,
  buscar: (servico, cdShortname) =>
    servico.buscarAulasPalestras(cdShortname).then(emLinhas(linhasSobDemanda)),
};

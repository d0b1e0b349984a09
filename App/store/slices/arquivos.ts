/*
 * Defines two slices, one for the files of a course and one for the download link of a file. In
 * both, the data of the answer goes into the single result field, and a failure text reaches the
 * caller before the slice.
 */
import type {ArquivoCurso} from '@/api/main/ambiente/disciplinasTypes';
import {mainApi} from '@/api/main/MainApi';
import {callServer} from '../callServer';
import {legacySlice} from '../legacySlice';
import type {Params} from './params';

/**
 * `fetching` starts as true, so a screen sees a loading state even before its first request.
 */
const initial = {fetching: true, error: null as string | null};
/**
 * `params` holds the input while a request runs and is null afterwards. Because of `empty`, a new
 * request or a failure clears the old result.
 */
const fields = {fetching: 'fetching', error: 'error', input: 'params', empty: null} as const;

export const arquivosCurso = legacySlice(
  'arquivosCurso',
  {
    ...initial,
    params: null as Params<'listarArquivosDoCurso'> | null,
    arquivosCurso: null as ArquivoCurso[] | null,
  },
  {
    arquivosCurso: {
      ...fields,
      result: {arquivosCurso: 'arquivosCurso'},
      serve: callServer({
        call: (params: Params<'listarArquivosDoCurso'>) => mainApi().listarArquivosDoCurso(params),
        failure: 'Não foi possível carregar a listagem de arquivos.',
        failureFor: 'both',
        callerFirst: true,
      }),
    },
  },
);

export const arquivosDownload = legacySlice(
  'arquivosDownload',
  {
    ...initial,
    params: null as Params<'getArquivoDownloadLink'> | null,
    downloadLink: null as string | null,
  },
  {
    arquivosDownload: {
      ...fields,
      result: {downloadLink: 'downloadLink'},
      serve: callServer({
        call: (params: Params<'getArquivoDownloadLink'>) => mainApi().getArquivoDownloadLink(params),
        failure: 'Não foi possível carregar o link para download do arquivo.',
        failureFor: 'both',
        callerFirst: true,
      }),
    },
  },
);

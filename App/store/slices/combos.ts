/*
 * Defines one slice per selection list: years, modules, subjects, mediators and categories. They
 * share their status fields and the way they are served, and differ in the call, its parameters
 * and the list that it fills. As their action types differ, the lists can load at the same time
 * without superseding one another.
 */
import type {Disciplina, UsuarioDisciplina} from '@/api/main/ambiente/disciplinasTypes';
import type {CategoriaCombo} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import type {LoadAnswer} from '@/core/basics/settle';
import {callServer} from '../callServer';
import {legacySlice} from '../legacySlice';
import type {Params} from './params';

const idle = {fetching: false, error: null as string | null};
/**
 * With an empty array instead of null, a list can be mapped at any time: it is [] while loading,
 * after a failure and when the answer has no data.
 */
const fields = {fetching: 'fetching', error: 'error', empty: []} as const;

/**
 * Only the slice is given the text, for example "Não foi possível carregar a listagem de módulos";
 * requestOf reads it from there for its caller.
 */
const serveList = <Input = undefined>(
  names: string,
  call: (input: Input) => Promise<LoadAnswer<unknown[]>>,
) => callServer({call, failure: `Não foi possível carregar a listagem de ${names}`, failureFor: 'slice'});

/**
 * Without an `input`, the request creator takes just resolve and reject.
 */
export const comboAno = legacySlice(
  'comboAno',
  {...idle, listaAno: [] as Codigo[]},
  {
    comboAno: {
      ...fields,
      result: {data: 'listaAno'},
      serve: serveList('anos disponíveis', () => mainApi().comboAno()),
    },
  },
);

/**
 * `params` must exist in the state under the name given as `input`; otherwise the running
 * request's parameters wouldn't be kept there.
 */
export const comboModulo = legacySlice(
  'comboModulo',
  {...idle, params: null as Params<'comboModulo'> | null, listaModulo: [] as Codigo[]},
  {
    comboModulo: {
      ...fields,
      input: 'params',
      result: {data: 'listaModulo'},
      serve: serveList('módulos', (params: Params<'comboModulo'>) => mainApi().comboModulo(params)),
    },
  },
);

export const comboDisciplina = legacySlice(
  'comboDisciplina',
  {...idle, params: null as Params<'comboDisciplina'> | null, listaDisciplina: [] as Disciplina[]},
  {
    comboDisciplina: {
      ...fields,
      input: 'params',
      result: {data: 'listaDisciplina'},
      serve: serveList('disciplinas', (params: Params<'comboDisciplina'>) =>
        mainApi().comboDisciplina(params),
      ),
    },
  },
);

export const comboMediador = legacySlice(
  'comboMediador',
  {...idle, params: null as Params<'comboMediador'> | null, listaMediador: [] as UsuarioDisciplina[]},
  {
    comboMediador: {
      ...fields,
      input: 'params',
      result: {data: 'listaMediador'},
      serve: serveList('mediadores', (params: Params<'comboMediador'>) => mainApi().comboMediador(params)),
    },
  },
);

/**
 * `data` names the field of the success action, `listaCategoria` the state field into which the
 * reducer copies it.
 */
export const comboCategoria = legacySlice(
  'comboCategoria',
  {...idle, listaCategoria: [] as CategoriaCombo[]},
  {
    comboCategoria: {
      ...fields,
      result: {data: 'listaCategoria'},
      serve: serveList('categorias', () => mainApi().comboCategoria()),
    },
  },
);

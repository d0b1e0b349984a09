import type {Disciplina, UsuarioDisciplina} from '../../api/main/ambiente/disciplinasTypes';
import type {CategoriaCombo} from '../../api/main/atendimentoTypes';
import {MainApi} from '../../api/main/MainApi';
import type {Codigo} from '../../api/types';
import type {LoadAnswer} from '../../core/hooks/settle';
import {callServer} from '../callServer';
import {legacySlice} from '../legacySlice';
import type {Params} from './params';

// The choices of the five drop-down lists in the form that starts a conversation with a mediator.

const parado = {fetching: false, error: null as string | null};
const fields = {fetching: 'fetching', error: 'error', empty: []} as const;

const listar = <Input = undefined>(nomes: string, call: (input: Input) => Promise<LoadAnswer<unknown[]>>) =>
  callServer({call, failure: `Não foi possível carregar a listagem de ${nomes}`, failureFor: 'slice'});

export const comboAno = legacySlice(
  'comboAno',
  {...parado, listaAno: [] as Codigo[]},
  {
    comboAno: {
      ...fields,
      result: {data: 'listaAno'},
      serve: listar('anos disponíveis', () => MainApi.create().comboAno()),
    },
  },
);

export const comboModulo = legacySlice(
  'comboModulo',
  {...parado, params: null as Params<'comboModulo'> | null, listaModulo: [] as Codigo[]},
  {
    comboModulo: {
      ...fields,
      input: 'params',
      result: {data: 'listaModulo'},
      serve: listar('módulos', (params: Params<'comboModulo'>) => MainApi.create().comboModulo(params)),
    },
  },
);

export const comboDisciplina = legacySlice(
  'comboDisciplina',
  {...parado, params: null as Params<'comboDisciplina'> | null, listaDisciplina: [] as Disciplina[]},
  {
    comboDisciplina: {
      ...fields,
      input: 'params',
      result: {data: 'listaDisciplina'},
      serve: listar('disciplinas', (params: Params<'comboDisciplina'>) =>
        MainApi.create().comboDisciplina(params),
      ),
    },
  },
);

export const comboMediador = legacySlice(
  'comboMediador',
  {...parado, params: null as Params<'comboMediador'> | null, listaMediador: [] as UsuarioDisciplina[]},
  {
    comboMediador: {
      ...fields,
      input: 'params',
      result: {data: 'listaMediador'},
      serve: listar('mediadores', (params: Params<'comboMediador'>) =>
        MainApi.create().comboMediador(params),
      ),
    },
  },
);

export const comboCategoria = legacySlice(
  'comboCategoria',
  {...parado, listaCategoria: [] as CategoriaCombo[]},
  {
    comboCategoria: {
      ...fields,
      result: {data: 'listaCategoria'},
      serve: listar('categorias', () => MainApi.create().comboCategoria()),
    },
  },
);

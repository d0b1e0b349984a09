/*
 * Keeps the allies and photos of a student's life project in two lists. Requests for either go
 * through `save` and `takeOut`, which change the list in place, so the next read shows the result.
 */
import type {AliadoPlanoDeEstudo, FotoPlanoDeEstudo} from '../../App/api/ava/projetoDeVida.ts';
import {answer, type Answers} from '../call.ts';
import {state} from '../state.ts';

export const aliados = state<AliadoPlanoDeEstudo[]>('aliados', () => [
  {
    ID_PLANO_DE_ESTUDO_ALIADOS: 61,
    NM_ALIADO: 'Lúcia Duarte',
    TP_GRAU_PARENTESCO: 'Mãe',
    NR_TELEFONE: '(44) 99911-2233',
    NM_EMAIL: 'lucia.duarte@exemplo.com',
  },
]);

export const fotosDoProjeto = state<FotoPlanoDeEstudo[]>('fotosDoProjeto', () => [
  {ID_PLANO_DE_ESTUDO_FOTOS: 71, NM_ARQUIVO: 'foto-do-inicio.png', TP_FOTO: '1'},
]);

/**
 * Ids from the address are text, so both sides are compared as text: '61' finds 61. The 404 is
 * thrown before `splice`, which would remove the last record if given -1.
 */
function takeOut<T>(list: T[], field: keyof T, id: unknown): T {
  const place = list.findIndex(record => String(record[field]) === String(id));
  if (place < 0) throw answer(404, {message: `This student has no record ${id}`});
  return list.splice(place, 1)[0];
}

/**
 * A missing or zero id adds a record under the new `id`; any other must already be in this
 * student's list. An update merges, so fields that weren't sent keep their values.
 */
function save<T extends object>(list: T[], field: keyof T, sent: T, id: number): T {
  if (!sent[field]) {
    const saved = {...sent, [field]: id};
    list.push(saved);
    return saved;
  }
  const known = list.find(record => String(record[field]) === String(sent[field]));
  if (!known) throw answer(404, {message: `This student has no record ${sent[field]}`});
  return Object.assign(known, sent);
}

export default {
  getListAliadosProjetoDeVida: ({of}) => of(aliados),
  // The new number is drawn before `save` decides, so an update uses one up too.
  postAliadosProjetoDeVida: ({of, body, world}) => ({
    result: save(of(aliados), 'ID_PLANO_DE_ESTUDO_ALIADOS', body<AliadoPlanoDeEstudo>(), world.nextId()),
  }),
  deleteAliadosProjetoDeVida: ({of, params}) =>
    void takeOut(of(aliados), 'ID_PLANO_DE_ESTUDO_ALIADOS', params.idAliado),

  getInfoFotosProjetoDeVida: ({of}) => of(fotosDoProjeto),
  postFotoProjetoDeVida: ({of, body, world}) =>
    void save(of(fotosDoProjeto), 'ID_PLANO_DE_ESTUDO_FOTOS', body<FotoPlanoDeEstudo>(), world.nextId()),
  deleteFotoProjetoDeVida: ({of, params}) => {
    takeOut(of(fotosDoProjeto), 'ID_PLANO_DE_ESTUDO_FOTOS', params.idPlanoDeEstudoFotos);
    return {msg: 'true'};
  },
} satisfies Answers<'AvaApi'>;

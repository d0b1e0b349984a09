/*
 * Keeps a student's joint debtors. Creating and updating share `gravar`, which tells them apart by
 * the id in the body. Reading one and deleting share `achar`, so an unknown id gives 404 in both.
 */
import type {DevedorSolidario} from '../../../App/api/main/lyceum/documentosTypes.ts';
import {answer, type Answers, type Call} from '../../call.ts';
import {state} from '../../state.ts';

export const devedores = state<DevedorSolidario[]>('devedores', () => []);

/**
 * Reduces a CPF to its digits, so that 123.456.789-09 and 12345678909 count as the same.
 */
const digitos = (cpf: DevedorSolidario['dsCpf']) => String(cpf ?? '').replace(/\D/g, '');

function achar({of, params}: Call) {
  const achado = of(devedores).find(one => one.idAlunoDevSolidario === Number(params.idAlunoDevSolidario));
  if (!achado) throw answer(404, {message: 'Devedor solidário não encontrado'});
  return achado;
}

function gravar({of, set, body, world}: Call) {
  const enviado = body<DevedorSolidario>();
  const id = enviado.idAlunoDevSolidario ?? world.nextId();
  // The record being saved is left out, or an update that keeps its CPF would be refused as a
  // duplicate.
  const outros = of(devedores).filter(one => one.idAlunoDevSolidario !== id);
  if (outros.some(one => digitos(one.dsCpf) === digitos(enviado.dsCpf)))
    throw answer(400, {errors: [{message: 'dsCpf: Já existe um devedor solidário com este CPF.'}]});
  // An updated record moves to the end of the list.
  set(devedores, [...outros, {...enviado, idAlunoDevSolidario: id}]);
}

export default {
  getDevedoresSolidarios: ({of}) => of(devedores),
  getDevedorSolidario: achar,
  postDevedorSolidario: gravar,
  putDevedorSolidario: gravar,
  deleteDevedorSolidario: call => {
    const achado = achar(call);
    call.set(
      devedores,
      call.of(devedores).filter(one => one !== achado),
    );
  },
} satisfies Answers<'MainApi'>;

/*
 * Supplies the choices of selection boxes that narrow down from year to module to subject, all
 * derived from the student's subjects, plus a mediator list.
 */
import type {Answers, Call} from '../../call.ts';
import {type Disciplina, disciplinas} from '../subjects/subjects.ts';

const SEM_MEDIADOR = 'ENREQ_51_2026';

/**
 * Subjects outside the curriculum share module 99, and `comboDisciplina` finds them again by that
 * number.
 */
const moduloDe = ({flCurricular, semestre}: Disciplina) => (flCurricular ? semestre : 99);

/**
 * Drops duplicates and nulls and puts the highest first: 2025, null, 2026, 2025 gives 2026, 2025.
 */
const distintos = (valores: (number | null)[]) =>
  [...new Set(valores)].filter(valor => valor !== null).sort((a, b) => b - a);

const doAno = ({of, query}: Call) => of(disciplinas).filter(({ano}) => String(ano) === query.get('ano'));

export default {
  comboAno: ({of}) => distintos(of(disciplinas).map(({ano}) => ano)),
  comboModulo: call => distintos(doAno(call).map(moduloDe)),
  comboDisciplina: call =>
    doAno(call).filter(disciplina => String(moduloDe(disciplina)) === call.query.get('semestre')),
  comboMediador: ({query}) =>
    query.get('cdShortname') === SEM_MEDIADOR
      ? []
      : [
          {id: 501, cdUsuario: 'MED001', nmUsuario: 'RENATA SOUZA LIMA'},
          {id: 502, cdUsuario: 'MED002', nmUsuario: 'MARCOS TEIXEIRA'},
        ],
} satisfies Answers<'MainApi'>;

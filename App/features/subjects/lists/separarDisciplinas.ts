/*
 * Sorts a student's active subjects into the lists that the screens show. An undefined input gives
 * four empty lists. The first two lists need `flCurricular` to be exactly true, and a curricular
 * subject with another enrolment type lands in neither of them.
 */
import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import type {Codigo} from '@/api/types';

/**
 * Names are put in upper case before the lookup, so entries must be written in capitals.
 */
const FORA_DOS_AMBIENTES = new Set(['INTERPRETAÇÃO', 'RACIOCÍNIO LÓGICO', 'VORTENA EAD']);

const texto = (valor: Codigo | null | undefined) => String(valor ?? '');

/**
 * `tipo` must be lower case, since just the subject's own value is converted: "Matriculado"
 * matches 'matriculado'.
 */
const temMatricula = ({tpMatricula}: Disciplina, tipo: string) => texto(tpMatricula).toLowerCase() === tipo;

export function separarDisciplinas(disciplinas: Disciplina[] | undefined) {
  const ativas = disciplinas?.filter(({flAtivo}) => flAtivo === true) ?? [];
  const curriculares = ativas.filter(({flCurricular}) => flCurricular === true);
  return {
    disciplinasMatriculadas: curriculares.filter(disciplina => temMatricula(disciplina, 'matriculado')),
    disciplinasCursadas: curriculares.filter(disciplina => temMatricula(disciplina, 'histórico')),
    // Only capitals count here: a subject with "tp_" is also in `cursosProficiencia`.
    outrosAmbientes: ativas.filter(
      ({flCurricular, cdShortname, nmDisciplina}) =>
        flCurricular === false &&
        !texto(cdShortname).startsWith('TP_') &&
        !FORA_DOS_AMBIENTES.has(texto(nmDisciplina).toUpperCase()),
    ),
    cursosProficiencia: ativas.filter(
      ({flCurricular, cdShortname}) => !flCurricular && texto(cdShortname).toUpperCase().startsWith('TP_'),
    ),
  };
}

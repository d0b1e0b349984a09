import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';

/** The academic subjects that are shown elsewhere. */
const FORA_DOS_AMBIENTES = new Set(['INTERPRETAÇÃO', 'RACIOCÍNIO LÓGICO', 'VORTENA EAD']);

const temMatricula = ({tpMatricula}: Disciplina, tipo: string) => tpMatricula?.toLowerCase() === tipo;

/** Sorts the active subjects into the lists of the subject categories. The server's order stays. */
export function separarDisciplinas(disciplinas: Disciplina[] | undefined) {
  const ativas = disciplinas?.filter(({flAtivo}) => flAtivo === true) ?? [];
  const curriculares = ativas.filter(({flCurricular}) => flCurricular === true);
  return {
    disciplinasMatriculadas: curriculares.filter(disciplina => temMatricula(disciplina, 'matriculado')),
    disciplinasCursadas: curriculares.filter(disciplina => temMatricula(disciplina, 'histórico')),
    // A lower-case "tp_" is in both lists.
    outrosAmbientes: ativas.filter(
      ({flCurricular, cdShortname, nmDisciplina}) =>
        flCurricular === false &&
        !cdShortname?.startsWith('TP_') &&
        !FORA_DOS_AMBIENTES.has(nmDisciplina?.toUpperCase() ?? ''),
    ),
    cursosProficiencia: ativas.filter(
      ({flCurricular, cdShortname}) => !flCurricular && cdShortname?.toUpperCase().startsWith('TP_'),
    ),
  };
}

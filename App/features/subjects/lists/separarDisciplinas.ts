import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';
import type {Codigo} from '../../../api/types';

/** The academic subjects that are shown elsewhere. */
const FORA_DOS_AMBIENTES = new Set(['INTERPRETAÇÃO', 'RACIOCÍNIO LÓGICO', 'VORTENA EAD']);

/** Back ends send texts of digits as numbers, too. */
const texto = (valor: Codigo | null | undefined) => String(valor ?? '');

const temMatricula = ({tpMatricula}: Disciplina, tipo: string) => texto(tpMatricula).toLowerCase() === tipo;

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
        !texto(cdShortname).startsWith('TP_') &&
        !FORA_DOS_AMBIENTES.has(texto(nmDisciplina).toUpperCase()),
    ),
    cursosProficiencia: ativas.filter(
      ({flCurricular, cdShortname}) => !flCurricular && texto(cdShortname).toUpperCase().startsWith('TP_'),
    ),
  };
}

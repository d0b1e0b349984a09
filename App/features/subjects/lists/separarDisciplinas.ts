import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import type {Codigo} from '@/api/types';

/** The names of subjects that other screens show. The list `outrosAmbientes` leaves them out. */
const FORA_DOS_AMBIENTES = new Set(['INTERPRETAÇÃO', 'RACIOCÍNIO LÓGICO', 'VORTENA EAD']);

/** The value as a text. Servers may send a text of digits as a number. */
const texto = (valor: Codigo | null | undefined) => String(valor ?? '');

const temMatricula = ({tpMatricula}: Disciplina, tipo: string) => texto(tpMatricula).toLowerCase() === tipo;

/**
 * Divides the active subjects into the lists that the app shows, such as current and completed subjects. Each list
 * keeps the server's order.
 */
export function separarDisciplinas(disciplinas: Disciplina[] | undefined) {
  const ativas = disciplinas?.filter(({flAtivo}) => flAtivo === true) ?? [];
  const curriculares = ativas.filter(({flCurricular}) => flCurricular === true);
  return {
    disciplinasMatriculadas: curriculares.filter(disciplina => temMatricula(disciplina, 'matriculado')),
    disciplinasCursadas: curriculares.filter(disciplina => temMatricula(disciplina, 'histórico')),
    // Short names with "TP_" or "tp_" belong to proficiency tracks, which `cursosProficiencia` contains. This list
    // leaves out only those with capitals, so a subject with "tp_" is in both lists.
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

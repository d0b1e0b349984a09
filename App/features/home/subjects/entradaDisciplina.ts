/*
 * Gives the differently shaped entries of the subject lists one common reading: the subject
 * inside, its name, its coloured marks and whether it matches a search. The other functions go
 * through the unwrapping first, and the category has to be passed along because the shape of an
 * entry alone doesn't settle how to read it.
 */
import type {Disciplina, ItemDisciplina} from '@/api/main/ambiente/disciplinasTypes';
import type {DisciplinaPendente} from '@/api/main/lyceum/notasTypes';
import {searchKey} from '@/core/texts/accents';
import {isNotNullOrEmpty} from '@/core/texts/values';
import {Colors} from '@/theme/Colors';
import type {CodigoCategoria} from './categorias';

/** The server sends the lists of the categories in different forms. */
export type EntradaDisciplina = Disciplina | ItemDisciplina | DisciplinaPendente;

export function disciplinaDaEntrada(
  entrada: EntradaDisciplina,
  cdItem: CodigoCategoria,
): Partial<Disciplina> {
  // In the list of pending subjects, `disciplina` is only the subject's code.
  const interna = cdItem !== 'PENDENTES' && 'disciplina' in entrada ? entrada.disciplina : undefined;
  // A wrapper yields its inner object; an entry without one is taken as the subject itself, with
  // fields that may be missing.
  return interna && typeof interna === 'object' ? interna : (entrada as Partial<Disciplina>);
}

export const nomeDaDisciplina = ({nome, nmDisciplina}: Partial<Disciplina>) => nome || nmDisciplina || '';

const CORES_DETALHE: Record<string, string> = {
  dependência: Colors.persianRed,
  adaptação: Colors.amber,
  curricular: Colors.cello,
  histórico: Colors.pictonBlue,
};

/**
 * Compares in lower case, so "Dependência" finds its colour; a missing or unknown detail gets the
 * default.
 */
const getCorDetalhe = ({tpDetalhe}: Partial<Disciplina>) =>
  CORES_DETALHE[tpDetalhe?.toLowerCase() ?? ''] ?? Colors.cello;

export function etiquetasDaEntrada(entrada: EntradaDisciplina, cdItem: CodigoCategoria) {
  const disciplina = disciplinaDaEntrada(entrada, cdItem);
  const {tpDetalhe, tpMatricula, tpProva} = disciplina;
  const cor = getCorDetalhe(disciplina);
  // The kind of exam may be on the subject or on its wrapper; the subject's own value goes first.
  const prova = tpProva || ('tpProva' in entrada ? entrada.tpProva : undefined);
  // Lists the marks for each category, and the record type forces a new category to be added here.
  // Exams fall back to a fixed word, while other missing texts are dropped below.
  const porCategoria: Record<CodigoCategoria, [texto: string | null | undefined, cor: string][]> = {
    QUALI: [[prova || 'qualificação', Colors.red]],
    SUB: [[prova || 'sub', Colors.red]],
    MATRICULADAS: [[tpDetalhe, cor]],
    CURSADAS: [[tpDetalhe, cor]],
    PROFICIENCIA: [
      [tpDetalhe, cor],
      [tpMatricula, cor],
    ],
    OUTROS: [[tpMatricula, cor]],
    PENDENTES: [['pendente', Colors.amber]],
  };
  const etiquetas = porCategoria[cdItem].flatMap(([texto, corDoTexto]) =>
    texto ? [{texto: `#${texto.toLowerCase()}`, cor: corDoTexto}] : [],
  );
  // Read from the entry itself, not from a wrapped subject.
  const flDigital = 'flDigital' in entrada && entrada.flDigital;
  return flDigital ? [...etiquetas, {texto: '   #digital', cor}] : etiquetas;
}

export function entradaCombina(entrada: EntradaDisciplina, cdItem: CodigoCategoria, busca: string): boolean {
  const procurado = searchKey(busca);
  // A blank search matches everything, including subjects without any text.
  if (!procurado) return true;
  const disciplina = disciplinaDaEntrada(entrada, cdItem);
  // Missing values become empty strings; otherwise a search for "undefined" would find them.
  const [ano, semestre] = [disciplina.ano, disciplina.semestre].map(valor =>
    isNotNullOrEmpty(valor) ? String(valor) : '',
  );
  // The joined form lets "2024/1" match, which neither the year nor the semester contains alone.
  return [searchKey(nomeDaDisciplina(disciplina)), ano, semestre, `${ano}/${semestre}`].some(texto =>
    texto.includes(procurado),
  );
}

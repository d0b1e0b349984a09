/*
 * Serves three lists of material: study material, files of a subject and files of the course. Each
 * list lives in its own state, so it can be changed without touching the handlers. The two file
 * lists pass through `comLinks`, which adds the address that depends on the call. The subject
 * without content gets empty lists, but the course files do not depend on a subject.
 */
import type {
  ArquivoCurso,
  ArquivoMaterialDisciplina,
} from '../../../App/api/main/ambiente/disciplinasTypes.ts';
import type {ItemMaterialEstudo} from '../../../App/api/main/ensino/aulasTypes.ts';
import {type Answers, type Call} from '../../call.ts';
import {state} from '../../state.ts';
import {SEM_CONTEUDO} from './subjects.ts';

/** Entries of the type "zip" are digital books. */
export const materiaisDeEstudo = state<ItemMaterialEstudo[]>('materiaisDeEstudo', () => [
  {
    idApostila: 1,
    idArquivo: 11,
    titulo: 'Livro da disciplina',
    descricao: 'Unidades 1 a 4',
    tipo: 'zip',
    nomeArquivoHash: '/livro-1/',
  },
  {
    idApostila: 2,
    idArquivo: 12,
    titulo: 'Apostila 1',
    descricao: 'Funções',
    tipo: 'pdf',
    nomeArquivoHash: 'apostila-1.pdf',
  },
  {
    idApostila: 3,
    idArquivo: 13,
    titulo: 'Lista de exercícios',
    descricao: 'Lista de exercícios',
    tipo: 'docx',
    nomeArquivoHash: 'lista-1.docx',
  },
]);

/**
 * The last two entries have no `idArquivo` and no `nomeArquivoHash`. One is a link, which gets its
 * address in `comLinks`; the other is a pdf and is sent as it stands.
 */
export const arquivosDaDisciplina = state<ArquivoMaterialDisciplina[]>('arquivosDaDisciplina', () => [
  {
    idArquivoGeral: 1,
    idArquivo: 21,
    idApostila: 5,
    descricao: 'cronograma',
    titulo: 'Cronograma do módulo',
    tipo: 'pdf',
    nomeArquivoHash: 'c1',
  },
  {
    idArquivoGeral: 2,
    idArquivo: 22,
    idApostila: 6,
    descricao: 'Avisos',
    titulo: 'Avisos',
    tipo: 'txt',
    nomeArquivoHash: 'c2',
  },
  {idArquivoGeral: 3, descricao: 'Biblioteca', titulo: 'Página da biblioteca', tipo: 'link'},
  {idArquivoGeral: 4, descricao: 'Manual', titulo: 'Manual perdido', tipo: 'pdf'},
]);

/**
 * Categories are repeated on each file and are not sorted or grouped here: "Manuais" comes first
 * and third.
 */
export const arquivosDoCurso = state<ArquivoCurso[]>('arquivosDoCurso', () => [
  {
    idArquivoGeral: 31,
    nomeCategoria: 'Manuais',
    descricao: 'Manual do aluno',
    tipo: 'pdf',
    nomeArquivoHash: 'manual',
  },
  {
    idArquivoGeral: 32,
    nomeCategoria: 'Calendários',
    descricao: 'Calendário acadêmico',
    tipo: 'pdf',
    nomeArquivoHash: 'calendario',
  },
  {
    idArquivoGeral: 33,
    nomeCategoria: 'Manuais',
    descricao: 'Manual de estágio',
    tipo: 'pdf',
    nomeArquivoHash: 'estagio',
  },
  {idArquivoGeral: 34, nomeCategoria: 'avulsos', descricao: 'Portal do MEC', tipo: 'link'},
]);

/**
 * The address needs `origin`, known only once a call arrives, so it cannot be stored with the
 * entry. Links are copied before `dsUrl` is added, which leaves the state unchanged; other entries
 * pass through as the same objects.
 */
const comLinks = <T extends {tipo?: string | null}>(itens: T[], {origin}: Call): T[] =>
  itens.map(item => (item.tipo === 'link' ? {...item, dsUrl: `${origin}/site/pagina`} : item));

export default {
  // Returned without `comLinks`, so an entry of the type "link" added to this state would get no
  // `dsUrl`.
  getMaterialDeEstudo: ({of, params}) => (params.cdShortname === SEM_CONTEUDO ? [] : of(materiaisDeEstudo)),
  listarMateriaisDaDisciplina: call =>
    call.params.cdShortname === SEM_CONTEUDO ? [] : comLinks(call.of(arquivosDaDisciplina), call),
  listarArquivosDoCurso: call => comLinks(call.of(arquivosDoCurso), call),
} satisfies Answers<'MainApi'>;

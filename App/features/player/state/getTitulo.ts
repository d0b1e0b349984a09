/*
 * Joins the names of a class, its list and its subject into a title.
 */
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';

const MAIOR_NOME = 49;

export function getTitulo(data: DadosAulaPlayer | undefined): string {
  if (!data) return 'Carregando informações da aula...';
  const {aula, cdTipo, dsLabel = '', disciplina} = data;
  const nome = aula.descricaoArquivo || ('descricao' in aula && aula.descricao) || '';
  // The list's name is dropped if it would repeat the class's name or follow one of 50 characters
  // or more.
  const flComLista =
    cdTipo === 'CONCEITUAL' &&
    nome.length > 0 &&
    nome.length <= MAIOR_NOME &&
    !dsLabel.toLowerCase().includes(nome.toLowerCase());
  return [nome, flComLista && dsLabel, disciplina?.nmDisciplina].filter(Boolean).join(' ∙ ');
}

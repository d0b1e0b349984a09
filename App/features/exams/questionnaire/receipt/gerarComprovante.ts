import type {Questao, Questionario} from '../../../../api/main/ensino/questionariosTypes';
import {nestaSessao} from '../../../../core/session/nestaSessao';
import type {UserDetail} from '../../../../core/session/types';
import {removerAcentos} from '../../../../core/texts/accents';
import {abrirArquivo} from '../../../../shared/files/abrirArquivo';
import {gravarPdf} from '../../../../shared/files/gravarArquivo';
import {permiteGravar} from '../../../../shared/files/permiteGravar';
import {SEM_PERMISSAO_ARMAZENAMENTO} from '../../../../shared/files/textos';
import {comprovanteHtml} from './comprovanteHtml';

export const nomeDoComprovante = (descricao: string | null | undefined): string =>
  `${removerAcentos((descricao ?? '').replace(/\s/g, '_')).slice(0, 5) || 'comprovante'}.pdf`;

/**
 * Saves the receipt as a PDF file in the phone's documents and opens it. Older receipts with the same name are kept.
 */
export async function gerarComprovante(
  questionario: Questionario,
  questoes: readonly Questao[],
  usuario: UserDetail,
): Promise<void> {
  if (!(await permiteGravar())) throw new Error(SEM_PERMISSAO_ARMAZENAMENTO);
  const caminho = await nestaSessao(
    gravarPdf(nomeDoComprovante(questionario.descricao), comprovanteHtml(questionario, questoes, usuario), {
      folder: 'Documents',
      keepOlder: true,
    }),
  );
  void abrirArquivo(caminho);
}

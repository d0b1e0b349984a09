/*
 * Saves the receipt of a questionnaire as a PDF and then opens it. The storage permission is
 * checked first, and a refusal is thrown as an error before any HTML is built.
 */
import type {Questao, Questionario} from '@/api/main/ensino/questionariosTypes';
import type {UserDetail} from '@/core/session/types';
import {withinSession} from '@/core/session/withinSession';
import {removerAcentos} from '@/core/texts/accents';
import {abrirArquivo} from '@/shared/files/abrirArquivo';
import {maySaveFiles} from '@/shared/files/maySaveFiles';
import {savePdf} from '@/shared/files/saveFile';
import {NO_STORAGE_PERMISSION} from '@/shared/files/texts';
import {comprovanteHtml} from './comprovanteHtml';

/**
 * Keeps the first five characters after whitespace has become underscores: "P1 de Cálculo" gives
 * `P1_de.pdf`. A null or empty description gives `comprovante.pdf`.
 */
export const nomeDoComprovante = (descricao: string | null | undefined): string =>
  `${removerAcentos((descricao ?? '').replace(/\s/g, '_')).slice(0, 5) || 'comprovante'}.pdf`;

export async function gerarComprovante(
  questionario: Questionario,
  questoes: readonly Questao[],
  usuario: UserDetail,
): Promise<void> {
  if (!(await maySaveFiles())) throw new Error(NO_STORAGE_PERMISSION);
  const caminho = await withinSession(
    savePdf(nomeDoComprovante(questionario.descricao), comprovanteHtml(questionario, questoes, usuario), {
      folder: 'Documents',
      keepOlder: true,
    }),
  );
  void abrirArquivo(caminho);
}

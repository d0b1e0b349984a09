import type {Codigo} from '@/api/types';
import {postEvent} from '@/core/log/postEvent';

const ITEM = 'MATERIAL DISCIPLINA';

export const registrarAcessoMaterial = () =>
  postEvent(evento => evento.tipoEvento('ACESSO A TELA').itemTela(ITEM).status(1));

type Valor = Codigo | null | undefined;

/**
 * Records that the student downloads a file of a booklet (`apostila`) with study material. The fields are filled this
 * way on purpose: the university expects the booklet's id in `shortname` and the subject in `tela`.
 */
export const registrarDownloadMaterial = (idApostila: Valor, idArquivo: Valor, cdShortname = '') =>
  postEvent(evento =>
    evento
      .tipoEvento('DOWNLOAD')
      .tipoConteudo('DOWNLOAD')
      .itemTela(ITEM)
      .shortname(idApostila?.toString())
      .conteudo(idArquivo)
      .tela(cdShortname)
      .status(1),
  );

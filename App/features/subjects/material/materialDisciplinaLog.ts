import type {Codigo} from '@/api/types';
import {postEvent} from '@/core/log/postEvent';

const ITEM = 'MATERIAL DISCIPLINA';

export const registrarAcessoMaterial = () =>
  postEvent(evento => evento.tipoEvento('ACESSO A TELA').itemTela(ITEM).status(1));

type Valor = Codigo | null | undefined;

/** The university expects the booklet's id (`idApostila`) in `shortname` and the subject in `tela`. */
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

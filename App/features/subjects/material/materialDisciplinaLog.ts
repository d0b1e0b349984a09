import type {Codigo} from '../../../api/types';
import {registrarEvento} from '../../../core/log/registrarEvento';

const ITEM = 'MATERIAL DISCIPLINA';

export const registrarAcessoMaterial = () =>
  registrarEvento(evento => evento.tipoEvento('ACESSO A TELA').itemTela(ITEM).status(1));

type Valor = Codigo | null | undefined;

/** The university reads the booklet's id in the place of the subject, and the subject in that of the screen. */
export const registrarDownloadMaterial = (idApostila: Valor, idArquivo: Valor, cdShortname = '') =>
  registrarEvento(evento =>
    evento
      .tipoEvento('DOWNLOAD')
      .tipoConteudo('DOWNLOAD')
      .itemTela(ITEM)
      .shortname(idApostila?.toString())
      .conteudo(idArquivo)
      .tela(cdShortname)
      .status(1),
  );

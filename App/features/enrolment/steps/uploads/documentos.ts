import type {InscricaoCaptacao} from '../../../../api/gateway/candidatoTypes';
import {formFile} from '../../../../core/platform/files/formFile';
import {mimeTypeOf} from '../../../../core/platform/files/mimeType';
import type {PickedDocument} from '../../../../core/platform/files/documentPicker';

export interface TipoDeDocumento {
  dsLabel: string;
  /** As the university calls it. */
  cboTipoDocumento: string;
}

/** A file that waits to be sent. */
export interface Documento {
  arquivo: PickedDocument;
  tipo: TipoDeDocumento;
}

interface Pedido {
  inscricao: InscricaoCaptacao;
  Token: string;
  /** 1: the course is the one taken before; 0: it is another one. */
  cboTipoDocumento2: 0 | 1;
  tipoSeed?: string;
  documentos: readonly Documento[];
}

/** The parts in the order that the legacy systems expect: fields, then all files, then their types. */
export async function formularioDosDocumentos({
  inscricao,
  Token,
  cboTipoDocumento2,
  tipoSeed,
  documentos,
}: Pedido): Promise<FormData> {
  const form = new FormData();
  const campos = {
    cboTipoDocumento2,
    Token,
    aceite: 'sim',
    candidato: inscricao.cdCandidato,
    concurso: inscricao.cdConcurso,
    emailPolo: inscricao.emailPolo || inscricao.dsEmail,
    idCurso: inscricao.cdCurso,
    ...(tipoSeed && {tipoSeed}),
    idPolo: inscricao.idPolo || inscricao.cdPolo,
  };
  for (const [campo, valor] of Object.entries(campos)) form.append(campo, String(valor ?? ''));
  for (const {arquivo} of documentos) {
    const {uri, name, mimeType = mimeTypeOf(name)} = arquivo;
    form.append('fileUpload[]', await formFile({uri, name, type: mimeType}));
  }
  for (const {tipo} of documentos) form.append('tipoDocumento[]', tipo.cboTipoDocumento);
  return form;
}

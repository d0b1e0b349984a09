/*
 * Defines a document as a picked file with its type, and turns a list of them into the form for
 * the upload. The form is filled in three passes whose order matters: fields, files, types.
 */
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import type {PickedDocument} from '@/core/platform/files/documentPicker';
import {formFile} from '@/core/platform/files/formFile';
import {mimeTypeOf} from '@/core/platform/files/mimeType';

export interface TipoDeDocumento {
  dsLabel: string;
  cboTipoDocumento: string;
}

export interface Documento {
  arquivo: PickedDocument;
  tipo: TipoDeDocumento;
}

interface Pedido {
  inscricao: InscricaoCaptacao;
  Token: string;
  /** For credit transfer, 1 means the same course at another institution, 0 a different course. */
  cboTipoDocumento2: 0 | 1;
  tipoSeed?: string;
  documentos: readonly Documento[];
}

/** The legacy systems expect this order: the fields, the files, then the types of the files. */
export async function formularioDosDocumentos({
  inscricao,
  Token,
  cboTipoDocumento2,
  tipoSeed,
  documentos,
}: Pedido): Promise<FormData> {
  const form = new FormData();
  // Fields are appended in the order written here. An empty `tipoSeed` adds no field, and an empty
  // `emailPolo` or `idPolo` gives way to its substitute.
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
  // Null and undefined become empty text, but a 0 in `cboTipoDocumento2` is kept as "0".
  for (const [campo, valor] of Object.entries(campos)) form.append(campo, String(valor ?? ''));
  for (const {arquivo} of documentos) {
    const {uri, name, mimeType = mimeTypeOf(name)} = arquivo;
    form.append('fileUpload[]', await formFile({uri, name, type: mimeType}));
  }
  // Goes through the same list again, so the second type belongs to the second file.
  for (const {tipo} of documentos) form.append('tipoDocumento[]', tipo.cboTipoDocumento);
  return form;
}

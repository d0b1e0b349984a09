/*
 * Lists the choices of the two menus in the credit transfer step, pairing each label with the
 * value used for the upload.
 */
import type {TipoDeDocumento} from '../uploads/documentos';

export interface TipoDeCurso {
  dsLabel: string;
  /**
   * Sent with the documents: 1 for the same course as one taken elsewhere, 0 for a different one.
   */
  cboTipoDocumento2: 0 | 1;
}

/**
 * The menus use the label as the value, so labels must differ within a list.
 */
export const tiposCurso: TipoDeCurso[] = [
  {dsLabel: 'Igual ao que já cursei ou estou cursando em outra instituição', cboTipoDocumento2: 1},
  {dsLabel: 'Diferente do que já cursei ou estou cursando em outra instituição', cboTipoDocumento2: 0},
];

export const tiposDocumento: TipoDeDocumento[] = [
  {dsLabel: 'Certificação/Diploma', cboTipoDocumento: 'CERT_DIPLOMA'},
  {dsLabel: 'Declaração', cboTipoDocumento: 'DEC'},
  {dsLabel: 'Ementa', cboTipoDocumento: 'EMENTA'},
  {dsLabel: 'Histórico Oficial', cboTipoDocumento: 'HIST'},
  {dsLabel: 'Histórico Eletrônico', cboTipoDocumento: 'HIST_ELETRONICO'},
];

/*
 * Builds the body of a signature request for the contract PDF from the signer's name, CPF and
 * e-mail; the flag for a minor chooses between signing inside and outside the app.
 */
import type {AssinaturaContrato} from '@/api/ava/servicosTypes';
import {formataCPF} from '@/core/texts/documents';
import {CONTRATO} from './contrato';

export interface Signatario {
  nome: string;
  cpf: string;
  email: string;
}

/** With "externa" the signing service has the guardian sign outside the app. */
export const montarAssinatura = ({nome, cpf, email}: Signatario, flMenor: boolean): AssinaturaContrato => ({
  tipoArquivo: 'pdf',
  tipoAssinatura: 'Eletronica',
  geolocal: '',
  opAssinatura: flMenor ? 'externa' : 'interna',
  nomeSignatarios: nome,
  emailSignatarios: email,
  cpfSignatarios: formataCPF(cpf),
  tipoDocumento: CONTRATO.documento,
  sistema: 'Norvel',
  isMenorIdade: flMenor,
});

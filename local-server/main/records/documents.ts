/*
 * Keeps a list of academic documents in state and answers the request for it, working out the
 * contract's status anew on each call.
 */
import type {DocumentoAcademico} from '../../../App/api/main/lyceum/documentosTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';
import {CONTRATO, statusDoDocumento} from '../contracts/contract.ts';

/** The contract's status comes from the state `contrato`. */
const documentos = state<DocumentoAcademico[]>('documentos', () => [
  {doc: CONTRATO, nome: 'Contrato de prestação de serviços', aptoXerox: 'N'},
  {doc: 'RG', nome: 'Documento de identidade', status: 'EAD_EntregueValidado', aptoXerox: 'S'},
  {doc: 'HIST', nome: 'Histórico escolar do ensino médio', status: 'Não Entregue'},
  {doc: 'CERT', nome: 'Certidão de nascimento ou casamento', status: 'Recusado'},
  {doc: 'FOTO', nome: 'Foto 3x4', status: 'Em conferência no polo'},
  {doc: 'OUTRO', nome: null, status: null},
]);

/**
 * The spread comes last, so a record's own `status` wins, even a null one. The contract has no
 * `status` key and so takes the computed value.
 */
export default {
  getDocumentacaoAcademica: call =>
    call.of(documentos).map(one => ({status: statusDoDocumento(call), ...one})),
} satisfies Answers<'MainApi'>;

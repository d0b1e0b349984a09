import type {DocumentoAcademico} from '../../../App/api/main/lyceum/documentosTypes.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const documentos = state<DocumentoAcademico[]>('documentos', () => [
  {
    doc: 'TBR_ALUNO_CONTRATO',
    nome: 'Contrato de prestação de serviços',
    status: 'Assinado pelo Aluno/Validado',
  },
  {doc: 'RG', nome: 'Documento de identidade', status: 'EAD_EntregueValidado'},
  {doc: 'HIST', nome: 'Histórico escolar do ensino médio', status: 'Não Entregue'},
  {doc: 'CERT', nome: 'Certidão de nascimento ou casamento', status: 'Recusado'},
  {doc: 'FOTO', nome: 'Foto 3x4', status: 'Em conferência no polo'},
  {doc: 'OUTRO', nome: null, status: null},
]);

export default {
  getDocumentacaoAcademica: ({of}) => of(documentos),
} satisfies Answers<'MainApi'>;

/*
 * Checks icon and wording together for the same raw status, since the two lookups can disagree on
 * what they know.
 */
import {statusDocumento} from '@/features/contracts/public/statusDocumento';
import {marcaDoStatus} from './marcaDoStatus';

// Case is ignored but the rest must match whole: 'Assinado pelo Aluno/Validado' gets restore, and
// the same text with "X" gets done.
test.each([
  ['EAD_EntregueValidado', 'done', 'Entregue/Validado'],
  ['NÃO ENTREGUE', 'close', 'Não Entregue'],
  ['Reprovou Documento', 'close', undefined],
  ['ead_alunoaprovou', 'restore', 'Entregue/Aluno Aprovou Documento'],
  ['Assinado pelo Aluno/Validado', 'restore', 'Assinado pelo aluno'],
  ['assinado pelo aluno/validado "X"', 'done', 'Assinado pelo aluno'],
  ['entregueNaoValidadoDiploma', 'close', 'Entregue/Não Validado'],
  ['Entregue e guardado', 'restore', undefined],
])('%s', (status, icon, text) => {
  expect(marcaDoStatus(status).name).toBe(icon);
  expect(statusDocumento(status)).toBe(text);
});

/*
 * Translates the many spellings of a document's status into one text. The table leads from each
 * text to its spellings, so the lookup runs backwards: it searches the lists for the received
 * status and returns the key of the list that holds it.
 */
import type {Codigo} from '@/api/types';

/** Each text with the spellings that the academic system has for it. */
const TEXTOS: Record<string, readonly string[]> = {
  '0': ['0'],
  'Entregue/Não Validado': ['entreguenaovalidadodiploma'],
  'Entregue/Aluno Aprovou Documento': [
    'entregueavalidarduna',
    'entreguevalidacaoespecial',
    'ead_alunoaprovou',
    'entregue/aluno aprovou documento',
    'ead_alunoaprovou "x"',
  ],
  'Entregue/Pré Validado': [
    'entregueprevalidado',
    'entregueprevalidadox',
    'entregue/pré validado "x"',
    'ead_entregue/pré validado "x"',
  ],
  'Entregue Aluno Aprovou': ['entregueavalidarx'],
  'Não Entregue': ['ead_nãoentregue', 'não entregue', 'não entregue "x"', "não entregue ''x''"],
  'Assinado pelo aluno': [
    'assinado pelo aluno',
    "assinado pelo aluno'",
    'assinado pelo aluno "x"',
    'assinado pelo aluno/validado "x"',
    'assinado pelo aluno/validado',
  ],
  Dispensado: ['dispensado', 'dispensado "x"'],
  'Documento Recusado': ['recusado'],
  'Entregue/Aguardando Aluno Aprovar': ['ead_aguardandoalunoaprovar', 'entregue/aguardando aluno aprovar'],
  'Entregue/Aguardando Polo': ['ead_aguardandopolo'],
  'Entregue/Aguardando Regularização': ['ead_aguardandoregularização'],
  'Entregue/Aluno Reprovou Documento': ['ead_alunoreprovou', 'entregue/aluno reprovou documento'],
  'Entregue/A conferir': ['ead_entregueconferir', 'entregue à conferir', 'entregueconferir'],
  'Entregue/Não validado': [
    'ead_entreguenaovalidado',
    'entregue/não validado "x"',
    'entreguenaovalidadox',
    'entregue não validado x',
    'entreguenaovalidado',
    'entregue não validado',
    'entreguenãovalidado',
  ],
  'Entregue/Encaminhado SEDUC': ['ead_entregueseduc', 'entregueseduc'],
  'Entregue/Validado': ['ead_entreguevalidado', 'entregue validado', 'entreguevalidado'],
  Entregue: ['entregue'],
  'Entregue Em Análise': ['entregueemanise'],
  'Entregue/Nao Validado X': ['entregue/nao validado x'],
  EnviadoParaAssinaturaExterna: ['enviadoparaassinaturaexterna'],
  'Novo contrato à assinar': ['novo contrato à assinar'],
  'Entregue/Em Análise': ['ead_entregue/em análise "x"'],
};

/**
 * 'EAD_AlunoAprovou' is searched as 'ead_alunoaprovou' and gives 'Entregue/Aluno Aprovou
 * Documento'. A status in none of the lists gives undefined, which callers must handle.
 */
export function statusDocumento(status: Codigo): string | undefined {
  // Only the received status is lowercased, so a spelling with a capital in TEXTOS could never
  // match. Accents, spaces and quotes must agree exactly: 'não entregue' is found, 'nao entregue'
  // isn't.
  const procurado = String(status).toLowerCase();
  // If a spelling stood in two lists, the text that comes first in the table would win.
  return Object.keys(TEXTOS).find(texto => TEXTOS[texto].includes(procurado));
}

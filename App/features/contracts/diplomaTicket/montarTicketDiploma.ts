/*
 * Turns the student's record and document list into the flat object that is sent as the ticket. It
 * makes no requests and changes neither input. Missing school data is replaced by fixed texts,
 * while other missing fields stay undefined and so drop out of the JSON.
 */
import type {DadosCadastrais} from '@/api/main/lyceum/cadastroTypes';
import type {DocumentoAcademico} from '@/api/main/lyceum/documentosTypes';
import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';

const CONTRATO = 'TBR_ALUNO_CONTRATO';

/**
 * Country codes come as text or number, and both '90' and 90 count as Brazil. A missing code
 * doesn't, so an empty record gives `estrangeiro` true.
 */
const isBrasil = (pais: Codigo | null | undefined) => isSameId(pais, 90);
/**
 * Only Brazil gets a name; another code such as '10' is passed on unchanged.
 */
const nomeDoPais = (pais: Codigo | null | undefined) => (isBrasil(pais) ? 'Brasil' : pais);

export function montarTicketDiploma(
  dados: DadosCadastrais,
  documentos: readonly DocumentoAcademico[],
  cdUsuario: string | undefined,
) {
  const {escola} = dados;
  return {
    regular: documentos.some(({aptoXerox}) => aptoXerox === 'S'),
    estrangeiro: !isBrasil(dados.paisNascimento),
    validacaoEspecial: escola ? escola.fl_outros !== 'S' : 'NÃO INFORMADO',
    modalidade: dados.modalidade,
    sitAluno: dados.sit_aluno,
    cdCurso: dados.curso,
    dtNascimento: dados.dt_nasc,
    documentos: documentos.filter(({doc}) => doc !== CONTRATO),
    cdUsuario,
    nmUsuario: dados.nome_compl,
    dsEmail: dados.e_mail,
    cdCandidato: dados.candidato,
    cdConcurso: dados.concurso,
    cdCpf: dados.cpf,
    nrAnoIngresso: dados.ano_ingresso,
    nrSemestreIngresso: dados.sem_ingresso,
    dsTipoIngresso: dados.tipo_ingresso,
    pais: nomeDoPais(dados.pais),
    nacionalidade: nomeDoPais(dados.paisNascimento),
    nmEscola: escola ? escola.nm_escola : 'ESCOLA NÃO INFORMADA',
    nmPaisEscola: escola ? nomeDoPais(escola.cd_pais) : 'PAÍS NÃO INFORMADO',
    cdPolo: dados.polo,
    nmPolo: dados.nome_polo,
    dsEmailUnidade: dados.e_mail_polo,
    dsEmailCoordenador: dados.e_mail_coordenador,
  };
}

export type TicketDiploma = ReturnType<typeof montarTicketDiploma>;

/*
 * Describes two made-up students who differ in what the referral and affiliate features offer
 * them. The first has a coupon, referred people, discounts and every affiliate switch on; the
 * second has the same basic menu permissions but its affiliate switches off and a count of 0. Both
 * build on one shared permission object, and their records refer to each other by coupon code and
 * discount id.
 */
import {permissoesComuns} from '../main/account/session.ts';
import type {Pessoa} from '../pessoa.ts';

/**
 * Starts from the common permissions because an account's permissoes replace the usual ones as a
 * whole. The second student takes this object as it is, and the first spreads it and adds seven
 * library keys, so a key changed here reaches both.
 */
const permissoes = {
  ...permissoesComuns,
  MENU_LATERAL_ALUNO_SERVICOS_CAMPANHA_PALVINCO: true,
  MENU_LATERAL_ALUNO_PALVINCO_NOVO: true,
  MENU_LATERAL_ALUNO_ACESSO_EXTERNO: true,
  MENU_LATERAL_ALUNO_ACESSO_EXTERNO_MSDNAA: true,
};

/**
 * The records of the first student must agree with each other. The code in cupomPalvinco is the
 * CD_CUPOM of each referral row, and the key 41 in mesesDoDesconto is the id of a discount.
 * Discount 42 has a null PC_CREDITO and no months, and the second row of utilizados leaves out its
 * date and place, so incomplete rows occur too.
 */
export default [
  {
    tipo: 'Com cupom de indicação e indicados, afiliada, com todas as bibliotecas e links',
    exemplo: true,
    nome: 'BEATRIZ HELENA QUEIROZ DE ALBUQUERQUE',
    cpf: '64120837580',
    senha: 'norvel123',
    nascimento: '2001-05-17',
    email: 'beatriz.albuquerque@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '713456-6',
        perfil: 'aluno',
        cursos: [{cdCurso: 'EGRAD_ADM', nmCurso: 'Administração'}],
        dados: {
          permissoes: {
            ...permissoes,
            MENU_LATERAL_ALUNO_BIBLIOTECA_DIGITAL_DROVENALIA: true,
            MENU_LATERAL_ALUNO_BIBLIOTECAS_ATLAS_MICROSCOPIA_DIGITAL: true,
            MENU_LATERAL_ALUNO_BIBLIOTECAS_VIRTUAL_PEARSON: true,
            MENU_LATERAL_ALUNO_BIBLIOTECAS_BIBLIOTECA_DIGITAL: true,
            MENU_LATERAL_ALUNO_BIBLIOTECAS_BIBLIOTECA_DROVENALIA: true,
            MENU_LATERAL_ALUNO_BIBLIOTECAS_BIBLIOTECA_JAYPEE: true,
            MENU_LATERAL_ALUNO_BIBLIOTECAS_MINHA_BIBLIOTECA: true,
          },
          cupomPalvinco: {codigo: 'BEATRIZ713', recusa: ''},
          indicacoes: {
            utilizados: [
              {
                CD_CUPOM: 'BEATRIZ713',
                NM_INDICADO: 'Carlos Eduardo Ramalho',
                DT_GERACAO: '14/07/2026',
                LOCAL: 'Vestibular de inverno',
              },
              {CD_CUPOM: 'BEATRIZ713', NM_INDICADO: 'Diana Prates'},
            ],
            matriculados: [
              {
                CD_CUPOM: 'BEATRIZ713',
                NM_INDICADO: 'Carlos Eduardo Ramalho',
                DT_GERACAO: '14/07/2026',
                DT_PAGAMENTO: '03/08/2026',
                DT_BAIXA: '05/08/2026',
              },
            ],
            descontos: [
              {id: 41, CD_CUPOM: 'BEATRIZ713', NM_INDICADO: 'Carlos Eduardo Ramalho', PC_CREDITO: 10},
              {id: 42, CD_CUPOM: 'BEATRIZ713', NM_INDICADO: 'Diana Prates', PC_CREDITO: null},
            ],
          },
          mesesDoDesconto: {
            41: [
              {situacao: 'Aplicado', NR_MES: 9, NR_ANO: 2026, debito: 10},
              {situacao: 'A aplicar', NR_MES: 10, NR_ANO: 2026},
            ],
          },
          afiliado: {
            indication_link: true,
            access_platform: true,
            cadastros: 1,
            recusa: '',
            flEmbrulhado: true,
          },
        },
      },
    ],
  },
  {
    tipo: 'Sem ofertas da plataforma de afiliados',
    nome: 'OTÁVIO LACERDA FONTES',
    cpf: '71935504207',
    senha: 'norvel123',
    nascimento: '1997-12-03',
    email: 'otavio.fontes@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '723456-0',
        perfil: 'aluno',
        cursos: [{cdCurso: 'EGRAD_PED', nmCurso: 'Pedagogia'}],
        dados: {
          permissoes,
          afiliado: {
            indication_link: false,
            access_platform: false,
            cadastros: 0,
            recusa: '',
            flEmbrulhado: false,
          },
        },
      },
    ],
  },
] satisfies Pessoa[];

/*
 * Describes students who have a contract to sign, plus two who are here for their registration
 * data. `person` gives everyone the contract rule, an undelivered contract and the signing menu
 * from `aAssinar`; each entry then overrides what makes its case: age, profile, course or contract
 * status. The last two switch the contract off and change the registration instead.
 */
import {regrasProntas} from '../main/accessRules.ts';
import {permissoesComuns} from '../main/account/session.ts';
import {CONTRATO} from '../main/contracts/contract.ts';
import {dadosCadastrais} from '../main/account/registration.ts';
import type {Aluno, Conta, Pessoa} from '../pessoa.ts';

const ADULTO = '2001-05-14';
/**
 * 1 January makes the person 16 already on any day of the current year: in 2026 it gives
 * `2010-01-01`. It is worked out once, when the module loads, from the machine's clock and not
 * from a world's.
 */
const MENOR = `${new Date().getFullYear() - 16}-01-01`;

const letras = {cdCurso: 'EGRAD_LETR', nmCurso: 'Letras'};
const aAssinar = {
  regras: [regrasProntas.assinaturaContrato],
  contrato: {status: 'Não Entregue', dtExpiracao: null},
  permissoes: {...permissoesComuns, MENU_LATERAL_DOCS_ASSINATURA: true},
};

/**
 * `dados` is taken out of `conta` so that it can be merged over `aAssinar` instead of replacing
 * it. The merge is one level deep: a given `regras` or `permissoes` replaces the default entirely.
 * An explicit `contrato: undefined` also counts and removes the default contract, whereas leaving
 * the key out would keep `Não Entregue`. The email joins the first name and six digits, as in
 * `abel.913456@`.
 */
const person = (
  tipo: string,
  nome: string,
  cpf: string,
  nascimento: string,
  {dados, ...conta}: Pick<Conta, 'cdUsuario'> & Partial<Conta>,
): Pessoa => ({
  tipo,
  exemplo: true,
  nome,
  cpf,
  senha: 'norvel123',
  nascimento,
  email: `${nome.split(' ')[0].toLowerCase()}.${conta.cdUsuario.slice(0, 6)}@aluno.drovenalia.example`,
  contas: [{perfil: 'aluno', cursos: [letras], ...conta, dados: {...aAssinar, ...dados}}],
});

/**
 * Returns a function, so the usual registration is made for the actual student and only the given
 * keys are changed.
 */
const cadastro = (dados: object) => (aluno: Aluno) => ({...dadosCadastrais.make(aluno), ...dados});

/**
 * The first person's list holds `TERMO_1` to `TERMO_11`, all signed, and then the contract, which
 * makes 12; the contract comes last and has no status of its own.
 */
export default [
  person('Contrato a assinar, entre 12 documentos', 'ABEL MOREIRA SANTANA', '91345620101', ADULTO, {
    cdUsuario: '913456-2',
    dados: {
      documentosAssinatura: [
        ...Array.from({length: 11}, (_, indice) => ({
          documento: `TERMO_${indice + 1}`,
          status: 'Assinado',
          comentario: null,
        })),
        {documento: CONTRATO, comentario: 'Leia com atenção', dsHash: 'c0ffee'},
      ],
    },
  }),
  person('Contrato a assinar, 16 anos', 'BEATRIZ LACERDA PIRES', '92345631236', MENOR, {
    cdUsuario: '923456-5',
  }),
  person('Contrato a assinar, 16 anos, curso profissionalizante', 'CAIO BRITO NEVES', '93345642379', MENOR, {
    cdUsuario: '933456-9',
    perfil: 'aluno - curso prof',
    cursos: [{cdCurso: 'PROF_CONF', nmCurso: 'Confeitaria'}],
  }),
  person('Contrato a assinar, Medicina', 'DALILA FARIA COUTO', '94345653401', ADULTO, {
    cdUsuario: '943456-3',
    perfil: 'aluno - presencial',
    cursos: [{cdCurso: 'MED', nmCurso: 'Medicina'}],
    // The app doesn't know this `cdRegra`, and must recognise the rule by its address.
    dados: {regras: [{...regrasProntas.assinaturaContrato, cdRegra: 'CONTRATO_MEDICINA_2026'}]},
  }),
  person('Contrato a assinar, pós-graduação EAD', 'ENZO VIANA PORTELA', '95345664544', ADULTO, {
    cdUsuario: '953456-6',
    perfil: 'aluno-pos-ead',
    cursos: [{cdCurso: 'EPOS_DOC', nmCurso: 'Docência no Ensino Superior'}],
    dados: {
      idade: '25',
      contratoAssinatura: {marelva: false, ID_CONTRATO: 70441},
    },
  }),
  person('Contrato enviado ao responsável', 'HUGO CARDOSO MELO', '34236671255', MENOR, {
    cdUsuario: '573456-1',
    dados: {contrato: {status: 'Aguardando', dtExpiracao: '2099-12-31T23:59:59'}},
  }),
  person('Cadastro de quem já concluiu o curso', 'FLÁVIA SERPA DIAS', '96345675687', ADULTO, {
    cdUsuario: '963456-0',
    dados: {regras: [], contrato: undefined, dadosCadastrais: cadastro({sit_aluno: 'Concluido'})},
  }),
  person('Cadastro de quem nasceu no exterior', 'GASTÓN RIVAS ACOSTA', '97345686710', ADULTO, {
    cdUsuario: '973456-4',
    dados: {
      regras: [],
      contrato: undefined,
      dadosCadastrais: cadastro({
        paisNascimento: '10',
        ufNascimento: 'Córdoba',
        cidadeNascimento: 'Villa María',
      }),
    },
  }),
] satisfies Pessoa[];

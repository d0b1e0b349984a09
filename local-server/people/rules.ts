/*
 * Lists students whose accounts differ only in their access rules. A rule from regrasProntas is
 * used as it is where it is obligatory, or wrapped in conselho where it is only a notice, and
 * person puts the rules into the account's regras state.
 */
import type {Regra} from '../../App/api/main/acessoTypes.ts';
import {conselho, regrasProntas} from '../main/accessRules.ts';
import type {Pessoa} from '../pessoa.ts';

const {atualizarCadastro, avaliacaoInstitucional, pesquisa} = regrasProntas;

/**
 * The e-mail joins the first word of nome in lower case to the six digits before the hyphen, so
 * '523456-3' gives 523456. As dados is spread after regras, a regras key in it would win.
 */
const person = (
  tipo: string,
  nome: string,
  cpf: string,
  cdUsuario: string,
  regras: Regra[],
  dados = {},
): Pessoa => ({
  tipo,
  nome,
  cpf,
  senha: 'norvel123',
  nascimento: '1997-04-18',
  email: `${nome.split(' ')[0].toLowerCase()}.${cdUsuario.slice(0, 6)}@aluno.drovenalia.example`,
  contas: [
    {
      cdUsuario,
      perfil: 'aluno',
      cursos: [{cdCurso: 'EGRAD_LETR', nmCurso: 'Letras'}],
      dados: {regras, ...dados},
    },
  ],
});

export default [
  {
    ...person('Um aviso e uma regra obrigatória', 'BRUNA CARVALHO REIS', '75749118606', '523456-3', [
      conselho(pesquisa),
      atualizarCadastro,
    ]),
    exemplo: true,
  },
  person('Dois avisos', 'DIEGO MARTINS FONTES', '25276018987', '533456-7', [
    conselho(atualizarCadastro),
    conselho(avaliacaoInstitucional),
  ]),
  person('Dados cadastrais a atualizar', 'ELISA RAMOS GUEDES', '55597971115', '543456-0', [
    atualizarCadastro,
  ]),
  person('Pesquisa de satisfação', 'FERNANDO LOPES CRUZ', '47104974601', '553456-4', [pesquisa]),
  person('Avaliação institucional', 'GISELE PINTO BARRETO', '50752917080', '563456-8', [
    avaliacaoInstitucional,
  ]),
] satisfies Pessoa[];

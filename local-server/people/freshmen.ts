/*
 * Describes first-year students and two medical postgraduates who share the same welcome menus.
 * `calouro` supplies the account, and its last argument overrides parts of it: `dados` for
 * opinions already given, or profile and course for the postgraduates.
 */
import {permissoesComuns} from '../main/account/session.ts';
import type {Conta, Pessoa} from '../pessoa.ts';

const permissoes = {
  ...permissoesComuns,
  MENU_LATERAL_ALUNO_VORTENA_EAD_AMBIENTACAO_VIRTUAL: true,
  MENU_LATERAL_ESPACO_CALOURO: true,
};

/**
 * `mais` is spread before `dados` is set, so its profile and courses replace the defaults, while
 * its `dados` is merged with the permissions instead of wiping them out. The email uses the whole
 * account number, as in `ra363456-2@`.
 */
const calouro = (
  tipo: string,
  nome: string,
  cpf: string,
  cdUsuario: string,
  mais: Partial<Conta> = {},
): Pessoa => ({
  tipo,
  nome,
  cpf,
  senha: 'norvel123',
  nascimento: '2006-04-08',
  email: `ra${cdUsuario}@aluno.drovenalia.example`,
  contas: [
    {
      cdUsuario,
      perfil: 'aluno',
      cursos: [{cdCurso: 'EGRAD_PED', nmCurso: 'Pedagogia'}],
      ...mais,
      dados: {permissoes, ...mais.dados},
    },
  ],
});

/**
 * A rating of 4 that can't be given again but can still be commented on; the person who has
 * already commented sets `podeComentar` to false.
 */
const avaliacao = {id: 36, valor: 4, observacao: null, podeAvaliarNovamente: false, podeComentar: true};
/**
 * The same video is used in two sections with different comments, so `cdVideo` alone doesn't
 * identify an opinion: `cdSecao` is needed too.
 */
const opiniao = {cdVideo: 'AMB_DUVIDAS_MEDIADOR', visualizado: true, gostou: false};
/**
 * Returns no `dados`, so these accounts keep the permissions from `calouro`; the two differ only
 * in course.
 */
const medicina = (cdCurso: string, nmCurso: string) => ({
  perfil: 'aluno - pos hibrido',
  cursos: [{cdCurso, nmCurso}],
});

export default [
  calouro(
    'Calouro, já comentou um vídeo e pode comentar a avaliação',
    'BIANCA TORRES MEIRELES',
    '50041082346',
    '363456-2',
    {
      dados: {
        videosCalouro: [
          {...opiniao, cdSecao: 'CONTEUDO_PEDAGOGICO', observacao: 'De outra seção'},
          {...opiniao, cdSecao: 'AMBIENTACAO_CURSO', observacao: 'O som está baixo'},
        ],
        satisfacaoCalouro: {...avaliacao, mensagemComentario: 'Conte mais sobre a sua nota.'},
      },
    },
  ),
  calouro(
    'Calouro, já avaliou e comentou, num polo só com cidade e estado',
    'DIEGO NOVAES PIMENTA',
    '46584819604',
    '373456-6',
    {
      dados: {
        satisfacaoCalouro: {...avaliacao, observacao: 'Muito útil', podeComentar: false},
        polo: {municipio: 'Londrina', uf: 'PR'},
      },
    },
  ),
  calouro(
    'Pós médica, ambientação em vídeo',
    'RENATA CORDEIRO AZEVEDO',
    '76563621856',
    '383456-0',
    medicina('HPOS_MED_PEDIAT', 'Pediatria'),
  ),
  calouro(
    'Pós médica, sem página de ambientação',
    'SÉRGIO TEIXEIRA VALLE',
    '73842795858',
    '393456-3',
    medicina('HPOS_MED_DERMA', 'Dermatologia'),
  ),
] satisfies Pessoa[];

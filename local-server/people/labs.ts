/*
 * Describes one student with permissions for several laboratories and atlases, measured
 * competences and six experiments. The competences come ready-made from the programme's module,
 * while the experiments are listed here to vary subject and semester. The name itself carries an
 * apostrophe, accents and parentheses, so it also exercises code that puts names into addresses or
 * markup.
 */
import {aprendizagemMedida, simuladosFeitos} from '../main/programmes/competences.ts';
import {permissoesComuns} from '../main/account/session.ts';
import type {Pessoa} from '../pessoa.ts';

/**
 * The experiments' order and types matter. The two of `QUI_1` are separated by one of `FIS_2`, so
 * grouping only neighbours would split that subject, and `idLab` isn't ascending either: 77, 81,
 * 78. One `nrSemestre` is the string `'52'` while the others are numbers such as 51, 1 and 94, so
 * a strict comparison with 52 would miss it. One name contains `&`, which needs escaping in a
 * query or in HTML.
 */
export default [
  {
    tipo: 'Laboratórios de todos os tipos, competências medidas',
    exemplo: true,
    nome: "João D'Ávila (Jr)",
    cpf: '45333147833',
    senha: 'norvel123',
    nascimento: '1998-05-09',
    email: 'joao.davila@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '717456-2',
        perfil: 'aluno',
        cursos: [{cdCurso: 'EGRAD_BIOM', nmCurso: 'Biomedicina'}],
        dados: {
          permissoes: {
            ...permissoesComuns,
            MENU_LATERAL_ALUNO_MINHAS_COMPETENCIAS: true,
            PERMISSAO_ATLAS_ANATOMIA: true,
            PERMISSAO_ATLAS_HISTOLOGIA: true,
            PERMISSAO_LABORATORIO_PEDAGOGIA: true,
            PERMISSAO_LABORATORIO_ZUVUZIDOZ: true,
            PERMISSAO_LAB_MDD_FARM_BIO: true,
          },
          competenciasAprendizagem: aprendizagemMedida,
          competenciasProfissionais: simuladosFeitos,
          experimentos: [
            {
              idLab: 77,
              nmExperimento: 'Titulação (ácido & base)',
              nmDisciplina: 'QUÍMICA GERAL',
              cdShortname: 'QUI_1',
              nrSemestre: 51,
            },
            {
              idLab: 81,
              nmExperimento: 'Queda livre',
              nmDisciplina: 'FÍSICA APLICADA',
              cdShortname: 'FIS_2',
              nrSemestre: 1,
            },
            {
              idLab: 78,
              nmExperimento: 'Ponto de fusão',
              nmDisciplina: 'QUÍMICA GERAL',
              cdShortname: 'QUI_1',
              nrSemestre: '52',
            },
            {
              idLab: 90,
              nmExperimento: 'Análise de alimentos',
              nmDisciplina: 'BOAS PRÁTICAS',
              cdShortname: 'BOA_1',
              nrSemestre: 71,
            },
            {
              idLab: 95,
              nmExperimento: 'Circuitos em série',
              nmDisciplina: 'ELETRICIDADE BÁSICA',
              cdShortname: 'ELE_1',
              nrSemestre: 94,
            },
            {
              idLab: 99,
              nmExperimento: 'Em preparação',
              nmDisciplina: 'ELETRICIDADE BÁSICA',
              cdShortname: 'ELE_1',
              nrSemestre: 3,
            },
          ],
        },
      },
    ],
  },
] satisfies Pessoa[];

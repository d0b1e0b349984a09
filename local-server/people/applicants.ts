/*
 * Describes one applicant who has a single account with one course and no progress in it yet. Her
 * permissions extend the common set with two menu entries, and her progress holds zeros against
 * totals of 40 subjects and 200 complementary hours.
 */
import {permissoesComuns} from '../main/account/session.ts';
import {disciplina} from '../main/subjects/subjects.ts';
import type {Aluno, Pessoa} from '../pessoa.ts';

export default [
  {
    tipo: 'Candidata: “Minha Inscrição” com o CPF 111.444.777-35',
    exemplo: true,
    nome: 'MARIA SOUZA DE ANDRADE',
    cpf: '11144477735',
    senha: 'norvel123',
    nascimento: '1998-04-23',
    email: 'maria.souza@exemplo.example',
    contas: [
      {
        cdUsuario: '143456-4',
        perfil: 'aluno',
        cursos: [{cdCurso: 'EGRAD_ADM', nmCurso: 'Administração'}],
        dados: {
          permissoes: {
            ...permissoesComuns,
            MENU_LATERAL_ALUNO_VORTENA_EAD_AMBIENTACAO_VIRTUAL: true,
            MENU_LATERAL_ESPACO_CALOURO: true,
          },
          // A function rather than a list, because `disciplina` needs the `Aluno` it builds for,
          // which doesn't exist yet when this module loads.
          disciplinas: (aluno: Aluno) => [
            disciplina(aluno, 'FADM_51_2026', 'FUNDAMENTOS DA ADMINISTRAÇÃO'),
            disciplina(aluno, 'MATAP_51_2026', 'MATEMÁTICA APLICADA'),
          ],
          andamentoDoCurso: {
            disciplinas: {percent: 0, cursadas: 0, total: 40, cursadasExtensao: 0},
            atv_complementares: {
              percent: 0,
              total: 200,
              cursadas: 0,
              totalExtensao: 40,
              nrAnoCurriculo: 2026,
            },
          },
        },
      },
    ],
  },
] satisfies Pessoa[];

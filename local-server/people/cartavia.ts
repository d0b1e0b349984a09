/*
 * Describes four students at different stages of the Cartavia programme, all made by `person`.
 * They differ mainly in `ingresso`, the module in which they started: a fixed one for the first,
 * and one worked out from the world's clock for the next two, so that their situation holds
 * whenever the server runs. The last has no such data and takes another course.
 */
import {escolhaCartavia, moduloEm} from '../main/programmes/cartavia.ts';
import {permissoesComuns} from '../main/account/session.ts';
import type {Aluno, Pessoa} from '../pessoa.ts';

/**
 * `dados` is spread after `permissoes`, so a caller that passes its own `permissoes` replaces the
 * whole set, Cartavia entries included. The email takes the first name in lower case and keeps its
 * accents: `JANAÍNA COUTO VIDAL` gives `janaína@`.
 */
const person = (
  tipo: string,
  nome: string,
  cpf: string,
  cdUsuario: string,
  dados: Record<string, unknown>,
  cdCurso = 'EGRAD_GEO',
): Pessoa => ({
  tipo,
  nome,
  cpf,
  senha: 'norvel123',
  nascimento: '1999-02-20',
  email: `${nome.split(' ')[0].toLowerCase()}@aluno.drovenalia.example`,
  contas: [
    {
      cdUsuario,
      perfil: 'aluno',
      cursos: [{cdCurso, nmCurso: cdCurso === 'EGRAD_GEO' ? 'Geografia' : 'Gastronomia'}],
      dados: {
        permissoes: {
          ...permissoesComuns,
          MENU_LATERAL_ALUNO_CARTAVIA_ENTENDA_O_PROGRAMA: true,
          MENU_LATERAL_ALUNO_CARTAVIA_ACOMPANHAMENTO: true,
        },
        ...dados,
      },
    },
  ],
});

export default [
  {
    ...person('Cartavia: recebe os livros impressos', 'HELOÍSA PRATES AMARAL', '93288040786', '727456-6', {
      ingresso: {ano: 2022, semestre: 52},
      // Three choices counted back from now, at 0, -1 and -2; the middle one differs in its flag.
      escolhasCartavia: ({world}: Aluno) => [
        escolhaCartavia(world.now(), 0, true),
        escolhaCartavia(world.now(), -1, false),
        escolhaCartavia(world.now(), -2, true),
      ],
      livrosEnviados: ({world}: Aluno) => {
        // Both books belong to the module of the world's current date, and their issue date is 2
        // March of that module's year.
        const {ano, semestre} = moduloEm(world.now());
        const livro = {nrAno: ano, nrSemestre: semestre, dtEmissao: `${ano}-03-02T00:00:00-03:00`};
        return [
          {
            ...livro,
            dsNomeLivro: 'Cartografia Temática',
            cdDisciplina: 'cart_tem',
            dsMensagem: 'Disponível para retirada no polo',
            flPolo: true,
          },
          {
            ...livro,
            dsNomeLivro: 'Geografia Urbana e Regional do Brasil',
            cdDisciplina: 'geo_urb',
            dsMensagem: 'Em transporte',
            flPolo: false,
          },
        ];
      },
    }),
    exemplo: true,
  },
  person('Cartavia: ingressou neste módulo', 'IGOR SANTANA BELMONTE', '23862551156', '737456-9', {
    ingresso: ({world}: Aluno) => moduloEm(world.now()),
  }),
  person('Cartavia: pode fazer a primeira escolha', 'JANAÍNA COUTO VIDAL', '84873331170', '747456-3', {
    // The -2 moves the start back from the current module, unlike the student above, who starts in
    // it.
    ingresso: ({world}: Aluno) => moduloEm(world.now(), -2),
  }),
  person(
    'Cartavia: curso fora do programa',
    'KLÉBER ASSIS TOLEDO',
    '38798113500',
    '757456-7',
    {},
    'EGRAD_GASTRO',
  ),
] satisfies Pessoa[];

import type {Pessoa} from '../pessoa.ts';

/** Who has applied, and signs in with this R.A. once the application has made a student of her. */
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
      },
    ],
  },
] satisfies Pessoa[];

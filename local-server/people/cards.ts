/*
 * Describes two people for the payment screens. One has two saved cards, one active and one not,
 * and debit authorisations that all point at the active card; the other has only a service flag
 * for paying instalments early. The authorisations refer to the card by the string `'51'` while
 * the card's own `id` is the number 51, so matching them takes a conversion.
 */
import {cobranca, cobrancas} from '../main/finance/charges.ts';
import type {Aluno, Pessoa} from '../pessoa.ts';

export default [
  {
    tipo: 'Cartões salvos na universidade',
    exemplo: true,
    nome: 'OTÁVIO BARCELOS PRIETO',
    cpf: '28461730526',
    senha: 'norvel123',
    nascimento: '1997-04-18',
    email: 'otavio.prieto@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '693456-1',
        perfil: 'aluno',
        cursos: [{cdCurso: 'EGRAD_ARQ', nmCurso: 'Arquitetura e Urbanismo'}],
        dados: {
          // Adds one charge to the usual ones instead of replacing them. It is worth 420, or 399
          // with the early discount, and is built from `world.now()` so that it moves with the
          // world's clock.
          cobrancas: (aluno: Aluno) => [
            ...cobrancas.make(aluno),
            cobranca(aluno.world.now(), 700_777, 4, {
              tipoPagamento: 7,
              valor: 420,
              valorComDescontoAntecipado: 399,
            }),
          ],
          cartoesSalvos: [
            {id: 51, final_cartao: '**** 4242', token: 'TK51', ativo: 'S'},
            {id: 52, final_cartao: '**** 1881', token: 'TK52', ativo: 'N'},
          ],
          autorizacoesDebito: [
            {id: 61, id_cartao_salvo: '51', processo: 'Mensalidade', ativo: 'S'},
            {id: 62, id_cartao_salvo: '51', processo: 'Outros', ativo: 'S'},
            {id: 63, id_cartao_salvo: '51', processo: 'Acordo', ativo: 'N'},
          ],
        },
      },
    ],
  },
  {
    tipo: 'Pode antecipar mensalidades com desconto',
    exemplo: true,
    nome: 'RENATA VILELA CAMPOS',
    cpf: '71509348204',
    senha: 'norvel123',
    nascimento: '1993-10-06',
    email: 'renata.campos@aluno.drovenalia.example',
    contas: [
      {
        cdUsuario: '683456-8',
        perfil: 'aluno',
        cursos: [{cdCurso: 'EGRAD_ARQ', nmCurso: 'Arquitetura e Urbanismo'}],
        dados: {servicosDaConta: {ED_CONTINUADA_ADIANTAR_PGTO: true}},
      },
    ],
  },
] satisfies Pessoa[];

/*
 * Plays the financial system's card payments: saved cards, authorizations for automatic debit, and
 * orders. A payment request checks the charge, the card and the security code, then stores an
 * order without settling anything. The app next asks for the order's status, and the charge is
 * settled through `pagar` when that answer is "Aprovado". Cards and authorizations belong to an
 * account, while orders are in one shared list and name their account.
 */
import type {
  AutorizacaoDebitoCartao,
  CartaoSalvoLyceum,
  PagamentoComCartao,
} from '../../App/api/lyceum/financeiroTypes.ts';
import {answer, type Answers, type Call} from '../call.ts';
import {comCredencial} from '../credencialLyceum.ts';
import {dadosCadastrais} from '../main/account/registration.ts';
import {cobrancas, pagar} from '../main/finance/charges.ts';
import {codigoDaPessoa} from '../pessoa.ts';
import {sharedState, state} from '../state.ts';
import {municipio} from './addresses.ts';

/** A removed card stays in the list with `ativo` "N". */
export const cartoesSalvos = state<CartaoSalvoLyceum[]>('cartoesSalvos', () => []);
/**
 * An authorization made together with a card has the card's id, both as its own `id` and as
 * `id_cartao_salvo`.
 */
export const autorizacoesDebito = state<AutorizacaoDebitoCartao[]>('autorizacoesDebito', () => []);

interface Pedido {
  id: number;
  aluno: string;
  boleto: unknown;
  valor: number;
  /** One for each time that the app asks for the status. The last one is repeated. */
  statuses: ('Processando' | 'Aprovado' | 'Reprovado')[];
}

export const pedidosCartao = sharedState<Pedido[]>('pedidosCartao', () => []);

/**
 * Lets a tester choose the outcome: a card number that ends in these digits is refused, any other
 * is approved.
 */
const RECUSADO = '0002';

const TEXTOS = {
  Processando: '<p>Estamos confirmando o seu pagamento com a operadora do cartão.</p>',
  Aprovado: '<p>Seu pagamento foi <b>aprovado</b>. O recibo segue por e-mail.</p>',
  Reprovado: '<p>A operadora <b>não autorizou</b> o pagamento. Nada foi cobrado.</p>',
};

/**
 * Gives the account codes of one person or, without `codigo`, those of everybody. Comparing as
 * text lets the code be a number in a body or a text in a path.
 */
const contas = ({world}: Call, codigo?: unknown) =>
  world.pessoas
    .filter(pessoa => codigo === undefined || codigoDaPessoa(pessoa) === String(codigo))
    .flatMap(pessoa => pessoa.contas.map(({cdUsuario}) => cdUsuario));

/** The request doesn't name the student, so the lists of all accounts are searched. */
const desativar = (call: Call, listas: typeof cartoesSalvos | typeof autorizacoesDebito, id: string) => {
  // Both lists have `id` and `ativo`, which is all that is used here, so the cast only serves to
  // pass either one to `of`. Only an active entry matches: removing the same one twice gives 404
  // the second time.
  const ativo = contas(call)
    .flatMap((conta): {id?: unknown; ativo?: string | null}[] =>
      call.of(listas as typeof cartoesSalvos, conta),
    )
    .find(um => String(um.id) === id && um.ativo === 'S');
  if (!ativo) return answer(404, {mensagemDetalhada: 'Registro não encontrado'});
  ativo.ativo = 'N';
  return undefined;
};

export default {
  getListaConfiguracoesCartao: comCredencial(() => ({
    permiteSalvarCartao: 'S',
    permiteDebAutMensalidade: 'S',
    permiteDebAutAcordo: 'S',
    permiteDebAutServico: 'N',
    permiteDebAutOutros: 'N',
    textoDebAutMensalidade:
      'Autorizo o débito automático das próximas mensalidades neste cartão (exceto rematrícula)',
    textoDebAutAcordo: 'Autorizo o débito automático das próximas parcelas do acordo neste cartão',
  })),
  listaDadosAlunoFinanceiro: comCredencial(({of, params}) => {
    const {
      cep,
      endereco,
      end_num,
      end_compl,
      bairro,
      uf,
      municipio: cidade,
    } = of(dadosCadastrais, params.code);
    return {
      end_pais: 'Brasil',
      cep,
      endereco,
      end_num,
      end_compl,
      bairro,
      uf_municipio_end: uf,
      nome_end_municipio: municipio(cidade),
    };
  }),
  getListaCartoesSalvos: comCredencial(call => {
    // A person without accounts, or an unknown code, gets an empty list instead of an error.
    const [conta] = contas(call, call.params.cdPessoa);
    return conta ? call.of(cartoesSalvos, conta) : [];
  }),
  postListaAutorizacoesDebito: comCredencial(({of, body}) =>
    of(autorizacoesDebito, body<{aluno: string}>().aluno),
  ),
  putCancelarCreditoAutorizado: comCredencial(call => desativar(call, autorizacoesDebito, call.params.id)),
  putDesativarCartaoSalvo: comCredencial(call => desativar(call, cartoesSalvos, call.params.id)),

  postPagarComCartaoCredito: comCredencial(call => {
    const {world, of, shared} = call;
    const pagamento = call.body<PagamentoComCartao>();
    const [item] = pagamento.itensCobrancaTD;
    // The request names the person, but charges belong to an account, so this looks for the
    // person's account that has the first item's charge. Both ids are compared as text because
    // their types may differ.
    const aluno = contas(call, pagamento.codPessoaLogada).find(conta =>
      of(cobrancas, conta).some(({cobranca}) => String(cobranca) === String(item.cobranca)),
    );
    const aberta = aluno && of(cobrancas, aluno).find(um => String(um.cobranca) === String(item.cobranca));
    if (!aluno || !aberta) return answer(400, {mensagemDetalhada: 'Esta cobrança não está em aberto.'});
    // Removed cards stay in the list, so `ativo` must be checked as well as the token.
    const salvo = of(cartoesSalvos, aluno).find(
      ({token, ativo}) => ativo === 'S' && token === pagamento.token,
    );
    // A token must belong to an active saved card. Without a token the payment is made with a new
    // card, and `salvo` stays undefined.
    if (pagamento.token && !salvo) return answer(400, {mensagemDetalhada: 'Cartão não encontrado.'});
    // A missing code is refused too. All the checks come before the first change, so a refused
    // payment leaves neither a card nor an order behind.
    if (pagamento.cvc2?.length !== 3)
      return answer(400, {mensagemDetalhada: 'Código de segurança inválido.'});

    // One id serves everything that this payment creates: with id 51, the order is 51, the new
    // card is 51 with token "TK51", and the debit authorization points to card 51.
    const id = world.nextId();
    const numero = pagamento.numCartao ?? '';
    // A debit authorization is stored only along with a newly saved card, because it needs the id
    // of that card.
    if (!salvo && pagamento.salvarCartao) {
      const final_cartao = `**** ${numero.slice(-4)}`;
      of(cartoesSalvos, aluno).push({id, final_cartao, token: `TK${id}`, ativo: 'S'});
      if (pagamento.autorizaDebAutMensalidade)
        of(autorizacoesDebito, aluno).push({id, id_cartao_salvo: id, processo: 'Mensalidade', ativo: 'S'});
    }
    // The outcome is decided now but shown later. A payment by token that sends no card number
    // can't match `RECUSADO`, so it is approved.
    shared(pedidosCartao).push({
      id,
      aluno,
      boleto: aberta.boleto,
      valor: pagamento.valorDocumento ?? 0,
      statuses: ['Processando', numero.endsWith(RECUSADO) ? 'Reprovado' : 'Aprovado'],
    });
    return {idPedidoPgtoGerado: id};
  }),
  getStatusPedido: comCredencial(({world, of, shared, params}) => {
    const pedido = shared(pedidosCartao).find(({id}) => String(id) === params.numPedido);
    // Covers an unknown order as well as one of another account: without an order, `pedido?.aluno`
    // is undefined and differs from the account in the path.
    if (pedido?.aluno !== params.aluno) return answer(404, {mensagemDetalhada: 'Pedido não encontrado'});
    // The first request gets "Processando" and removes it, and later ones repeat the outcome that
    // is left. The `??` is also needed by the types, since `shift` may return undefined.
    const status = (pedido.statuses.length > 1 ? pedido.statuses.shift() : undefined) ?? pedido.statuses[0];
    if (status === 'Aprovado') pagar({of, world}, pedido.boleto, pedido.aluno);
    return {status, texto: TEXTOS[status]};
  }),
} satisfies Answers<'LyceumFinanceiroApi'>;

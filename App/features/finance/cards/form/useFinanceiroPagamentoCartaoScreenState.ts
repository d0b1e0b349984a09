/*
 * Joins the loaded data, the address and the typed card into the state of the payment form, and
 * sends the payment. processarPagamento validates, builds the payload and passes it to pagar,
 * which goes on only if querPagar agrees. An answer with an order id leads to the status screen.
 * Any other ends in an error message, whose text depends on whether the payment was definitely
 * refused or may still have gone through.
 */
import {useState} from 'react';

import type {CartaoSalvoLyceum, PagamentoComCartao} from '@/api/lyceum/financeiroTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {replace} from '@/core/navigation/navigate';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {pagamentoNoAparelho} from '../../public/pagamentoNoAparelho';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {useQuerPagar} from '../../public/useQuerPagar';
import {PAGAMENTO_INCERTO} from '../checkout/controle';
import {financeiroPagamentoCartaoLog} from './financeiroPagamentoCartaoLog';
import {conteudoDoLog, isRecusado, mensagemDetalhada, montarPagamento, type NovoCartao} from './pagamento';
import {useDadosDoPagamento} from './useDadosDoPagamento';
import {useEnderecoDoCartao} from './useEnderecoDoCartao';
import {type ErroDoFormulario, validarPagamento} from './validarPagamento';

export function useFinanceiroPagamentoCartaoScreenState(cobranca: Cobranca) {
  const {pagarComCartaoCredito} = useFinanceiroService();
  const {userDetail} = useGlobalContextService();
  const dados = useDadosDoPagamento(cobranca);
  const endereco = useEnderecoDoCartao(dados.responsavel);

  const [cartao, setCartao] = useState<NovoCartao>({});
  const [cartaoSelecionado, setCartaoSelecionado] = useState<CartaoSalvoLyceum>();
  const [email, setEmail] = useState('');
  const [erro, setErro] = useState<ErroDoFormulario>();
  const [flPago, setFlPago] = useState(false);

  const querPagar = useQuerPagar();
  const {send: pagar, flEnviando} = useSendAndTell({
    // iniciar finishes before the request goes out, so esquecer is at hand when the answer
    // arrives. Returning undefined means that nothing was sent.
    async send(pagamento: PagamentoComCartao) {
      if (!(await querPagar(cobranca))) return undefined;
      const esquecer = await (await pagamentoNoAparelho(cobranca)).iniciar();
      const conteudo = conteudoDoLog(pagamento);
      financeiroPagamentoCartaoLog.tentandoPagar(conteudo);
      const answer = await pagarComCartaoCredito(pagamento);
      const idPedidoPgtoGerado = answer.ok ? answer.data?.idPedidoPgtoGerado : undefined;
      // An ok answer without an id isn't a success, because the status screen needs the id. It
      // isn't a refusal either, since isRecusado demands a failed answer, so it is reported as
      // PAGAMENTO_INCERTO.
      if (idPedidoPgtoGerado) return {ok: true as const, idPedidoPgtoGerado};
      financeiroPagamentoCartaoLog.tentandoPagar(conteudo);
      if (!isRecusado(answer)) return {ok: false as const, mensagem: PAGAMENTO_INCERTO};
      // Runs only after a definite refusal. With an uncertain outcome the card may have been
      // charged, so the function has to return before this step.
      await esquecer();
      return {
        ok: false as const,
        mensagem: mensagemDetalhada(answer) ?? 'Não foi possível realizar o pagamento',
      };
    },
    ifSent({idPedidoPgtoGerado}) {
      // Keeps the buttons disabled until the screen with the payment's status has opened.
      setFlPago(true);
      return {
        messageIfAway: ['Pagamento enviado', 'Confira em Financeiro se a cobrança está paga.'],
        next: () =>
          replace('FinanceiroPagamentoCartaoVerificacaoStatusScreen', {
            idPedidoPgtoGerado,
            boleto: cobranca.boleto,
          }),
      };
    },
    ifFailed: ({mensagem}) => ({message: ['Ocorreu um erro', mensagem]}),
  });

  const processarPagamento = () => {
    const {totais} = dados;
    // Without totals there is no amount to pay, so the press does nothing.
    if (!totais) return;
    // A saved card goes with the registered address, whatever was chosen for a new one. Validation
    // is skipped for it, as neither the typed name nor the typed address is sent.
    const flDadosDoAluno = endereco.flDadosDoAluno || Boolean(cartaoSelecionado);
    const novoErro = cartaoSelecionado
      ? undefined
      : validarPagamento({
          nome: cartao.nmTitular,
          email,
          emailCadastrado: userDetail?.dsEmail,
          endereco: endereco.endereco,
          flDadosDoAluno,
        });
    // Also removes the error of an earlier attempt once the form passes.
    setErro(novoErro);
    if (novoErro) return;
    void pagar(
      montarPagamento({
        cobranca,
        totais,
        cartao,
        cartaoSalvo: cartaoSelecionado,
        endereco: cartaoSelecionado ? endereco.enderecoDoAluno : endereco.endereco,
        flDadosDoAluno,
        email,
        usuario: userDetail,
      }),
    );
  };

  // Merges into the latest state, so callers pass only the fields that change, and two calls
  // before the next render don't undo each other.
  const preencherCartao = (novos: NovoCartao) => setCartao(antes => ({...antes, ...novos}));
  return {
    ...dados,
    // Has to stay below the spread of dados, whose buscarDados it replaces, so that a retry also
    // fetches the countries and states.
    buscarDados: () => {
      dados.buscarDados();
      void endereco.paises.fetch();
      void endereco.estados.fetch();
    },
    endereco,
    cartao,
    preencherCartao,
    cartaoSelecionado,
    /** The security code typed before belongs to another card. */
    selecionarCartao: (salvo?: CartaoSalvoLyceum) => {
      // Without an argument this goes back to the new card, whose other typed fields are still
      // there.
      setCartaoSelecionado(salvo);
      preencherCartao({nrCvv: ''});
    },
    email,
    setEmail,
    emailCadastrado: userDetail?.dsEmail,
    erro,
    flEnviando: flEnviando || flPago,
    processarPagamento,
  };
}

export type EstadoDoPagamento = ReturnType<typeof useFinanceiroPagamentoCartaoScreenState>;

import {useState} from 'react';

import type {CartaoSalvoLyceum, PagamentoComCartao, PedidoDePagamento} from '@/api/lyceum/financeiroTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useSend} from '@/core/hooks/useSend';
import {useTellIfAway} from '@/core/hooks/useTellIfAway';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import type {ApiResponse} from '@/core/http/types';
import {replace} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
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

const PAGAMENTO_ENVIADO = 'Confira em Financeiro se a cobrança está paga.';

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
  const tellIfAway = useTellIfAway();
  const abrirPedido = useWhenOnTop((idPedidoPgtoGerado: Codigo) =>
    replace('FinanceiroPagamentoCartaoVerificacaoStatusScreen', {
      idPedidoPgtoGerado,
      boleto: cobranca.boleto,
    }),
  );

  const {send: pagar, flEnviando} = useSend(async (pagamento: PagamentoComCartao) => {
    if (!(await querPagar(cobranca))) return;
    const esquecer = await (await pagamentoNoAparelho(cobranca)).iniciar();
    const conteudo = conteudoDoLog(pagamento);
    financeiroPagamentoCartaoLog.tentandoPagar(conteudo);
    const answer: ApiResponse<PedidoDePagamento> = await pagarComCartaoCredito(pagamento);
    const pedido = answer.ok ? answer.data?.idPedidoPgtoGerado : undefined;
    if (pedido) {
      // Keeps the buttons disabled until the screen with the payment's status has opened.
      setFlPago(true);
      tellIfAway('Pagamento enviado', PAGAMENTO_ENVIADO);
      return abrirPedido(pedido);
    }
    financeiroPagamentoCartaoLog.tentandoPagar(conteudo);
    const flRecusado = isRecusado(answer);
    if (flRecusado) await esquecer();
    const mensagem = flRecusado
      ? (mensagemDetalhada(answer) ?? 'Não foi possível realizar o pagamento')
      : PAGAMENTO_INCERTO;
    if (!tellIfAway('Ocorreu um erro', mensagem)) dialog.alert('Ocorreu um erro', mensagem);
  });
  // Blocks the screen until the server has answered, so that the student sees the outcome.
  useHoldScreen(flEnviando);

  const processarPagamento = () => {
    const {totais} = dados;
    if (!totais) return;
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

  /**
   * Changes some fields of the card. The new values are added to the latest state and not to the rendered one,
   * because one press may call this function twice.
   */
  const preencherCartao = (novos: NovoCartao) => setCartao(antes => ({...antes, ...novos}));
  return {
    ...dados,
    buscarDados: () => {
      dados.buscarDados();
      void endereco.paises.fetch();
      void endereco.estados.fetch();
    },
    endereco,
    cartao,
    preencherCartao,
    cartaoSelecionado,
    /** Chooses a saved card and empties the security code, which belonged to the card chosen before. */
    selecionarCartao: (salvo?: CartaoSalvoLyceum) => {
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

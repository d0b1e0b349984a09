/*
 * Offers the actions for one saved card: cancelling each of its active consents, then removing the
 * card. Each action asks first, and just the affirmative button calls the operation. While a
 * change is being sent a spinner replaces the options, so a second one can't be started from here.
 */
import {useQuestion} from '@/core/hooks/useQuestion';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedOpcoesBottomSheetComponent} from '@/shared/sheets/SharedOpcoesBottomSheetComponent';
import {autorizacaoDe, type CartaoComAutorizacoes, PROCESSOS} from './creditoAutorizado';
import type {useCartoesSalvosState} from './useCartoesSalvosState';

interface Props extends Pick<
  ReturnType<typeof useCartoesSalvosState>,
  'cancelarCredito' | 'removerCartao' | 'flEnviando'
> {
  cartao: CartaoComAutorizacoes;
}

export function OpcoesDoCartaoSalvo({cartao, cancelarCredito, removerCartao, flEnviando}: Props) {
  const perguntar = useQuestion();
  if (flEnviando) return <SharedActivityIndicatorComponent size="large" />;
  // Ids follow the position in `PROCESSOS`, not in the result: a card with consents for
  // Mensalidade and Servico alone gets the ids 1 and 3.
  const cancelamentos = PROCESSOS.flatMap(([processo, nome], posicao) => {
    const autorizacao = autorizacaoDe(cartao, processo);
    if (!autorizacao) return [];
    return {
      id: posicao + 1,
      cdIcone: 'cancel',
      dsLabel: `Cancelar crédito autorizado - ${nome}`,
      onPress: () =>
        perguntar(
          'Cancelamento do Crédito Autorizado?',
          `Deseja confirmar o cancelamento do crédito autorizado - ${processo}?`,
          [
            {text: 'Sim, desejo cancelar', onPress: () => void cancelarCredito(cartao, autorizacao)},
            {text: 'Não'},
          ],
        ),
    };
  });
  // The id 6 stays clear of the ids 1 to 4 that the four processes can take.
  const remocao = {
    id: 6,
    cdIcone: 'delete',
    dsLabel: 'Remover cartão',
    onPress: () =>
      perguntar(
        'Remover o cartão?',
        'Deseja remover o cartão? Caso houver, esta ação cancelará o crédito autorizado.',
        [{text: 'Sim, desejo remover', onPress: () => void removerCartao(cartao)}, {text: 'Não'}],
      ),
  };
  return <SharedOpcoesBottomSheetComponent data={[...cancelamentos, remocao]} />;
}

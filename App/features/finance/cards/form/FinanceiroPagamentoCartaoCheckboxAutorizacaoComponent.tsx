/*
 * Shows one offered authorisation as a checkbox and writes it to the field of the card that
 * `atributo` names.
 */
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {Colors} from '@/theme/Colors';
import type {AutorizacaoOferecida} from './autorizacoes';
import type {NovoCartao} from './pagamento';

interface Props extends AutorizacaoOferecida {
  /**
   * Holds the current ticks; `setDadosNovoCartao` gets only the two fields that change.
   */
  body: NovoCartao;
  setDadosNovoCartao: (novos: NovoCartao) => void;
}

/** Automatic payment needs a saved card, so ticking this also saves the card. */
export function FinanceiroPagamentoCartaoCheckboxAutorizacaoComponent({
  body,
  atributo,
  setDadosNovoCartao,
  possuiAutorizacaoDebAut,
  textoDebAut,
}: Props) {
  // An authorisation that already exists is shown in gray and can't be changed here. Clearing the
  // box leaves `salvarCartao` true.
  return (
    <SharedCheckboxComponent
      flUsarContainer
      dsCheckbox={textoDebAut}
      textColor={possuiAutorizacaoDebAut ? Colors.gray : Colors.redRibbon}
      status={body[atributo]}
      disabled={possuiAutorizacaoDebAut}
      onPress={() => setDadosNovoCartao({[atributo]: !body[atributo], salvarCartao: true})}
    />
  );
}

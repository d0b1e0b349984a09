import {SharedCheckboxComponent} from '../../../../shared/buttons/SharedCheckboxComponent';
import {Colors} from '../../../../theme/Colors';
import type {AutorizacaoOferecida} from './autorizacoes';
import type {NovoCartao} from './pagamento';

interface Props extends AutorizacaoOferecida {
  body: NovoCartao;
  setDadosNovoCartao: (novos: NovoCartao) => void;
}

/** The student's consent that this card pays one kind of charge by itself; only a stored card can. */
export function FinanceiroPagamentoCartaoCheckboxAutorizacaoComponent({
  body,
  atributo,
  setDadosNovoCartao,
  possuiAutorizacaoDebAut,
  textoDebAut,
}: Props) {
  return (
    <SharedCheckboxComponent
      flUsarContainer
      dsCheckbox={textoDebAut}
      corDoTexto={possuiAutorizacaoDebAut ? Colors.gray : Colors.redRibbon}
      status={body[atributo]}
      disabled={possuiAutorizacaoDebAut}
      onPress={() => setDadosNovoCartao({[atributo]: !body[atributo], salvarCartao: true})}
    />
  );
}

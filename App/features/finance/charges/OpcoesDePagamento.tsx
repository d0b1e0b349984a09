/*
 * Lists the ways to pay a charge, in the order given by the caller. Pix, NuPay and web card are
 * plain rows that call the matching function in `abrir`. The card option instead goes through its
 * own payment component, which draws its button with CheckoutAdyenDropInComponent and reports when
 * its form opens and closes. Which options are allowed is decided by the caller.
 */
import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import {LogoNupay} from '@/Assets/Graphics/Images/financeiro/LogoNupay';
import {useOperation} from '@/core/hooks/operations';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {FinanceiroPagamentoCartaoAdyenComponent} from '../cards/payment/FinanceiroPagamentoCartaoAdyenComponent';
import {SvgComponent} from '../pix/SimboloPix';
import {perguntaAoBanco} from '../public/useQuerPagar';
import {CheckoutAdyenDropInComponent} from './CheckoutAdyenDropInComponent';
import {type CobrancaComStatus, isAcordo, pagamentoPorCartao} from './cobranca';
import {LinhaDeOpcao} from './LinhaDeOpcao';
import type {OpcaoDePagamento} from './regrasDePagamento';

/**
 * The card option has neither a fixed look nor an opening function here, since its component
 * brings both.
 */
type OpcaoSimples = Exclude<OpcaoDePagamento, 'cartao'>;

/**
 * The Record type demands an entry for each plain option, so adding one to OpcaoDePagamento fails
 * to compile until it has a label and an icon here.
 */
const ASPECTO: Record<OpcaoSimples, {rotulo: string; icone: ReactElement}> = {
  pix: {rotulo: 'Pix • à vista', icone: <SvgComponent width={30} height={30} fill="#00bdae" />},
  nupay: {rotulo: 'NuPay', icone: <LogoNupay />},
  cartaoWeb: {
    rotulo: 'Cartão • Crédito / Débito Via Web',
    icone: <SharedIconComponent name="credit-card" size={30} />,
  },
};

interface Props {
  item: CobrancaComStatus;
  opcoes: OpcaoDePagamento[];
  /**
   * The return type is `unknown` because some of these functions are async and others not. The row
   * discards the result.
   */
  abrir: Record<OpcaoSimples, () => unknown>;
  onCartaoAberto: () => void;
  onCartaoFechado: () => void;
}

export function OpcoesDePagamento({item, opcoes, abrir, onCartaoAberto, onCartaoFechado}: Props) {
  // While the question about this charge is pending, all plain rows are busy, so a second press
  // can't start another payment.
  const {isRunning: flPerguntando} = useOperation(perguntaAoBanco(item));
  // Without options the caption goes too, instead of standing above nothing.
  if (!opcoes.length) return null;
  // The values from pagamentoPorCartao are spread last, so they set the button label and the
  // number of instalments. For an agreement they follow what was agreed.
  return (
    <View style={styles.opcoes}>
      <SharedTextoCaptionComponent>
        {isAcordo(item) ? 'Forma de pagamento escolhida:' : 'Outras formas de pagamento:'}
      </SharedTextoCaptionComponent>
      {opcoes.map(opcao =>
        opcao === 'cartao' ? (
          <FinanceiroPagamentoCartaoAdyenComponent
            key={opcao}
            obj={item}
            startSchema="scheme"
            componenteFilho={CheckoutAdyenDropInComponent}
            onAberto={onCartaoAberto}
            onClose={onCartaoFechado}
            {...pagamentoPorCartao(item)}
          />
        ) : (
          <LinhaDeOpcao
            key={opcao}
            {...ASPECTO[opcao]}
            flOcupado={flPerguntando}
            onPress={() => void abrir[opcao]()}
          />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({opcoes: {gap: 8}});

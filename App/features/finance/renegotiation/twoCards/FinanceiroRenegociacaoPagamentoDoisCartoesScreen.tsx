/*
 * Screen for splitting a renegotiated debt between two credit cards. The student types only the
 * first amount; the second is what remains of the total. `useDoisCartoesState` holds the split and
 * sends the proposal, while the two checkboxes live here. The button needs the acknowledgement and
 * a first amount that is above zero and within the total.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {maskMoney} from '@/core/texts/masks';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH4Component} from '@/shared/texts/SharedTextoH4Component';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {emReais} from '../../sums/centavos';
import {AVISO_DE_REMATRICULA} from '../avisoDeRematricula';
import {emTexto, erroDaDivisao} from './doisCartoes';
import {useDoisCartoesState} from './useDoisCartoesState';

/**
 * Used by both fields. The unit it adds is no trouble when the text is read back, because
 * `onValorPrimeiroCartaoChange` drops whatever isn't a digit.
 */
const maskReais = (texto: string) => maskMoney(texto, {unit: 'R$'});

export default function FinanceiroRenegociacaoPagamentoDoisCartoesScreen({
  route,
}: ScreenProps<'FinanceiroRenegociacaoPagamentoDoisCartoesScreen'>) {
  // Once `flGerada` is set the first field is locked, since the agreement was made with that
  // amount. The button stays usable and then leads back to the card forms.
  const {divisao, onValorPrimeiroCartaoChange, gerarProposta, flEnviando, flGerada} = useDoisCartoesState(
    route.params.dadosCobrancas,
  );
  // `primeiro` is undefined until an amount is accepted, and both fields are then empty. At 0 the
  // first field is empty too, but the second shows the whole total. With a total of 100000 and a
  // first amount of 40000, they read 400.00 and 600.00 before the mask.
  const {total, primeiro, flAcimaDoTotal} = divisao;
  // Only gates the button and isn't sent, unlike `enviarEmail`, which goes along with the
  // proposal.
  const [isCiente, setCiente] = useState(false);
  const [enviarEmail, setEnviarEmail] = useState(false);
  return (
    <ScreenFrame style={styles.tela}>
      <SharedTituloTelaComponent
        dsTitulo="Pagamento com 2 Cartões"
        dsSubtitulo="Realize o pagamento da cobrança com dois cartões de créditos"
        flAdicionarPadding={false}
      />
      <View style={styles.total}>
        <SharedTextoBody1Component>Valor total</SharedTextoBody1Component>
        <SharedTextoH4Component>{formatCurrency(emReais(total))}</SharedTextoH4Component>
      </View>
      <CustomTextInput
        mode="outlined"
        label="Valor Primeiro Cartão"
        placeholder="Digite o valor de entrada do primeiro cartão *"
        mask={maskReais}
        value={primeiro ? emTexto(primeiro) : ''}
        errors={erroDaDivisao(divisao)}
        disabled={flEnviando || flGerada}
        onChangeText={onValorPrimeiroCartaoChange}
      />
      <CustomTextInput
        mode="outlined"
        disabled
        label="Valor do segundo Cartão"
        placeholder="Valor do segundo cartão *"
        mask={maskReais}
        value={primeiro === undefined ? '' : emTexto(total - primeiro)}
      />
      <SharedTextoBody1Component>{AVISO_DE_REMATRICULA}</SharedTextoBody1Component>
      <View>
        <SharedCheckboxComponent
          flUsarContainer
          dsCheckbox="Estou ciente"
          status={isCiente}
          onPress={() => setCiente(!isCiente)}
        />
        <SharedCheckboxComponent
          flUsarContainer
          dsCheckbox="Enviar negociação por e-mail?"
          status={enviarEmail}
          onPress={() => setEnviarEmail(!enviarEmail)}
        />
      </View>
      <SharedButtonComponent
        loading={flEnviando}
        disabled={!isCiente || !primeiro || flAcimaDoTotal}
        onPress={() => void gerarProposta(enviarEmail)}>
        Continuar
      </SharedButtonComponent>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({tela: {gap: 16}, total: {alignItems: 'center'}});

/*
 * Lets the student choose which kinds of charges a recurring card pays, or remove the card. The
 * ticks live in `useEdicaoDoCartao`, which also saves and removes; only the consent is held here,
 * and the change button stays disabled without it. Removal needs no consent but is confirmed in a
 * dialog.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {dialog} from '@/core/platform/dialog';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import {Metrics} from '@/theme/Metrics';
import {type ParametrosDaEdicao, useEdicaoDoCartao} from './useEdicaoDoCartao';

export function FinanceiroCartaoRecorrenteEditarRecorrenciaComponent(props: ParametrosDaEdicao) {
  // A tap flips `status` in a copy of the item with the same `type` and keeps the other items. The
  // types have to be unique: two items with one `type` would flip together.
  const {paymentTypes, setPaymentTypes, flEnviando, salvar, remover} = useEdicaoDoCartao(props);
  // Starts unticked on each mount, so a consent given earlier doesn't count for a new edit.
  const [flAceito, setFlAceito] = useState(false);
  const final = props.cartao.last_four_digits ?? '';

  return (
    <View style={styles.folha}>
      <SharedTituloTelaComponent
        dsTitulo={`Editar cartão final ${final}`}
        dsSubtitulo="Edite os tipos de recorrência para o cartão"
      />
      {paymentTypes.map(({type, label, status}) => (
        <SharedCheckboxComponent
          key={type}
          flUsarContainer
          dsCheckbox={label}
          status={status}
          onPress={() =>
            setPaymentTypes(tipos =>
              tipos.map(tipo => (tipo.type === type ? {...tipo, status: !tipo.status} : tipo)),
            )
          }
        />
      ))}
      <SharedSeparatorComponent />
      <SharedCheckboxComponent
        flUsarContainer
        dsCheckbox={`Aceito em alterar/cadastrar os tipos de cobranças para o cartão final ${final}.`}
        status={flAceito}
        onPress={() => setFlAceito(aceito => !aceito)}
      />
      <SharedButtonComponent
        loading={flEnviando}
        disabled={!flAceito}
        style={styles.botao}
        onPress={() => void salvar()}>
        Alterar cartão
      </SharedButtonComponent>
      <SharedButtonComponent
        mode="text"
        cor={Colors.redRibbon}
        disabled={flEnviando}
        onPress={() =>
          dialog.alert('Deseja realmente remover o cartão?', '', [
            {text: 'Não', style: 'cancel'},
            {text: 'Sim', onPress: () => void remover()},
          ])
        }>
        Remover
      </SharedButtonComponent>
    </View>
  );
}

/**
 * `paddingTop` wins over `padding`, which leaves space on three sides only.
 */
const styles = StyleSheet.create({
  folha: {padding: Metrics.marginMaxima, paddingTop: 0},
  botao: {marginVertical: 12},
});

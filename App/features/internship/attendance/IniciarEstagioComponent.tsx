import {StyleSheet, View} from 'react-native';

import {useAfterDoubleTap} from '../../../core/hooks/useAfterDoubleTap';
import {useHoldBack} from '../../../core/hooks/useHoldBack';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {CustomTextInput} from '../../../shared/fields/CustomTextInput';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {type IniciarEstagioProps, useIniciarEstagioComponentState} from './useIniciarEstagioComponentState';

/** The last step of clocking in. */
export function IniciarEstagioComponent(props: IniciarEstagioProps) {
  const {dataHoraAtual, flObrigatorio, flInserindo, ...estado} = useIniciarEstagioComponentState(props);
  // "Iniciar" and "Voltar" stand where the student has just tapped his place.
  const flPronto = useAfterDoubleTap();
  useHoldBack(() => !flPronto, true);
  return (
    <View style={styles.passo} pointerEvents={flPronto ? 'auto' : 'none'}>
      <SharedTituloTelaComponent
        dsTitulo={dataHoraAtual.format('DD/MM/YYYY HH:mm:ss')}
        dsSubtitulo="Seu estágio iniciará nesta data e hora "
        flAdicionarPadding={false}
      />
      {flObrigatorio && (
        <CustomTextInput
          mode="outlined"
          label="Token **"
          placeholder="Digite o token"
          maxLength={10}
          autoCorrect={false}
          disabled={flInserindo}
          value={estado.token}
          onChangeText={estado.setToken}
        />
      )}
      <SharedButtonComponent loading={flInserindo} onPress={estado.onIniciarEstagioPress}>
        Iniciar
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({passo: {gap: 20}});

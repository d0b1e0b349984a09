/*
 * Draws the step in which the student confirms the start of an internship day: the start time as
 * the title, a token field for mandatory internships, and the button that sends. The hook decides
 * the time, the rules and the request, and this component binds its values to the fields.
 */
import {StyleSheet, View} from 'react-native';

import {Appeared} from '@/core/touch/Appeared';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {type IniciarEstagioProps, useIniciarEstagioComponentState} from './useIniciarEstagioComponentState';

export function IniciarEstagioComponent(props: IniciarEstagioProps) {
  // `flInserindo` is also true while the phone is still being located, so the button shows as
  // loading and the token field is locked until the position is known.
  const {dataHoraAtual, flObrigatorio, flInserindo, ...estado} = useIniciarEstagioComponentState(props);
  return (
    <View style={styles.passo}>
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
      <Appeared />
    </View>
  );
}

const styles = StyleSheet.create({passo: {gap: 20}});

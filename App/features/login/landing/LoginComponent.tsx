/*
 * Asks for the CPF or R.A. as the first step of the login and then gives way to the password step,
 * which is the detail of the same master-detail component. The text, its error and the handlers
 * come from useLoginComponentState. The login function and the sheet's ref are only passed on to
 * the password step.
 */
import {StyleSheet, View} from 'react-native';
import {TextInput} from 'react-native-paper';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedMestreDetalheComponent} from '@/shared/lists/SharedMestreDetalheComponent';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {type Entrar, SenhaLoginComponent} from './SenhaLoginComponent';
import {useLoginComponentState} from './useLoginComponentState';

interface Props extends BottomSheetContentProps {
  entrar: Entrar;
}

/**
 * The keyboard's done key and the button share onProximoPress. The key isn't held back by the
 * button's disabled state, so the handler is also reached with an empty or faulty username. The
 * icon that clears the field is there only while it has text.
 */
export function LoginComponent({entrar, rbSheetRef}: Props) {
  const {senhaRef, username, erro, onVoltar, ...state} = useLoginComponentState();
  return (
    <View style={styles.conteudo}>
      <SharedMestreDetalheComponent
        ref={senhaRef}
        componenteDetalhe={SenhaLoginComponent}
        propsComponenteDetalhe={{entrar, rbSheetRef, onVoltar}}>
        <SharedTextoH6Component accessibilityRole="header">Digite seu CPF ou R.A.</SharedTextoH6Component>
        <CustomTextInput
          nativeID="RATextField"
          accessibilityLabel="CPF ou R.A."
          mode="outlined"
          autoComplete="username"
          keyboardType="number-pad"
          returnKeyType="done"
          value={username}
          onChangeText={state.onChangeText}
          onSubmitEditing={state.onProximoPress}
          error={Boolean(erro)}
          errorMessage={erro}
          right={
            username ? (
              <TextInput.Icon
                icon="close-circle"
                size={18}
                accessibilityLabel="Limpar"
                onPress={state.onLimparPress}
              />
            ) : null
          }
        />
        <SharedButtonComponent
          nativeID="ProximoButton"
          disabled={!username || Boolean(erro)}
          onPress={state.onProximoPress}>
          Próximo
        </SharedButtonComponent>
      </SharedMestreDetalheComponent>
    </View>
  );
}

/**
 * paddingTop wins over padding for the upper edge, so there are 4 above and 20 on the other sides.
 */
const styles = StyleSheet.create({conteudo: {gap: 16, padding: 20, paddingTop: 4}});

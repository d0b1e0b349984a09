/*
 * Asks for the password as the second step of the login and starts the login for the username of
 * the first. The hook useSenhaLoginComponentState holds the text, the visibility and the progress,
 * and this component only wires them to the field and the buttons. A password that was stored
 * earlier may be in the field from the start, and then it can be used but not revealed.
 */
import {StyleSheet, View} from 'react-native';
import {TextInput} from 'react-native-paper';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {iconTouchArea} from '@/shared/fields/iconTouchArea';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {useSenhaLoginComponentState} from './useSenhaLoginComponentState';

/** Resolves with true if the student is signed in. */
export type Entrar = (username: string, senha: string) => Promise<boolean>;

/**
 * Of the sheet's props only the ref is needed, as a successful login closes the sheet.
 */
export interface SenhaLoginProps extends Pick<BottomSheetContentProps, 'rbSheetRef'> {
  username: string;
  entrar: Entrar;
}

/**
 * While the password in the field is the stored one, focusing selects all of it, so that typing
 * replaces it, and the eye button is disabled. Capitalization and correction are off because the
 * password has to arrive exactly as typed. The keyboard's done key has a handler of its own, apart
 * from that of the button.
 */
export function SenhaLoginComponent(props: SenhaLoginProps) {
  // flFetching only changes the look and label of the button. Whether it can be pressed is decided
  // by flPodeEntrar.
  const {campoRef, senha, erro, flExibirSenha, flFetching, ...state} = useSenhaLoginComponentState(props);
  return (
    <View style={styles.conteudo}>
      <SharedTextoH6Component accessibilityRole="header">Agora sua senha...</SharedTextoH6Component>
      <CustomTextInput
        ref={campoRef}
        nativeID="SenhaTextField"
        accessibilityLabel="Senha"
        mode="outlined"
        maxLength={200}
        autoCapitalize="none"
        autoComplete="current-password"
        autoCorrect={false}
        returnKeyType="done"
        secureTextEntry={!flExibirSenha}
        selectTextOnFocus={state.flSenhaGuardada}
        selection={state.selecao}
        onSelectionChange={state.onSelectionChange}
        value={senha}
        onChangeText={state.onChangeText}
        onSubmitEditing={state.onConcluirTeclado}
        error={Boolean(erro)}
        errorMessage={erro}
        right={
          <TextInput.Icon
            icon={flExibirSenha ? 'eye-off' : 'eye'}
            size={20}
            disabled={state.flSenhaGuardada}
            style={[iconTouchArea, state.flSenhaGuardada && styles.desativado]}
            accessibilityLabel={flExibirSenha ? 'Esconder a senha' : 'Mostrar a senha'}
            onPress={state.onExibirSenhaPress}
          />
        }
      />
      <TouchableDebounce style={styles.esqueci} onPress={state.onEsqueciSenhaPress}>
        <SharedTextoSpanComponent>Esqueci minha senha</SharedTextoSpanComponent>
      </TouchableDebounce>
      <SharedButtonComponent
        nativeID="EntrarButton"
        loading={flFetching}
        disabled={!state.flPodeEntrar}
        onPress={state.onEntrarPress}>
        {flFetching ? 'Aguarde...' : 'Entrar'}
      </SharedButtonComponent>
    </View>
  );
}

/**
 * desativado dims the eye icon, so that it also looks disabled.
 */
const styles = StyleSheet.create({
  conteudo: {gap: 12},
  esqueci: {alignSelf: 'flex-end'},
  desativado: {opacity: 0.4},
});

/*
 * Lays out the password change: the current password, the new one with its repetition, the
 * verification code and the button that sends them. Values, errors and handlers come from
 * `useAtualizarSenhaState`, so each edit goes up into that hook and returns as a prop. The toast
 * host stands outside the frame and hands its ref to the hook, which shows its failure messages
 * there.
 */
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {HeaderComponent} from '@/navigation/bar/HeaderComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {ToastHost} from '@/shared/toasts/ToastHost';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {AtualizarSenhaCaptchaComponent} from './AtualizarSenhaCaptchaComponent';
import {CampoSenha} from './CampoSenha';
import {useAtualizarSenhaState} from './useAtualizarSenhaState';

/**
 * There are two ways to leave, and `isEsconderDetalhes` picks one: without it the header offers
 * its back button, with it the header is absent and "Sair" signs the student out. Students from
 * the access rules who do get the header see it without its other buttons.
 */
export default function AtualizarSenhaScreen(props: ScreenProps<'AtualizarSenhaScreen'>) {
  // `isFetching` disables the button as well as changing its label, so a second press can't send
  // the change twice. The texts in `errosSenhaNova` and the mismatch under the repetition don't
  // disable it: the press itself checks the code and the passwords. A missing current password has
  // no error below its field and is told by a toast instead.
  const {isEsconderDetalhes, isFetching, toastRef, ...state} = useAtualizarSenhaState(props);
  return (
    <>
      {isEsconderDetalhes && <HeaderComponent flExibirVoltar flExibirBotoes={!state.flOrigemRegraAcesso} />}
      <ScreenFrame>
        {!isEsconderDetalhes && (
          <View style={styles.sair}>
            <SharedButtonComponent mode="text" disabled={state.flSaindo} onPress={state.onSairClick}>
              Sair
            </SharedButtonComponent>
          </View>
        )}
        <SharedTituloTelaComponent
          dsTitulo="Atualizar senha"
          dsSubtitulo="Por questões de segurança, periodicamente solicitaremos que você troque sua senha! Fique tranquilo(a), seus dados estão seguros."
        />
        <CampoSenha
          label="Senha atual"
          placeholder="Digite sua senha atual"
          value={state.senhaAtual}
          onChangeText={state.setSenhaAtual}
        />
        <SharedSeparatorComponent />
        <CampoSenha
          label="Nova senha"
          placeholder="Digite sua nova senha"
          maxLength={50}
          value={state.senhaNova}
          onChangeText={state.setSenhaNova}
          errors={state.errosSenhaNova}
        />
        <SharedEspacoVerticalComponent />
        <CampoSenha
          label="Repita a nova senha"
          placeholder="Repita a nova senha"
          value={state.senhaRepetida}
          onChangeText={state.setSenhaRepetida}
          error={state.flSenhasDiferentes}
          errorMessage="Senhas não são iguais"
        />
        <SharedSeparatorComponent />
        <AtualizarSenhaCaptchaComponent
          captcha={state.captcha}
          onRefresh={state.generateCaptcha}
          codigoVerificacao={state.codigoVerificacao}
          onCodigoChange={state.setCodigoVerificacao}
          error={Boolean(state.erroDoCodigo)}
          errorMessage={state.erroDoCodigo}
        />
        <SharedEspacoVerticalComponent height={32} />
        <SharedButtonComponent
          loading={isFetching}
          disabled={isFetching}
          onPress={() => state.atualizarSenha()}>
          {isFetching ? 'Atualizando...' : 'Atualizar'}
        </SharedButtonComponent>
      </ScreenFrame>
      <ToastHost ref={toastRef} renderTypes={ToastUtil.renderTypes} />
    </>
  );
}

const styles = StyleSheet.create({sair: {alignItems: 'flex-end'}});

/*
 * Lays out the login screen: the greeting with the ways in, the shortcuts below, and two bottom
 * sheets. The state and the press handlers come from useAutenticacaoScreenState, which opens the
 * sheets through the refs it returns. The login function travels from there through the login
 * sheet down to its password step.
 */
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {FundoLogin} from '@/Assets/Graphics/Images/login/FundoLogin';
import {LogoExtensao} from '@/Assets/Graphics/Images/login/LogoExtensao';
import {PessoaLogin} from '@/Assets/Graphics/Images/login/PessoaLogin';
import {AcompanharInscricaoComponent} from '@/features/enrolment/public/AcompanharInscricaoComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {Colors} from '@/theme/Colors';
import {Images} from '@/theme/Images';
import {moderateScale} from '@/theme/moderateScale';
import {AtalhoLogin} from './AtalhoLogin';
import {LoginComponent} from './LoginComponent';
import {useAutenticacaoScreenState} from './useAutenticacaoScreenState';

/**
 * Held under a capitalized name, because JSX takes a lower-case one for a built-in element.
 */
const Logo = Images.logoWhite;
// In larger text not even single words fit into the design.
const MAIOR_TEXTO_DO_DESENHO = 1.15;
/**
 * Shared by the shortcuts that use a font icon. Each of them adds its own name after the spread.
 */
const icone = {type: 'MaterialCommunityIcons', size: 35, color: Colors.white};

// Outside the component, so that the pictures don't render again whenever a login changes the context.
const fundo = (
  <>
    <FundoLogin />
    <PessoaLogin />
  </>
);

/**
 * The refs and entrar are taken out because the sheets at the end need them, while the rest stays
 * together in state.
 */
export default function AutenticacaoScreen() {
  const {loginRef, inscricaoRef, entrar, ...state} = useAutenticacaoScreenState();
  // At a font scale of 1.3 this is true: the greeting gets the full width instead of 60%, and the
  // shortcuts may wrap. At exactly 1.15 the design stays as it is. The hook renders the screen
  // again when the scale changes.
  const flTextoGrande = useWindowDimensions().fontScale > MAIOR_TEXTO_DO_DESENHO;
  // The order is the stacking order. The pictures come first and so lie behind the scrolling
  // content, and the sheets come last. Both sheets are mounted from the start, so that their refs
  // are set before a button is pressed.
  return (
    <View style={styles.tela}>
      {fundo}
      <ScrollView contentContainerStyle={styles.conteudo}>
        <View>
          <Logo style={styles.logo} width={undefined} height={moderateScale(90)} />
          <SharedTextoH5Component style={[styles.saudacao, flTextoGrande && styles.saudacaoInteira]}>
            {state.saudacao}
          </SharedTextoH5Component>
          <SharedButtonComponent
            buttonColor={Colors.amber}
            textColor={Colors.midnight}
            style={styles.entrar}
            onPress={state.onEntrarPress}>
            Entrar
          </SharedButtonComponent>
          <TouchableDebounce style={styles.inscrevaSe} onPress={state.onInscrevaSePress}>
            <SharedTextoBody1Component style={styles.inscrevaSeTexto}>Inscreva-se</SharedTextoBody1Component>
            <SharedIconComponent name="chevron-right" color={Colors.amber} />
          </TouchableDebounce>
        </View>
        <View style={[styles.atalhos, flTextoGrande && styles.atalhosQuebrados]}>
          <AtalhoLogin dsLabel="Minha Inscrição" onPress={state.onMinhaInscricaoPress}>
            <SharedIconComponent {...icone} name="playlist-check" />
          </AtalhoLogin>
          <AtalhoLogin dsLabel="Portal da Extensão" onPress={state.onPortalExtensaoPress}>
            <LogoExtensao width={38} height={38} color={Colors.white} />
          </AtalhoLogin>
          <AtalhoLogin dsLabel={'Recuperar\nsenha'} onPress={state.onRecuperarSenhaPress}>
            <SharedIconComponent {...icone} name="lock-reset" />
          </AtalhoLogin>
        </View>
      </ScrollView>
      <SharedBottomSheetComponent ref={loginRef} component={LoginComponent} componentProps={{entrar}} />
      <SharedBottomSheetComponent ref={inscricaoRef} component={AcompanharInscricaoComponent} />
    </View>
  );
}

/**
 * The content grows to at least the height of the screen, and space-between then pushes the
 * shortcuts to the bottom. If the content is taller, as with large text, it scrolls instead. The
 * logo takes half of the width, but no more than the scaled 200.
 */
const styles = StyleSheet.create({
  tela: {flex: 1, backgroundColor: Colors.cello},
  conteudo: {flexGrow: 1, justifyContent: 'space-between', padding: 20},
  logo: {width: '50%', maxWidth: moderateScale(200)},
  saudacao: {width: '60%', color: Colors.white},
  saudacaoInteira: {width: '100%'},
  entrar: {minWidth: moderateScale(100), alignSelf: 'flex-start', marginTop: 20},
  inscrevaSe: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginTop: 20},
  inscrevaSeTexto: {color: Colors.amber, fontWeight: 'bold'},
  atalhos: {flexDirection: 'row', gap: 30, marginTop: 40},
  atalhosQuebrados: {flexWrap: 'wrap'},
});

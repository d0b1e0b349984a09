/*
 * Shows the logo and a waiting sign while `useSplashScreenState` decides between logging in with
 * the stored credentials and opening the login screen. The hook moves on by itself; the only thing
 * to tap here is the way out for a student whose login hangs.
 */
import {StyleSheet, View} from 'react-native';

import {FundoLogin} from '@/Assets/Graphics/Images/login/FundoLogin';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {Images} from '@/theme/Images';
import {moderateScale} from '@/theme/moderateScale';
import {useSplashScreenState} from './useSplashScreenState';

const Logo = Images.logo_norvel_app_branco;

export default function SplashScreen() {
  // The hook must be called even if the tap were removed, because its effects start the login.
  const {onSairPress} = useSplashScreenState();
  return (
    <View style={styles.tela}>
      <FundoLogin />
      <View>
        <Logo height={moderateScale(52)} />
      </View>
      <SharedEspacoVerticalComponent />
      <SharedActivityIndicatorComponent color={Colors.white} />
      <SharedEspacoVerticalComponent />
      <SharedTextoCaptionComponent style={styles.texto}>Aguarde...</SharedTextoCaptionComponent>
      <SharedEspacoVerticalComponent height={30} />
      <TouchableDebounce onPress={() => onSairPress()}>
        <SharedTextoCaptionComponent textAlign="center" style={styles.texto}>
          {'Está com problemas?\nClique aqui para entrar novamente.'}
        </SharedTextoCaptionComponent>
      </TouchableDebounce>
    </View>
  );
}

/**
 * The colors are fixed instead of coming from the theme, so the white text keeps its contrast with
 * the background.
 */
const styles = StyleSheet.create({
  tela: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.cello},
  texto: {color: Colors.white, fontSize: moderateScale(Fonts.size.small)},
});

/*
 * Puts together the referral screen: a band with logo and title, the explanation of the programme,
 * and the user's own coupon.
 */
import {StyleSheet, View} from 'react-native';

import {LogoPalvinco} from '@/Assets/Graphics/Images/palvinco/LogoPalvinco';
import {TituloPalvinco} from '@/Assets/Graphics/Images/palvinco/TituloPalvinco';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {useTemaService} from '@/theme/useTemaService';
import {ComoFunciona} from './ComoFunciona';
import {MeuCupom} from './MeuCupom';

export default function PalvincoScreen() {
  const {colors} = useTemaService();
  // The user is also the key of `MeuCupom`, so another user mounts it afresh. Without that, a code
  // generated for the previous user would stay in its state.
  const {cdUsuario = ''} = useGlobalContextService();
  return (
    <ScreenFrame isFullWidth>
      <View style={[styles.faixa, {backgroundColor: colors.isDarkMode ? colors.background : colors.primary}]}>
        <LogoPalvinco width={317} height={130} style={styles.logo} />
        <TituloPalvinco />
      </View>
      <ComoFunciona />
      <MeuCupom key={cdUsuario} cdUsuario={cdUsuario} />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  faixa: {alignItems: 'center', paddingBottom: 20},
  logo: {maxWidth: '100%'},
});

/*
 * Places the online agreement screen in a container that fills the available height.
 */
import {View} from 'react-native';

import AcordoOnlineWrapperScreen from './AcordoOnlineWrapperScreen';

export default function FinanceiroAcordoOnlineComponent() {
  return (
    <View style={{flex: 1, marginTop: 20}}>
      <AcordoOnlineWrapperScreen />
    </View>
  );
}

import {View} from 'react-native';

import AcordoOnlineWrapperScreen from './AcordoOnlineWrapperScreen';

/** The online agreement when it is opened from the menu. */
export default function FinanceiroAcordoOnlineComponent() {
  return (
    <View style={{flex: 1, marginTop: 20}}>
      <AcordoOnlineWrapperScreen />
    </View>
  );
}

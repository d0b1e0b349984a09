import {View} from 'react-native';

import AcordoOnlineWrapperScreen from './AcordoOnlineWrapperScreen';

/** The screens on which students negotiate their debts, opened from the menu. */
export default function FinanceiroAcordoOnlineComponent() {
  return (
    <View style={{flex: 1, marginTop: 20}}>
      <AcordoOnlineWrapperScreen />
    </View>
  );
}

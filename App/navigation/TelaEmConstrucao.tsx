import {View} from 'react-native';

import {SharedTextoBody1Component} from '../shared/texts/SharedTextoBody1Component';

interface Props {
  route: {name: string; params?: object};
}

/** Stands in for a screen that isn't built yet, and tells what it was opened with. */
export function TelaEmConstrucao({route: {name, params}}: Props) {
  return (
    <View style={{flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20}}>
      <SharedTextoBody1Component>A tela {name} ainda não foi construída.</SharedTextoBody1Component>
      <SharedTextoBody1Component>{JSON.stringify({...params, appBar: undefined})}</SharedTextoBody1Component>
    </View>
  );
}

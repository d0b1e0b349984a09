import {View} from 'react-native';

import {SharedTextoBody1Component} from '../shared/texts/SharedTextoBody1Component';

/** Stands in for a screen that isn't built yet. */
export function TelaEmConstrucao({route}: {route: {name: string}}) {
  return (
    <View style={{flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20}}>
      <SharedTextoBody1Component>A tela {route.name} ainda não foi construída.</SharedTextoBody1Component>
    </View>
  );
}

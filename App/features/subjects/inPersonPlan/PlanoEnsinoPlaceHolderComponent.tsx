import {Fragment} from 'react';
import {View} from 'react-native';

import {BlocoCarregando} from '../../../shared/lists/BlocoCarregando';
import {REALCE} from '../../../shared/lists/realce';
import {repetir} from '../../../shared/lists/repetir';
import {SharedTituloDescricaoColunaPlaceHolderComponent} from '../../../shared/lists/SharedTituloDescricaoColunaPlaceHolderComponent';

/** Placeholder shown while the teaching plan loads: three groups of titles with their values. */
export const PlanoEnsinoPlaceHolderComponent = () => (
  <View style={{padding: 10}}>
    {repetir(3, grupo => (
      <Fragment key={grupo}>
        {grupo > 0 && <BlocoCarregando {...REALCE} style={{height: 20, marginVertical: 15}} />}
        <SharedTituloDescricaoColunaPlaceHolderComponent qtItens={4} />
      </Fragment>
    ))}
  </View>
);

/*
 * Imitates the outline of the teaching plan while it loads: three groups of titles with texts, a
 * bar between one group and the next.
 */
import {Fragment} from 'react';
import {View} from 'react-native';

import {DARK_SHINE} from '@/shared/lists/darkShine';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {repeat} from '@/shared/lists/repeat';
import {SharedTituloDescricaoColunaPlaceHolderComponent} from '@/shared/lists/SharedTituloDescricaoColunaPlaceHolderComponent';

/**
 * The padding equals that of the loaded page, so the content doesn't shift sideways when it takes
 * over.
 */
export const PlanoEnsinoPlaceHolderComponent = () => (
  <View style={{padding: 10}}>
    {repeat(3, grupo => (
      <Fragment key={grupo}>
        {grupo > 0 && <LoadingBlock {...DARK_SHINE} style={{height: 20, marginVertical: 15}} />}
        <SharedTituloDescricaoColunaPlaceHolderComponent qtItens={4} />
      </Fragment>
    ))}
  </View>
);

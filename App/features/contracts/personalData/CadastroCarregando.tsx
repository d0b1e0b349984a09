/*
 * Shows grey blocks in the rough shape of the form while its data load: the title, a round picture
 * and rows of fields. The title is the usual one, as it isn't known yet whether the student has
 * concluded the course.
 */
import {StyleSheet, View} from 'react-native';

import {device} from '@/core/platform/phone/device';
import {DARK_SHINE} from '@/shared/lists/darkShine';
import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {repeat} from '@/shared/lists/repeat';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {TITULO} from './TopoDoCadastro';

/**
 * Gives 12 blocks on a phone, where rows of one and two alternate, and 16 on a tablet, where each
 * row has two.
 */
const LINHAS = 8;

export function CadastroCarregando() {
  const {isTablet} = device.facts();
  // A radius; the block is twice as wide and high, so 60 gives a circle of 120.
  const raio = isTablet ? 85 : 60;
  return (
    <>
      <SharedTituloTelaComponent {...TITULO} />
      <LoadingArea style={styles.area}>
        <LoadingBlock
          {...DARK_SHINE}
          style={{width: 2 * raio, height: 2 * raio, borderRadius: raio, alignSelf: 'center'}}
        />
        {repeat(LINHAS, linha => (
          <View key={linha} style={styles.linha}>
            {repeat(isTablet || linha % 2 ? 2 : 1, campo => (
              <LoadingBlock key={campo} {...DARK_SHINE} style={styles.campo} />
            ))}
          </View>
        ))}
      </LoadingArea>
    </>
  );
}

const styles = StyleSheet.create({
  area: {gap: 16},
  linha: {flexDirection: 'row', gap: 10},
  campo: {flex: 1, height: 50, borderRadius: 5},
});

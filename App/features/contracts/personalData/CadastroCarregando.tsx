import {StyleSheet, View} from 'react-native';

import {device} from '../../../core/platform/phone/device';
import {AreaCarregando} from '../../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../../shared/lists/BlocoCarregando';
import {REALCE} from '../../../shared/lists/realce';
import {repetir} from '../../../shared/lists/repetir';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {TITULO} from './TopoDoCadastro';

const LINHAS = 8;

/** Shown while the personal-data form loads: its title, and grey areas in place of the picture and the fields. */
export function CadastroCarregando() {
  const {isTablet} = device.facts();
  const raio = isTablet ? 85 : 60;
  return (
    <>
      <SharedTituloTelaComponent {...TITULO} />
      <AreaCarregando style={styles.area}>
        <BlocoCarregando
          {...REALCE}
          style={{width: 2 * raio, height: 2 * raio, borderRadius: raio, alignSelf: 'center'}}
        />
        {repetir(LINHAS, linha => (
          <View key={linha} style={styles.linha}>
            {repetir(isTablet || linha % 2 ? 2 : 1, campo => (
              <BlocoCarregando key={campo} {...REALCE} style={styles.campo} />
            ))}
          </View>
        ))}
      </AreaCarregando>
    </>
  );
}

const styles = StyleSheet.create({
  area: {gap: 16},
  linha: {flexDirection: 'row', gap: 10},
  campo: {flex: 1, height: 50, borderRadius: 5},
});

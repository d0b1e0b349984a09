import {StyleSheet} from 'react-native';

import {AreaCarregando} from './AreaCarregando';
import {BlocoCarregando} from './BlocoCarregando';
import {REALCE} from './realce';

const CAMPO = {left: 0, width: '100%', height: 40} as const;
const BLOCOS = [
  {...CAMPO, top: 0},
  {...CAMPO, top: 44},
  {...CAMPO, top: 88},
  {...CAMPO, top: 132},
  {...CAMPO, top: 176, height: 200},
  {...CAMPO, top: 450, left: '10%', width: '80%'},
] as const;

/** A form that loads: fields, a text area and a button. */
export function SharedFormularioPlaceholderComponent() {
  return (
    <AreaCarregando style={styles.area}>
      {BLOCOS.map(bloco => (
        <BlocoCarregando key={bloco.top} {...REALCE} style={[styles.bloco, bloco]} />
      ))}
    </AreaCarregando>
  );
}

const styles = StyleSheet.create({
  area: {height: '100%', minHeight: 490},
  bloco: {position: 'absolute', borderRadius: 5},
});

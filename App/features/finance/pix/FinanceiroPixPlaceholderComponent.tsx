import {StyleSheet} from 'react-native';

import {AreaCarregando} from '../../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../../shared/lists/BlocoCarregando';
import {Colors} from '../../../theme/Colors';

const BLOCOS = [
  {width: '50%', height: 30},
  {width: '90%', height: 10},
  {width: '30%', height: 10},
  {width: '60%', height: 10},
  {width: '60%', height: 200, alignSelf: 'center'},
  {width: '30%', height: 10, alignSelf: 'center'},
  {width: '90%', height: 45, alignSelf: 'center'},
  {width: '90%', height: 45, alignSelf: 'center'},
] as const;

/** A placeholder for the Pix code while it loads. */
export const FinanceiroPixPlaceholderComponent = () => (
  <AreaCarregando style={styles.area}>
    {BLOCOS.map((style, bloco) => (
      <BlocoCarregando key={bloco} cor={Colors.iron} brilho="#999" segundos={1} style={style} />
    ))}
  </AreaCarregando>
);

const styles = StyleSheet.create({area: {padding: 20, gap: 12}});

import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {larguraDaTela} from '../../../shared/screens/larguraDaTela';
import {Tela} from '../../../shared/screens/Tela';
import {useTemaService} from '../../../theme/useTemaService';
import {FaixaLogo} from '../flow/FaixaLogo';

/** The layout of the application's last pages, with a light background in light mode. */
export function PaginaClara({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  return (
    <Tela flLarguraTotal fundo={colors.surface}>
      <FaixaLogo />
      <View style={[larguraDaTela, styles.painel, {backgroundColor: colors.surface}]}>{children}</View>
    </Tela>
  );
}

const styles = StyleSheet.create({
  painel: {marginTop: -10, padding: 16, borderRadius: 8, gap: 12},
});

/*
 * Shows the logos, the colours of the active scheme and the fixed palette, as grids of named
 * swatches. The scheme comes from useTemaService, so that grid and its title follow the current
 * theme, while the palette is read straight from Colors.
 */
import {View} from 'react-native';

import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {Images} from '@/theme/Images';
import {useTemaService} from '@/theme/useTemaService';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

const Swatch = ({name, color}: {name: string; color: string}) => (
  <View style={{width: 104}}>
    <View style={{height: 40, borderWidth: 1, borderColor: Colors.gray, backgroundColor: color}} />
    <SharedTextoCaptionComponent numberOfLines={1}>{name}</SharedTextoCaptionComponent>
  </View>
);

/**
 * Without "as const", 'row' and 'wrap' would widen to string and no longer fit the style type.
 */
const GRID = {flexDirection: 'row', flexWrap: 'wrap', gap: 12} as const;

export default function ThemePage() {
  const {colors} = useTemaService();
  // The flag is no colour, so it is taken out before the rest become swatches.
  const {isDarkMode, ...scheme} = colors;
  // Whatever stays in palette must be a string, since each entry becomes a Swatch colour.
  const {from, bgColorFrom, light, dark, ...palette} = Colors;
  return (
    <Pagina>
      <Exemplo titulo="Logotipos">
        <Images.logo_simples />
        <View style={[GRID, {padding: 16, backgroundColor: colors.primary}]}>
          <Images.logoWhite height={36} />
          <Images.logo_norvel_app_branco height={36} />
        </View>
      </Exemplo>
      <Exemplo titulo={isDarkMode ? 'Esquema escuro' : 'Esquema claro'}>
        <View style={GRID}>
          {Object.entries(scheme).map(([name, color]) => (
            <Swatch key={name} name={name} color={color} />
          ))}
        </View>
      </Exemplo>
      <Exemplo titulo="Paleta">
        <View style={GRID}>
          {Object.entries(palette).map(([name, color]) => (
            <Swatch key={name} name={name} color={color} />
          ))}
        </View>
      </Exemplo>
    </Pagina>
  );
}

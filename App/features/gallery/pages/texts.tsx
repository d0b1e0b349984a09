/*
 * Shows the shared text components side by side: the scale from H1 to caption, the font families,
 * the screen title with and without a subtitle, the separator and spacers, and a scroll area. It
 * holds no state, and everything comes from literals and the two family lists below. The samples
 * use accented Portuguese words and digits, so a font that lacks those glyphs shows up at once.
 */
import {View} from 'react-native';

import {SharedEspacoHorizontalComponent} from '@/shared/texts/SharedEspacoHorizontalComponent';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedScrollViewComponent} from '@/shared/texts/SharedScrollViewComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH1Component} from '@/shared/texts/SharedTextoH1Component';
import {SharedTextoH2Component} from '@/shared/texts/SharedTextoH2Component';
import {SharedTextoH3Component} from '@/shared/texts/SharedTextoH3Component';
import {SharedTextoH4Component} from '@/shared/texts/SharedTextoH4Component';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {SharedViewPaddingComponent} from '@/shared/texts/SharedViewPaddingComponent';
import {Fonts} from '@/theme/Fonts';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * These are keys of Fonts.type, not font names; the name to draw with is looked up while
 * rendering. The "as const" keeps each entry a literal type, because a plain string could not
 * index Fonts.type under strict typing. A key missing from Fonts.type is then a compile error.
 */
const FAMILIES = [
  'robotoLight',
  'robotoMedium',
  'robotoMediumItalic',
  'robotoBold',
  'robotoBoldItalic',
] as const;
/**
 * Joined after FAMILIES into one list whose entries also serve as React keys, so a family must not
 * appear in both. Five and five give ten samples.
 */
const TITLE_FAMILIES = [
  'montserrat',
  'montserratMedium',
  'montserratSemiBold',
  'montserratBold',
  'onest',
] as const;

/**
 * Each family sample prints the name it is drawn with, so a wrong lookup can be read off the
 * screen. Onest appears a second time with fontWeight 800, to show that weight on the same family.
 * The scroll area needs its parent's fixed height of 120: without a bound it could grow to fit its
 * twelve lines and have nothing to scroll. The bordered box makes its inner padding visible, and
 * the spacers inside it separate texts by 20 down and 40 across.
 */
export default function TextsPage() {
  return (
    <Pagina>
      <Exemplo titulo="Escala de textos">
        <SharedTextoH1Component>Título H1</SharedTextoH1Component>
        <SharedTextoH2Component>Título H2</SharedTextoH2Component>
        <SharedTextoH3Component>Título H3</SharedTextoH3Component>
        <SharedTextoH4Component>Título H4</SharedTextoH4Component>
        <SharedTextoH5Component>Título H5</SharedTextoH5Component>
        <SharedTextoH6Component>Título H6</SharedTextoH6Component>
        <SharedTextoBody1Component>Corpo: a matrícula foi confirmada.</SharedTextoBody1Component>
        <SharedTextoSpanComponent>Texto comum, com estilo próprio: </SharedTextoSpanComponent>
        <SharedTextoSpanComponent textAlign="right" style={{fontWeight: 'bold'}}>
          à direita e em negrito
        </SharedTextoSpanComponent>
        <SharedTextoCaptionComponent>Detalhe: disponível até amanhã</SharedTextoCaptionComponent>
        <SharedTextoCaptionComponent>Legenda: vence em 10/03/2024</SharedTextoCaptionComponent>
      </Exemplo>
      <Exemplo titulo="Famílias">
        {[...FAMILIES, ...TITLE_FAMILIES].map(family => (
          <SharedTextoSpanComponent key={family} fontFamily={Fonts.type[family]}>
            {`${Fonts.type[family]}: Ação, coração e 0123456789`}
          </SharedTextoSpanComponent>
        ))}
        <SharedTextoSpanComponent fontFamily={Fonts.type.onest} style={{fontWeight: '800'}}>
          Onest 800: Acesse o espaço calouro
        </SharedTextoSpanComponent>
      </Exemplo>
      <Exemplo titulo="Título da tela, separador, caixa com margem interna">
        <SharedTituloTelaComponent
          dsTitulo="Configurações"
          dsSubtitulo="Nesta seção, você poderá realizar algumas configurações do app"
        />
        <SharedTituloTelaComponent dsTitulo="Sem subtítulo nem espaço" flAdicionarPadding={false} />
        <SharedSeparatorComponent />
        <SharedViewPaddingComponent style={{borderWidth: 1, borderColor: '#A5A5A5'}}>
          <SharedTextoSpanComponent>Acima</SharedTextoSpanComponent>
          <SharedEspacoVerticalComponent height={20} />
          <View style={{flexDirection: 'row'}}>
            <SharedTextoSpanComponent>Esquerda</SharedTextoSpanComponent>
            <SharedEspacoHorizontalComponent width={40} />
            <SharedTextoSpanComponent>Direita</SharedTextoSpanComponent>
          </View>
        </SharedViewPaddingComponent>
      </Exemplo>
      <Exemplo titulo="Área de rolagem">
        <View style={{height: 120}}>
          <SharedScrollViewComponent>
            {Array.from({length: 12}, (_, line) => (
              <SharedTextoSpanComponent key={line}>{`Linha ${line + 1}`}</SharedTextoSpanComponent>
            ))}
          </SharedScrollViewComponent>
        </View>
      </Exemplo>
    </Pagina>
  );
}

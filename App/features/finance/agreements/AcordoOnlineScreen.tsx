import {useEffect, useEffectEvent} from 'react';
import {TabBar, TabView} from 'react-native-tab-view';

import {registros} from '../../../core/http/registros';
import {SemConteudoComponent} from '../../../shared/lists/SemConteudoComponent';
import {FalhaDaCarga} from '../../../shared/screens/FalhaDaCarga';
import {Tela} from '../../../shared/screens/Tela';
import {Fonts} from '../../../theme/Fonts';
import {useTemaService} from '../../../theme/useTemaService';
import {AcordoAvistaComponent} from './AcordoAvistaComponent';
import {useAcordoOnlineContextService} from './AcordoOnlineContextProvider';
import {AcordoParceladoComponent} from './AcordoParceladoComponent';
import {A_VISTA, PARCELADO} from './ofertaDoAcordo';

const abas = [
  {key: 'avista', title: 'A VISTA'},
  {key: 'parcelado', title: 'PARCELADO'},
];

/** What the student owes, and the agreement over it: in one payment or in instalments. */
export function AcordoOnlineScreen() {
  const {colors} = useTemaService();
  const {divida, atualizar, abaAtiva, mudarAba} = useAcordoOnlineContextService();
  const aoAbrir = useEffectEvent(() => void atualizar());
  useEffect(() => aoAbrir(), []);

  if (divida.flFalhou && !divida.data)
    return (
      <Tela>
        <FalhaDaCarga carga={divida} textoFalha="Falha ao buscar as cobranças!" />
      </Tela>
    );
  if (divida.data && !registros(divida.data.boletos).length)
    return (
      <Tela cargas={[divida]}>
        <SemConteudoComponent texto="Você Não Possui Mensalidades em Aberto" />
      </Tela>
    );
  return (
    <TabView
      navigationState={{index: abaAtiva, routes: abas}}
      onIndexChange={index => mudarAba(index === PARCELADO ? PARCELADO : A_VISTA)}
      renderScene={({route}) =>
        route.key === 'avista' ? <AcordoAvistaComponent /> : <AcordoParceladoComponent />
      }
      renderTabBar={props => (
        <TabBar
          {...props}
          activeColor={colors.onSurface}
          inactiveColor={colors.caption}
          indicatorStyle={{backgroundColor: colors.onSurface}}
          style={{backgroundColor: colors.surface}}
        />
      )}
      commonOptions={{labelStyle: {fontFamily: Fonts.type.roboto}}}
    />
  );
}

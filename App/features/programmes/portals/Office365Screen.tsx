import {StyleSheet, View} from 'react-native';

import {screenEvents} from '@/core/log/screenEvents';
import {links} from '@/core/platform/phone/links';
import {montarEmailOffice, montarSenhaOffice} from '@/core/profile/officeAccount';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';

const {logEvent, useLogOpening} = screenEvents('Office365Screen');

/** The app derives the first password from the student's data, and never sends or stores it. */
export default function Office365Screen() {
  useLogOpening({tipoConteudo: 'TELA'});
  const {userDetail} = useGlobalContextService();
  const onAcessarOffice365 = () => {
    void logEvent('CLICOU', {tipoConteudo: 'BOTAO', itemTela: 'ACESSAR OFFICE 365'});
    void links.open(EnvironmentConfig.enderecoWebmailOffice);
  };
  return (
    <ScreenFrame>
      <SharedTituloTelaComponent
        dsTitulo="Office 365"
        dsSubtitulo="O acesso ao Office 365 é gratuito para alunos de graduação."
      />
      <SharedContainerListagemComponent containerStyle={styles.cartao}>
        <Dado rotulo="Email para o Office 365" valor={montarEmailOffice(userDetail)} />
        <Dado rotulo="Senha:" valor={montarSenhaOffice(userDetail)} />
        <View style={styles.aviso}>
          <SharedIconComponent name="info-outline" />
          <SharedTextoSpanComponent style={styles.textoDoAviso}>
            Caso já tenha alterado esta senha, utilize a nova senha cadastrada.
          </SharedTextoSpanComponent>
        </View>
        <SharedButtonComponent onPress={onAcessarOffice365}>Acessar Office 365</SharedButtonComponent>
      </SharedContainerListagemComponent>
    </ScreenFrame>
  );
}

const Dado = ({rotulo, valor = ''}: {rotulo: string; valor?: string}) => (
  <View>
    <SharedTextoSpanComponent style={styles.rotulo}>{rotulo}</SharedTextoSpanComponent>
    <SharedTextoSpanComponent selectable>{valor}</SharedTextoSpanComponent>
  </View>
);

const styles = StyleSheet.create({
  cartao: {gap: 16},
  rotulo: {fontWeight: 'bold'},
  aviso: {flexDirection: 'row', alignItems: 'center', gap: 8},
  textoDoAviso: {flexShrink: 1},
});

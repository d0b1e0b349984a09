/*
 * Chooses between two layouts for the student's activities. In-person students see just the
 * activities, the others get a toggle between activities and certificates. Both loads come from
 * one state hook, and ScreenFrame receives the load that belongs to the visible content.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {screenEvents} from '@/core/log/screenEvents';
import {isPresencial} from '@/core/profile/currentProfile';
import {SharedToggleComponent} from '@/shared/buttons/SharedToggleComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {HorasProtocoladasComponent} from './HorasProtocoladasComponent';
import {MeusCertificadosComponent} from './MeusCertificadosComponent';
import {useHorasProtocoladasState} from './useHorasProtocoladasState';

const {useLogOpening} = screenEvents('HorasProtocoladasScreen');

export default function HorasProtocoladasScreen() {
  useLogOpening();
  const {horas, certificados} = useHorasProtocoladasState();
  // 0 stands for the activities and 1 for the certificates, in the order of the toggle's labels.
  const [indexAbaAtiva, setIndexAbaAtiva] = useState(0);

  // This return must stay below the hooks, since React requires them to run in the same order on
  // each render.
  if (isPresencial())
    return (
      <ScreenFrame loads={[horas]}>
        <SharedTituloTelaComponent dsTitulo="Atividades" />
        <HorasProtocoladasComponent horas={horas} />
      </ScreenFrame>
    );
  return (
    <ScreenFrame loads={[indexAbaAtiva === 0 ? horas : certificados]}>
      <SharedTituloTelaComponent
        dsTitulo="Horas Protocoladas"
        dsSubtitulo="Acompanhe o todas as suas atividades e certificados."
      />
      <SharedToggleComponent
        dsLabelPrimario="Atividades"
        dsLabelSecundario="Certificados"
        onChange={setIndexAbaAtiva}
      />
      <View style={styles.aba}>
        {indexAbaAtiva === 0 ? (
          <HorasProtocoladasComponent horas={horas} />
        ) : (
          <MeusCertificadosComponent certificados={certificados} />
        )}
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({aba: {marginTop: 20}});

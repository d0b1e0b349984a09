/*
 * Renders a certificate as a card that can be pressed, with its description, start and end dates
 * and, where there are any, its hours. Dates are brought to one format by a small helper first.
 */
import {StyleSheet} from 'react-native';

import {dateUtil} from '@/core/dates/dateUtil';
import {roundToTwoDecimals} from '@/core/texts/percentage';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import type {Certificado} from './juntarCertificados';

/** Some certificates have dates that are already formatted. */
const data = (valor: Certificado['data_inicio']) =>
  String(valor).includes('/') ? valor : dateUtil().ddmmyy(valor);

interface Props {
  certificado: Certificado;
  onPress: () => void;
}

/**
 * The zero test comes first so that 0 or an empty string yields false, which React skips; by
 * itself, horas && would hand the raw value to the container as a child. "0.00" is hidden too, as
 * Number turns it into 0.
 */
export const CartaoCertificado = ({
  certificado: {descricao, data_inicio, data_fim, horas},
  onPress,
}: Props) => (
  <SharedContainerListagemComponent borderColor={Colors.cello} onPress={onPress}>
    <SharedTextoBody1Component style={styles.descricao}>{descricao}</SharedTextoBody1Component>
    <SharedTextoBody1Component>{`Início: ${data(data_inicio)}`}</SharedTextoBody1Component>
    <SharedTextoBody1Component>{`Fim: ${data(data_fim)}`}</SharedTextoBody1Component>
    {Number(horas) !== 0 && horas && (
      <SharedTextoBody1Component>{`Horas: ${roundToTwoDecimals(horas)} h`}</SharedTextoBody1Component>
    )}
  </SharedContainerListagemComponent>
);

const styles = StyleSheet.create({descricao: {fontWeight: 'bold'}});

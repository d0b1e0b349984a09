/*
 * Opens the payment site in a web view and passes it the fields from the route; without params it
 * gets an empty object.
 */
import {View} from 'react-native';

import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedWebviewFormData} from '@/shared/web/SharedWebviewFormData';
import type {CamposDoPagamento} from './camposDoPagamento';

interface Props {
  route: {params?: {data?: CamposDoPagamento}};
}

export const AcordoOnlinePagamentoScreen = ({route}: Props) => (
  <View style={{flex: 1, marginTop: 20}}>
    <SharedWebviewFormData dsUrl={EnvironmentConfig.centralPagamentosURL} params={{...route.params?.data}} />
  </View>
);

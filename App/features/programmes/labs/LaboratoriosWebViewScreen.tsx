import {useMemo} from 'react';
import {View} from 'react-native';

import {formBody} from '../../../core/http/formBody';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {SemConteudoComponent} from '../../../shared/lists/SemConteudoComponent';
import {useEspacoDoMenu} from '../../../shared/screens/espacoDoMenu';
import {CustomWebView} from '../../../shared/web/CustomWebView';

/** The page of a lab. A signed launch is posted; drawn again, the screen doesn't post it a second time. */
export default function LaboratoriosWebViewScreen({route}: ScreenProps<'LaboratoriosWebViewScreen'>) {
  const {url, params} = route.params;
  const source = useMemo(
    () => (params ? {uri: url, method: 'POST', body: formBody(params)} : {uri: url}),
    [url, params],
  );
  const paddingBottom = useEspacoDoMenu();
  if (!url) return <SemConteudoComponent texto="Não foi possível carregar o conteúdo" />;
  return (
    <View style={{flex: 1, paddingBottom}}>
      <CustomWebView source={source} />
    </View>
  );
}

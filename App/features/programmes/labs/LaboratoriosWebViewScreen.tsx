/*
 * Opens a lab inside the app, by a posted form if the route has params and by a plain address
 * otherwise. On reload, an experiment gets a newly built form through the route's params, which in
 * turn changes the source.
 */
import {useMemo} from 'react';
import {View} from 'react-native';

import {formBody} from '@/core/http/formBody';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {useMenuSpace} from '@/shared/screens/menuSpace';
import {CustomWebView} from '@/shared/web/CustomWebView';
import {montarLaunchLabVirtual} from './launch/montarLaunchLabVirtual';

export default function LaboratoriosWebViewScreen({
  navigation,
  route,
}: ScreenProps<'LaboratoriosWebViewScreen'>) {
  const {userDetail} = useGlobalContextService();
  const {url, params, experimento} = route.params;
  // The lab accepts each signed form only once, so another render must not post it again.
  const source = useMemo(
    () => (params ? {uri: url, method: 'POST', body: formBody(params)} : {uri: url}),
    [url, params],
  );
  const paddingBottom = useMenuSpace();
  // Stands after the hooks, which must run in the same order on every render.
  if (!url) return <SemConteudoComponent texto="Não foi possível carregar o conteúdo" />;
  return (
    <View style={{flex: 1, paddingBottom}}>
      <CustomWebView
        source={source}
        onReload={() => {
          // Without an experiment, or if no launch can be built, the params stay as they are.
          const novo = experimento && montarLaunchLabVirtual({experimento, usuario: userDetail ?? {}});
          if (novo) navigation.setParams(novo);
        }}
      />
    </View>
  );
}

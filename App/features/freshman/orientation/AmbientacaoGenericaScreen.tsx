/*
 * Shows a course's orientation page in a web view. The screen chooses the course, and
 * `PaginaDoCurso` loads its page and draws the waiting, failed or finished state.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {getCursoMedicina} from '@/core/texts/cursos';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {CustomWebView} from '@/shared/web/CustomWebView';
import {useTemaService} from '@/theme/useTemaService';
import {useAmbientacaoGenericaState} from './useAmbientacaoGenericaState';

export default function AmbientacaoGenericaScreen() {
  const {colors} = useTemaService();
  const {cursoList, cdCurso} = useGlobalContextService();
  // A course found by `getCursoMedicina` goes before the `cdCurso` of the context.
  const cdDoCurso = getCursoMedicina(cursoList)?.cdCurso ?? cdCurso;
  return (
    <ScreenFrame>
      {cdDoCurso && <PaginaDoCurso cdCurso={cdDoCurso} />}
      {colors.isDarkMode && (
        <SharedTextoCaptionComponent textAlign="center" style={[styles.aviso, {color: colors.onSurface}]}>
          Este serviço é externo e pode não se adequar corretamente no modo escuro
        </SharedTextoCaptionComponent>
      )}
    </ScreenFrame>
  );
}

/**
 * A component of its own, because its hook needs a course code and hooks can't be called
 * conditionally. Without a code it isn't mounted and requests nothing.
 */
function PaginaDoCurso({cdCurso}: {cdCurso: string}) {
  const {carga, webViewSource} = useAmbientacaoGenericaState(cdCurso);
  const {height} = useWindowDimensions();
  if (carga.flFetching) return <SharedActivityIndicatorComponent style={styles.carregando} />;
  if (carga.hasFailed)
    return <LoadFailure load={carga} defaultFailureText="Não foi possível carregar as informações." />;
  // The web view gets its height from here: 640 in a window 800 high. `nestedScrollEnabled` lets
  // the page scroll inside another scrolling view on Android.
  return (
    webViewSource && (
      <View style={{height: height * 0.8}}>
        <CustomWebView source={webViewSource} nestedScrollEnabled />
      </View>
    )
  );
}

const styles = StyleSheet.create({aviso: {marginTop: 10}, carregando: {marginTop: 40}});

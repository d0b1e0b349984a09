/*
 * Lays out what both agreement tabs have in common: a placeholder until the debt is there, then
 * the tab's own content, a notice if no proposal can be made, the action buttons and the contact
 * button.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {AlertText} from '@/shared/alerts/AlertText';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {AcordoAcoesPropostaComponent} from './AcordoAcoesPropostaComponent';
import {AcordoBotaoDuvidasComponent} from './AcordoBotaoDuvidasComponent';
import {useAcordoOnlineContextService} from './AcordoOnlineContextProvider';
import {AcordoOnlinePlaceholder} from './AcordoOnlinePlaceholder';
import type {Acordo} from './prepararAcordo';

interface Props {
  /**
   * Undefined when no agreement can be offered; the tab then says so, unless the warning takes its
   * place.
   */
  acordo?: Acordo;
  children: ReactNode;
}

export function AcordoAba({acordo, children}: Props) {
  const {divida} = useAcordoOnlineContextService();
  // A first load that failed doesn't end up here, because `AcordoOnlineScreen` shows the failure
  // instead of the tabs.
  if (!divida.data)
    return (
      <ScreenFrame>
        <AcordoOnlinePlaceholder />
      </ScreenFrame>
    );
  // Takes precedence over the agreement: even a complete one can't be turned into a proposal while
  // this is true.
  const flAPagar = Boolean(divida.data.atendimento_boleto_a_pagar?.has);
  return (
    <ScreenFrame style={styles.pagina}>
      <LoadFailure load={divida} defaultFailureText="Falha ao buscar as cobranças!" />
      {children}
      {flAPagar ? (
        <AlertText
          tipo="warning"
          texto="Não é possível gerar proposta no momento, pois você já  possui um atendimento em andamento."
        />
      ) : (
        !acordo && (
          <SemConteudoComponent texto="Acordo não disponível no momento, tente novamente ou entre em contato conosco." />
        )
      )}
      <AcordoAcoesPropostaComponent acordo={acordo} disableGerarProposta={flAPagar || !acordo?.flCompleto} />
      <AcordoBotaoDuvidasComponent />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({pagina: {gap: 20}});

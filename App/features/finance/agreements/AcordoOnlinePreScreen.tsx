/*
 * Introduces the online agreement: it loads the debt, tells the student how many charges are open
 * and leads on to the negotiation. The debt belongs to the shared context, so the next screen
 * starts with what was loaded here. The contact button is outside the loaded content and therefore
 * stays available while loading and after a failure.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';

import {recordsOf} from '@/core/basics/recordsOf';
import {navigate} from '@/core/navigation/navigate';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedTextoIntroPlaceHolderComponent} from '@/shared/lists/SharedTextoIntroPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {AcordoBotaoDuvidasComponent} from './AcordoBotaoDuvidasComponent';
import {useAcordoOnlineContextService} from './AcordoOnlineContextProvider';
import {FinanceiroAlertaCobrancaAbertoComponent} from './FinanceiroAlertaCobrancaAbertoComponent';

/**
 * Depends on a different field than the number of charges, so it can appear with the invitation as
 * well as with the text that says there are no charges.
 */
const AGUARDANDO_PAGAMENTO =
  'Você possui boleto(s) de negociação/atendimento aguardando pagamento. Por favor, desconsidere essa mensagem caso já tenha efetuado o pagamento.';

export function AcordoOnlinePreScreen() {
  const {divida} = useAcordoOnlineContextService();
  const {data, fetch} = divida;
  // Reads the debt when the screen opens, and again only if the context supplies another `fetch`.
  useEffect(() => void fetch(), [fetch]);

  // Also zero before the debt has arrived, which keeps the button below hidden until then. The
  // text about having no charges doesn't appear too early, because it is inside `LoadedContent`
  // and needs data. With 2 charges, both the invitation and the button are shown.
  const quantidade = recordsOf(data?.boletos).length;
  return (
    <ScreenFrame loads={[divida]} style={styles.pagina}>
      <SharedTituloTelaComponent
        dsTitulo="Acordo Online"
        dsSubtitulo="Consulte aqui as cobraças em aberto e realize sua negociação"
        flAdicionarPadding={false}
      />
      <LoadedContent
        load={divida}
        placeholder={<SharedTextoIntroPlaceHolderComponent />}
        defaultFailureText="Falha ao buscar as cobranças!">
        {({atendimento_boleto_a_pagar}) => (
          <>
            {quantidade === 0 && <SemConteudoComponent icon="check" texto="Não há cobranças em aberto" />}
            {atendimento_boleto_a_pagar?.has && (
              <FinanceiroAlertaCobrancaAbertoComponent dsMensagemAlunoComBoletoPagar={AGUARDANDO_PAGAMENTO} />
            )}
            {quantidade > 0 && <Convite quantidade={quantidade} />}
          </>
        )}
      </LoadedContent>
      <AcordoBotaoDuvidasComponent />
      {quantidade > 0 && (
        <SharedButtonComponent
          onPress={() => navigate('AcordoOnlineWrapperScreen', {screen: 'AcordoOnlineScreen'})}>
          Ver cobrança(s) em aberto
        </SharedButtonComponent>
      )}
    </ScreenFrame>
  );
}

/**
 * Rendered only for a quantity above zero, so it has no wording for an empty debt.
 */
const Convite = ({quantidade}: {quantidade: number}) => (
  <View style={styles.convite}>
    <SharedTextoSpanComponent>
      Olá,{' '}
      <SharedTextoSpanComponent style={styles.negrito}>
        você possui {quantidade} cobrança(s) em aberto
      </SharedTextoSpanComponent>
      , agora ficou mais fácil negociar suas pendências!
    </SharedTextoSpanComponent>
    <SharedTextoSpanComponent>
      Clique no botão abaixo e realize sua negociação ou se preferir entre em contato conosco através do
      WhatsApp.
    </SharedTextoSpanComponent>
    <SharedTextoSpanComponent>
      Não desista do sonho da sua graduação, na melhor EAD do Brasil! 💖
    </SharedTextoSpanComponent>
  </View>
);

const styles = StyleSheet.create({
  pagina: {gap: 20},
  convite: {gap: 15},
  negrito: {fontWeight: 'bold'},
});

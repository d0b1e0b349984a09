/*
 * Warns the student about agreements that await payment or, if there are none, about an open debt.
 * `buscar` makes both requests one after the other and reduces their answers to `acordosPagar` and
 * `flDeve`, from which the component picks one notice. With neither, no notice is drawn. The
 * button passes the loaded agreements on as a route parameter, so the next screen has a list to
 * show at once.
 */
import {StyleSheet, View} from 'react-native';

import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {navigate} from '@/core/navigation/navigate';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {primeiroNome} from '@/core/texts/names';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {createRenegociacaoService} from '../renegotiation/createRenegociacaoService';

async function buscar() {
  const service = createRenegociacaoService();
  const divida = await service.buscarDadosRenegociacao();
  const acordos = await service.buscarDadosAtendimento();
  // Only a failed request for the agreements makes the whole load fail. A failed request for the
  // debt merely counts as no debt below.
  if (!acordos.ok) return acordos;
  // True needs a successful answer with at least one boleto; a missing or empty list gives false.
  const flDeve = divida.ok && Boolean(divida.data?.boletos?.length);
  // `as const` keeps `ok` as the literal `true`, so that the type can be told apart from the
  // failed answer returned above.
  return {ok: true, data: {acordosPagar: acordos.data ?? [], flDeve}} as const;
}

interface Props {
  /**
   * Replaces only the text about agreements awaiting payment, not the one about an open debt. An
   * empty string is shown as it is, since `??` falls back only on null or undefined.
   */
  dsMensagemAlunoComBoletoPagar?: string;
}

export function FinanceiroAlertaCobrancaAbertoComponent({dsMensagemAlunoComBoletoPagar}: Props) {
  const carga = useLoad(buscar);
  useReloadAfterSave(carga);
  const {userDetail} = useGlobalContextService();
  // If no first name is found, the greeting simply ends after "Olá, ".
  const saudacao = `Acordo Online: Olá, ${primeiroNome(userDetail?.nmUsuario) ?? ''}`;
  return (
    <LoadedContent load={carga} defaultFailureText="Falha ao buscar as cobranças!">
      {({acordosPagar, flDeve}) =>
        acordosPagar.length > 0 ? (
          <Aviso
            texto={
              dsMensagemAlunoComBoletoPagar ??
              `${saudacao}, você possui boleto(s) aguardando pagamento referente(s) ao acordo/atendimento. Para mais detalhes, vá para aba "Acordo Online" abaixo.`
            }>
            <SharedButtonComponent onPress={() => navigate('FinanceiroAcordosGeradosScreen', {acordosPagar})}>
              Ver boletos
            </SharedButtonComponent>
          </Aviso>
        ) : (
          flDeve && (
            <Aviso
              texto={`${saudacao}, você possui cobrança(s) em aberto. Vá para a aba Acordo Online abaixo para realizar sua negociação.`}
            />
          )
        )
      }
    </LoadedContent>
  );
}

const Aviso = ({texto, children}: {texto: string; children?: React.ReactNode}) => (
  <View style={styles.caixa}>
    <View style={styles.linha}>
      <SharedIconComponent type="MaterialCommunityIcons" name="alert" color={Colors.amber} />
      <SharedTextoSpanComponent style={styles.texto}>{texto}</SharedTextoSpanComponent>
    </View>
    {children}
  </View>
);

/**
 * `flex: 1` on the text makes a long message wrap beside the icon instead of pushing past the edge
 * of the box.
 */
const styles = StyleSheet.create({
  caixa: {gap: 15, padding: 15, borderWidth: 1, borderRadius: 8, borderColor: Colors.amber},
  linha: {flexDirection: 'row', alignItems: 'center', gap: 10},
  texto: {flex: 1},
});

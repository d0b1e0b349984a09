/*
 * Shows a full-window card form and hands what was typed to `enviar`. Typed texts gather in
 * `dados` under the keys of `CAMPOS`, and `pagar` sends them all at once. Whatever the end, the
 * caller hears of it through `onFim`: with the answer to the payment, or with `CANCELADO` if the
 * form is closed first. The form doesn't hide itself, so the caller must unmount it.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {useSend} from '@/core/hooks/useSend';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {mask, type Mask, maskCard} from '@/core/texts/masks';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {readableWidth} from '@/shared/screens/readableWidth';
import {OverlayWindow} from '@/shared/sheets/OverlayWindow';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {useTemaService} from '@/theme/useTemaService';
import {CANCELADO} from './controle';
import type {Desfecho} from './provedor';

/**
 * Each entry gives a label and, for some, a mask. The order here is the order on the screen, and
 * each key is also the name under which the text is sent, so renaming a key changes the request.
 */
const CAMPOS = {
  numero: ['Número do cartão', maskCard],
  validade: ['Data de validade', texto => mask(texto, '99/99')],
  codigo: ['Código de segurança', texto => mask(texto, '9999')],
  titular: ['Nome no cartão'],
  cep: ['CEP', texto => mask(texto, '99999-999')],
  rua: ['Rua'],
  casa: ['Número'],
  cidade: ['Cidade'],
  estado: ['Estado'],
} satisfies Record<string, [string, Mask?]>;

/**
 * A field that was never touched has no entry. The button counts that as empty, like a text of
 * spaces, and stays disabled until every key of `CAMPOS` has a text.
 */
type Dados = Partial<Record<string, string>>;

interface Props {
  /** In centavos. */
  valor: number;
  /**
   * Gets the texts as the fields hold them, with the separators of their masks.
   */
  enviar: (dados: Dados) => Promise<Desfecho>;
  onFim: (desfecho: Desfecho) => void;
}

/** Asks for the same data as the payment provider's form on the phone. */
export function FormularioDoProvedor({valor, enviar, onFim}: Props) {
  const {colors} = useTemaService();
  const [dados, setDados] = useState<Dados>({});
  const {send, flEnviando} = useSend(enviar);
  // While a payment is being sent its outcome is still open, so it can't be reported as cancelled.
  // The check is needed besides the disabled close icon because `onBack` comes here too.
  const fechar = () => {
    if (!flEnviando) onFim({errorCode: CANCELADO});
  };
  const pagar = async () => {
    const desfecho = await send(dados);
    // Without an outcome the form stays open and keeps what was typed.
    if (desfecho) onFim(desfecho);
  };
  return (
    <OverlayWindow animationType="fade" onBack={fechar}>
      <ScrollView keyboardShouldPersistTaps="handled" style={{backgroundColor: colors.background}}>
        <View style={[readableWidth, styles.pagina]}>
          <View style={styles.cabecalho}>
            <SharedTituloTelaComponent dsTitulo="Cartão" flAdicionarPadding={false} />
            <IconButton
              icon="close"
              iconColor={colors.onSurface}
              accessibilityLabel="Fechar cartão"
              disabled={flEnviando}
              onPress={fechar}
            />
          </View>
          {Object.entries(CAMPOS).map(([campo, [rotulo, mascara]]) => (
            <CustomTextInput
              key={campo}
              mode="outlined"
              label={rotulo}
              autoComplete="off"
              mask={mascara}
              value={dados[campo]}
              onChangeText={texto => setDados(antes => ({...antes, [campo]: texto}))}
            />
          ))}
          <SharedButtonComponent
            loading={flEnviando}
            disabled={Object.keys(CAMPOS).some(campo => !dados[campo]?.trim())}
            onPress={() => void pagar()}>
            {valor ? `Pagar ${formatCurrency(valor / 100)}` : 'Salvar cartão'}
          </SharedButtonComponent>
        </View>
      </ScrollView>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  pagina: {gap: 12, padding: 20},
  cabecalho: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
});

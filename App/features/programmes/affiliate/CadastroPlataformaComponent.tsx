/*
 * Content of the bottom sheet in which a student agrees to the partner's terms and signs up. The
 * request itself lives with the parent: `cadastrar` starts it, and `flCadastrando` and `dsErro`
 * come back as props to show progress and failure. The consent is the one piece of state kept
 * here. Cancelar closes the sheet through `rbSheetRef`.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {
  SharedCaixaAlertaComponent,
  SharedCaixaAlertaComponentTipos,
} from '@/shared/alerts/SharedCaixaAlertaComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Link, Negrito} from './PalavrasNoTexto';

/**
 * The default gives `links.open` a string even if the setting is absent.
 */
const {politicaUrl = ''} = EnvironmentConfig;

interface Cadastro {
  /**
   * Takes no arguments, so the consent ticked here isn't passed on to the request.
   */
  cadastrar: () => void;
  flCadastrando: boolean;
  /**
   * Shown above the consent row while it is set; the sheet never clears it, so the parent has to
   * do so.
   */
  dsErro?: string;
}

export function CadastroPlataformaComponent({
  cadastrar,
  flCadastrando,
  dsErro,
  rbSheetRef,
}: Cadastro & BottomSheetContentProps) {
  // Starts unticked with each mount, so an earlier consent isn't carried over to a newly mounted
  // sheet.
  const [flAceito, setAceito] = useState(false);
  // Shared by the checkbox and the sentence beside it, which makes the whole text a touch target.
  // The link inside that sentence stops its own press from bubbling, so reading the terms doesn't
  // tick or untick the box.
  const alternar = () => setAceito(antes => !antes);
  return (
    <View style={styles.folha}>
      <SharedTextoH5Component accessibilityRole="header" textAlign="center">
        Cadastro na Plataforma
      </SharedTextoH5Component>
      <SharedTextoSpanComponent>
        Para se tornar um afiliado Drovenalia e acessar a plataforma <Negrito>Quenmira</Negrito>, é necessário
        realizar seu cadastro.
      </SharedTextoSpanComponent>
      <SharedTextoSpanComponent>
        Antes de continuar, leia e concorde com os Termos de Uso e a Política de Privacidade da plataforma.
      </SharedTextoSpanComponent>
      {dsErro && (
        <SharedCaixaAlertaComponent
          tipo={SharedCaixaAlertaComponentTipos.ERRO}
          dsTexto={dsErro}
          flUsarBorda
        />
      )}
      <View style={styles.linha}>
        <SharedCheckboxComponent
          status={flAceito}
          accessibilityLabel="Li e estou de acordo com os Termos de Uso e Política de Privacidade"
          onPress={alternar}
        />
        <SharedTextoSpanComponent style={styles.aceite} onPress={alternar}>
          Li e estou de acordo com os{' '}
          <Link onPress={() => void links.open(politicaUrl)}>Termos de Uso e Política de Privacidade</Link> da
          plataforma Quenmira
        </SharedTextoSpanComponent>
      </View>
      <View style={styles.linha}>
        <SharedButtonComponent
          mode="outlined"
          style={styles.botao}
          onPress={() => rbSheetRef.current?.close()}>
          Cancelar
        </SharedButtonComponent>
        <SharedButtonComponent
          disabled={!flAceito && !flCadastrando}
          loading={flCadastrando}
          style={styles.botao}
          onPress={cadastrar}>
          Cadastrar
        </SharedButtonComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  folha: {padding: 20, gap: 16},
  linha: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10},
  aceite: {flex: 1},
  botao: {flexGrow: 1},
});

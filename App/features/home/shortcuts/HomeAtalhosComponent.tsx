/*
 * Draws the block of shortcuts on the home screen: a heading with an edit button, the rows of
 * shortcuts, and a button that switches between one row and all of them. The state hook supplies
 * the list, the flags and the handlers, while the sizes are kept here. Placeholder blocks fill the
 * place of the rows as long as `flCarregando` is true. The editing window gets `edicao` from the
 * same hook and is mounted only while `flEditando` is true, so each opening starts with fresh
 * state and reads the stored order again.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {repeat} from '@/shared/lists/repeat';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {Colors} from '@/theme/Colors';
import {HomeAtalhosEdicaoModalComponent} from './HomeAtalhosEdicaoModalComponent';
import {LinhasAtalhosComponent} from './LinhasAtalhosComponent';
import {type MedidasAtalhos, medirAtalhos, tamanhoAtalho} from './medidas';
import {useHomeAtalhosComponentState} from './useHomeAtalhosComponentState';
import {useHomeCobrancasAbertoState} from './useHomeCobrancasAbertoState';

export function HomeAtalhosComponent() {
  const {atalhos, flCarregando, flExpandido, flEditando, edicao, ...handlers} =
    useHomeAtalhosComponentState();
  // The fees load apart from the shortcuts. Until they arrive, or if they fail, the list is empty
  // and the count passed on is 0, so the rows needn't wait for them.
  const {cobrancasAbertas} = useHomeCobrancasAbertoState();
  // `medirAtalhos` is passed uncalled, so it runs once per mount. The object then stays the same
  // in later renders, which `memo` on `LinhasAtalhosComponent` needs to skip a render.
  const [medidas] = useState(medirAtalhos);
  return (
    <View>
      <View style={styles.topo}>
        <View style={styles.titulo}>
          <SharedTextoH5Component accessibilityRole="header" style={styles.texto}>
            Acesso rápido
          </SharedTextoH5Component>
          <SharedTextoCaptionComponent style={styles.texto}>
            Para editar as ordens, clique no botão editar ao lado.
          </SharedTextoCaptionComponent>
        </View>
        <IconButton
          icon="pencil"
          size={25}
          iconColor={Colors.white}
          accessibilityLabel="Editar atalhos"
          style={styles.editar}
          onPress={handlers.onEditarPress}
        />
      </View>
      {flCarregando ? (
        <AtalhosCarregando medidas={medidas} />
      ) : (
        <LinhasAtalhosComponent
          atalhos={atalhos}
          medidas={medidas}
          flExpandido={flExpandido}
          nrCobrancas={cobrancasAbertas.length}
        />
      )}
      <IconButton
        icon={flExpandido ? 'chevron-up' : 'chevron-down'}
        size={20}
        iconColor={Colors.white}
        accessibilityLabel={flExpandido ? 'Mostrar menos atalhos' : 'Mostrar todos os atalhos'}
        style={styles.expandir}
        onPress={handlers.onExpandirPress}
      />
      {flEditando && <HomeAtalhosEdicaoModalComponent {...edicao} onDismiss={handlers.onEdicaoDismiss} />}
    </View>
  );
}

/**
 * The blocks take their size from `tamanhoAtalho`, like the fillers in the real rows.
 */
function AtalhosCarregando({medidas}: {medidas: MedidasAtalhos}) {
  return (
    <LoadingArea style={styles.carregando}>
      {repeat(5, atalho => (
        <LoadingBlock
          key={atalho}
          color={Colors.cello4}
          shine={Colors.cello3}
          style={tamanhoAtalho(medidas)}
        />
      ))}
    </LoadingArea>
  );
}

const styles = StyleSheet.create({
  topo: {flexDirection: 'row', alignItems: 'center', marginBottom: 20},
  titulo: {flex: 1},
  texto: {color: Colors.white},
  editar: {width: 48, height: 48, margin: 0},
  carregando: {flexDirection: 'row', justifyContent: 'space-between'},
  expandir: {width: 48, height: 48, margin: 0, alignSelf: 'center'},
});

/*
 * Shows one atlas in the list as a picture that can be pressed. The item holds only a reference to
 * its picture, so the address is requested first; until it arrives, Figura shows an icon with the
 * name.
 */
import {StyleSheet, View} from 'react-native';

import type {AtlasLaboratorio} from '@/api/main/ambiente/cursoTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Figura} from './Figura';
import {nomeDoAtlas} from './laboratorios';

interface Props {
  item: AtlasLaboratorio;
  onPress: () => void;
}

export function LaboratoriosAtlasItemComponent({item, onPress}: Props) {
  const {getLaboratoriosAtlasImagem} = mainApi();
  const {dsImagem} = item;
  // Without dsImagem the load succeeds with no data and sends no request, which leaves the
  // substitute in place.
  const {data: dsUrl} = useLoad<string>(async () =>
    dsImagem ? getLaboratoriosAtlasImagem(dsImagem) : {ok: true},
  );
  // Serves as the label for screen readers too, since the picture may replace the visible name.
  const nome = nomeDoAtlas(item);
  return (
    <SharedContainerListagemComponent accessibilityLabel={nome} onPress={onPress}>
      <Figura
        dsUrl={dsUrl}
        substituto={
          <View style={styles.nome}>
            <SharedIconComponent name="biotech" size={28} />
            <SharedTextoCaptionComponent textAlign="center" numberOfLines={2}>
              {nome}
            </SharedTextoCaptionComponent>
          </View>
        }
      />
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({nome: {alignItems: 'center', gap: 4}});

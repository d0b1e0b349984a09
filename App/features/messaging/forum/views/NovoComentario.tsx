import {useCallback, useEffect, useMemo, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {usePagina} from '../page/PaginaContext';
import {FormularioPost} from './FormularioPost';

export function BotaoComentar({flAberto, onPress}: {flAberto: boolean; onPress: () => void}) {
  const {flPrazoAberto} = usePagina();
  if (!flPrazoAberto) return <SharedTextoCaptionComponent>Prazo encerrado</SharedTextoCaptionComponent>;
  return (
    <TouchableDebounce onPress={onPress}>
      <View style={styles.linha}>
        <SharedTextoSpanComponent>
          {flAberto ? 'Cancelar comentário' : 'Adicionar comentário'}
        </SharedTextoSpanComponent>
        <SharedIconComponent name={flAberto ? 'keyboard-arrow-down' : 'keyboard-arrow-up'} size={20} />
      </View>
    </TouchableDebounce>
  );
}

export function NovoComentario({idRespostaPai}: {idRespostaPai: number}) {
  const {operations, postForumComentarioApi, rascunhoDoPost} = usePagina();
  const rascunho = useMemo(() => rascunhoDoPost(idRespostaPai), [rascunhoDoPost, idRespostaPai]);
  const [nrEnviados, setEnviados] = useState(0);

  const esvaziar = useCallback(
    (flEnviado: unknown) => {
      if (!flEnviado) return;
      rascunho.forget();
      setEnviados(antes => antes + 1);
    },
    [rascunho],
  );
  // For a comment that was still being sent when this form opened.
  useEffect(
    () => void operations.ended(`comentar ${idRespostaPai}`).then(esvaziar),
    [operations, idRespostaPai, esvaziar],
  );

  return (
    <FormularioPost
      // An empty field replaces the old one after each sent comment.
      key={nrEnviados}
      placeholder="Escreva aqui..."
      draft={rascunho}
      botao="COMENTAR"
      operacao={`comentar ${idRespostaPai}`}
      onEnviar={dsTexto => void postForumComentarioApi(dsTexto, idRespostaPai).then(esvaziar)}>
      <View style={styles.linha}>
        <SharedIconComponent name="info" size={16} color={Colors.gray} />
        <SharedTextoCaptionComponent style={styles.dica}>
          Não use comentário para responder o fórum.
        </SharedTextoCaptionComponent>
      </View>
    </FormularioPost>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', gap: 4},
  dica: {flexShrink: 1},
});

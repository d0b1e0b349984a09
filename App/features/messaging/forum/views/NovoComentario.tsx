/*
 * Holds the two halves of commenting on an answer: the button that opens or closes the form, and
 * the form itself. The open flag comes from the parent. Sending goes through
 * `postForumComentarioApi`, and each success raises `nrEnviados`, whose new value as `key` swaps
 * the form for a fresh one.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {operations} from '@/core/hooks/operations';
import {Appeared} from '@/core/touch/Appeared';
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
  const {postForumComentarioApi, rascunhoDoPost} = usePagina();
  // Built from the parent's id, so for answer 42 it is `comentar post 42`, and a request begun
  // before this form was mounted can be found again by name.
  const operacao = `comentar post ${idRespostaPai}`;
  // Read once on mount through the initializer, so later renders pass the same draft to the form.
  const [rascunho] = useState(() => rascunhoDoPost(idRespostaPai));
  const [nrEnviados, setEnviados] = useState(0);

  // Serves both the form's own send and the wait below. A falsy result leaves the key unchanged,
  // and with it the text the student typed.
  const esvaziar = (flEnviado: unknown) => {
    if (flEnviado) setEnviados(antes => antes + 1);
  };
  // For a comment that was still being sent when this form opened.
  useEffect(() => void operations.ended(operacao).then(esvaziar), [operacao]);

  return (
    <FormularioPost
      // An empty field replaces the old one after each sent comment.
      key={nrEnviados}
      placeholder="Escreva aqui..."
      draft={rascunho}
      botao="COMENTAR"
      operacao={operacao}
      onEnviar={dsTexto => void postForumComentarioApi(dsTexto, idRespostaPai).then(esvaziar)}>
      <View style={styles.linha}>
        <SharedIconComponent name="info" size={16} color={Colors.gray} />
        <SharedTextoCaptionComponent style={styles.dica}>
          Não use comentário para responder o fórum.
        </SharedTextoCaptionComponent>
      </View>
      {nrEnviados > 0 && <Appeared />}
    </FormularioPost>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', gap: 4},
  dica: {flexShrink: 1},
});

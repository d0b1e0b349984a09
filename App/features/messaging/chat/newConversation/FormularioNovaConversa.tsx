/*
 * Draws the form that starts a conversation with a mediator. The choices run from year to
 * category, and each combo after the first takes the earlier choice it depends on. State and
 * sending live in `useNovaConversaState`, whose values and handlers are handed to the fields here.
 * A category opens the rest: the class fields it asks for, then either the notice for a blocked
 * category or the file, the message and the button.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import type {CategoriaCombo} from '@/api/main/atendimentoTypes';
import {removerApenasAlgunsEmotions} from '@/core/texts/emoji';
import {mask} from '@/core/texts/masks';
import {AnexoComponent} from '@/shared/attachments/AnexoComponent';
import {AnexoLayout} from '@/shared/attachments/ArquivoAnexo';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {CampoPost} from '../../forum/views/CampoPost';
import {AvisoCategoriaBloqueada} from './AvisoCategoriaBloqueada';
import {ComboAno} from './ComboAno';
import {ComboCategoria} from './ComboCategoria';
import {ComboDisciplina} from './ComboDisciplina';
import {ComboMediador} from './ComboMediador';
import {ComboModulo} from './ComboModulo';
import {isBloqueada, type TextosDaConversa} from './novaConversa';
import {type AvisoNovaConversa, useNovaConversaState} from './useNovaConversaState';

interface Props {
  /**
   * Gets a code such as `semMensagem`. The caller turns it into words and decides how to show
   * them.
   */
  avisar: (aviso: AvisoNovaConversa) => void;
}

export function FormularioNovaConversa({avisar}: Props) {
  const {escolhas, onEscolha, onTextoChange, ...estado} = useNovaConversaState(avisar);
  const {ano, modulo, disciplina, mediador, categoria} = escolhas;
  // The test for undefined comes first because `isBloqueada` reads the name from its argument.
  // Without a category nothing is blocked and the notice stays hidden.
  const flBloqueada = categoria !== undefined && isBloqueada(categoria);
  // The keys with `nrEscolhas` make React mount the class fields and the message anew after any
  // choice. The class fields get no value from outside, so under a stable key they would go on
  // showing texts that the state hook has already emptied. During the send the file and the
  // message are locked, while an upload in progress disables only the button.
  return (
    <ScreenFrame style={styles.formulario}>
      <View style={styles.dupla}>
        <View style={styles.metade}>
          <ComboAno selectedValue={ano} onValueChange={onEscolha('ano')} />
        </View>
        <View style={styles.metade}>
          <ComboModulo
            ano={ano}
            parametros={estado.parametros}
            selectedValue={modulo}
            onValueChange={onEscolha('modulo')}
          />
        </View>
      </View>
      <ComboDisciplina
        ano={ano}
        modulo={modulo}
        selectedValue={disciplina}
        onValueChange={onEscolha('disciplina')}
      />
      <ComboMediador disciplina={disciplina} selectedValue={mediador} onValueChange={onEscolha('mediador')} />
      <ComboCategoria mediador={mediador} selectedValue={categoria} onValueChange={onEscolha('categoria')} />
      {categoria && (
        <CamposDaAula key={`aula ${estado.nrEscolhas}`} categoria={categoria} onTextoChange={onTextoChange} />
      )}
      {flBloqueada && <AvisoCategoriaBloqueada />}
      {categoria && !flBloqueada && (
        <>
          <AnexoComponent
            {...estado.campoAnexo}
            layout={AnexoLayout.PADRAO}
            texto="Incluir anexo (até 40mb)"
            disabled={estado.flEnviando}
          />
          <CampoPost
            key={`mensagem ${estado.nrEscolhas}`}
            label="Mensagem"
            placeholder="Digite sua mensagem ao mediador aqui."
            draft={estado.rascunho}
            editable={!estado.flEnviando}
            limpar={removerApenasAlgunsEmotions}
            onChange={onTextoChange('mensagem')}
          />
          <SharedButtonComponent
            loading={estado.flEnviando}
            disabled={estado.flEnviandoAnexo}
            onPress={estado.onIniciarConversaPress}>
            {estado.flEnviando ? 'AGUARDE...' : 'INICIAR CONVERSA'}
          </SharedButtonComponent>
        </>
      )}
    </ScreenFrame>
  );
}

interface CamposDaAulaProps {
  categoria: CategoriaCombo;
  /**
   * The first call names the field and gives its handler, so `onTextoChange('url')` stores the
   * class and leaves the other texts alone.
   */
  onTextoChange: (campo: keyof TextosDaConversa) => (texto: string) => void;
}

// At the phone's normal text size, with room for the whole label.
const LARGURA_DO_TEMPO = 184;

/**
 * Defined outside the component, so the fields get the same function at each render.
 */
const maskHora = (texto: string) => mask(texto, '99:99:99');

/**
 * Shows what the category asks for: the class, the two times, both or neither. Each change goes up
 * through `onTextoChange` and no value comes back down, so emptying these fields takes a new `key`
 * from the parent.
 */
function CamposDaAula({categoria: {flUrlVideo, flTempoVideo}, onTextoChange}: CamposDaAulaProps) {
  // Text grows with the system's font scale, so the width grows with it: at 1.5 the basis is 184 ×
  // 1.5 = 276. When two such fields and the gap of 12 don't fit in one row, the second wraps below
  // the first.
  const {fontScale} = useWindowDimensions();
  return (
    <>
      {flUrlVideo && (
        <CustomTextInput
          mode="outlined"
          label="Informe a aula"
          placeholder="Informe a aula"
          autoCapitalize="none"
          onChangeText={onTextoChange('url')}
        />
      )}
      {flTempoVideo && (
        <View style={styles.tempos}>
          {(['urlInicio', 'urlFim'] as const).map(campo => (
            <View key={campo} style={[styles.tempo, {flexBasis: LARGURA_DO_TEMPO * fontScale}]}>
              <CustomTextInput
                mode="outlined"
                label={campo === 'urlInicio' ? 'Tempo início da dúvida' : 'Tempo final da dúvida'}
                placeholder="00:00:00"
                mask={maskHora}
                style={styles.textoTempo}
                onChangeText={onTextoChange(campo)}
              />
            </View>
          ))}
        </View>
      )}
    </>
  );
}

/**
 * `tempo` grows to fill its row, and its `maxWidth` stops a basis enlarged by the font scale from
 * passing the width of the form.
 */
const styles = StyleSheet.create({
  formulario: {gap: 12},
  dupla: {flexDirection: 'row', gap: 12},
  metade: {flex: 1, minWidth: 0},
  tempos: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  tempo: {flexGrow: 1, maxWidth: '100%'},
  textoTempo: {fontSize: 14},
});

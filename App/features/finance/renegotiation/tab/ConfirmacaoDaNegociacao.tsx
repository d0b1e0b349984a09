/*
 * Asks for a last confirmation before the agreement is made, in a window above the screen. The
 * student has to tick that the re-enrolment notice is understood and may also ask for an e-mail.
 * Both answers live in the parent, which gets a new object on each tick and does the actual work
 * when the button is pressed. While that work runs, the button is disabled and its label changes.
 */
import {useContext} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {HeldPane, HoldContext} from '@/core/touch/HoldArea';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {overlayBackdrop, OverlayWindow} from '@/shared/sheets/OverlayWindow';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {AVISO_DE_REMATRICULA} from '../avisoDeRematricula';

interface Ciencia {
  /**
   * Has to be true before "Confirmar" can be pressed; enviarEmail is a free choice and blocks
   * nothing.
   */
  isCiente: boolean;
  enviarEmail: boolean;
}

interface Props {
  ciencia: Ciencia;
  /**
   * Receives both answers, not just the changed one: each checkbox copies the object and flips its
   * own field, so the other tick survives.
   */
  onCienciaChange: (ciencia: Ciencia) => void;
  flGerando: boolean;
  onConfirmar: () => void;
  onVoltar: () => void;
}

/**
 * The two handlers stay together in acoes. onVoltar serves both the "Voltar" button and the
 * window's own way back.
 */
export function ConfirmacaoDaNegociacao({ciencia, onCienciaChange, flGerando, ...acoes}: Props) {
  const {colors} = useTemaService();
  const {userDetail} = useGlobalContextService();
  // Disables "Voltar" alone; the confirm button depends on flDesativado instead.
  const {isShut} = useContext(HoldContext);
  const {isCiente, enviarEmail} = ciencia;
  // Including flGerando keeps a second press from asking for another agreement while the first is
  // still being made.
  const flDesativado = !isCiente || flGerando;
  return (
    <OverlayWindow hasOwnPane animationType="fade" onBack={acoes.onVoltar}>
      <View style={styles.fundo}>
        <View accessibilityViewIsModal style={[styles.painel, {backgroundColor: colors.surface}]}>
          <ScrollView contentContainerStyle={styles.conteudo}>
            <View style={styles.pergunta}>
              <SharedTextoH6Component accessibilityRole="header" textAlign="center">
                Negociação de dívida
              </SharedTextoH6Component>
              <SharedTextoBody1Component>{`Olá ${userDetail?.nmUsuario || 'Usuário'},`}</SharedTextoBody1Component>
              <SharedTextoBody1Component>{AVISO_DE_REMATRICULA}</SharedTextoBody1Component>
              <SharedCheckboxComponent
                flUsarContainer
                dsCheckbox="Estou ciente"
                status={isCiente}
                onPress={() => onCienciaChange({...ciencia, isCiente: !isCiente})}
              />
              <SharedCheckboxComponent
                flUsarContainer
                dsCheckbox="Enviar negociação por e-mail?"
                status={enviarEmail}
                onPress={() => onCienciaChange({...ciencia, enviarEmail: !enviarEmail})}
              />
              <SharedButtonComponent
                disabled={flDesativado}
                buttonColor="#4fc3f7"
                style={flDesativado && styles.apagado}
                labelStyle={styles.rotulo}
                onPress={acoes.onConfirmar}>
                {flGerando ? 'Gerando...' : 'Confirmar'}
              </SharedButtonComponent>
              <HeldPane />
            </View>
            <SharedButtonComponent buttonColor="#005b8e" disabled={isShut} onPress={acoes.onVoltar}>
              Voltar
            </SharedButtonComponent>
          </ScrollView>
        </View>
      </View>
    </OverlayWindow>
  );
}

/**
 * maxHeight keeps the panel inside small screens, where the ScrollView then lets the student reach
 * the buttons. The grey of apagado is applied only while the confirm button is disabled, over its
 * usual light blue.
 */
const styles = StyleSheet.create({
  fundo: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: overlayBackdrop},
  painel: {width: '90%', maxWidth: 560, maxHeight: '90%', borderRadius: 12},
  conteudo: {gap: 12, padding: 20},
  pergunta: {gap: 12},
  apagado: {backgroundColor: Colors.steel},
  rotulo: {color: Colors.midnight},
});

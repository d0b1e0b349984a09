/*
 * Draws one row of the notifications list. The helpers in notificacao decide the color, icon,
 * dates and alert from the event, and this component lays them out in three lines: subject and
 * type, dates and time, then subtype with any notes. The press and the busy state come from the
 * caller.
 */
import {StyleSheet, View} from 'react-native';

import type {NotificacaoPlanoEstudo} from '@/api/main/ensino/calendario';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {colorOn} from '@/theme/colorOn';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {IndicadorDaLinha} from './IndicadorDaLinha';
import {alertaDoEvento, datasDoEvento, especieDoEvento, flPedeProvaSubstitutiva} from './notificacao';

interface Props {
  evento: NotificacaoPlanoEstudo;
  flBuscando: boolean;
  onPress: () => void;
}

export function ItemNotificacaoComponent({evento, flBuscando, onPress}: Props) {
  const {colors} = useTemaService();
  // An event of an unknown kind still gets a color and an icon, so neither needs a check here.
  const {cor, icone} = especieDoEvento(evento);
  // An event that starts and ends at the same moment shows its day in bold and in the event's
  // color, as “10/03”. One from 10/03 to 12/03 shows “10/03 - 12/03” in the normal style.
  const {datas, hora, flUnica} = datasDoEvento(evento);
  const alerta = alertaDoEvento(evento);
  // Used for the icon, which lies on the row itself. The badge is filled with cor unchanged, and
  // its text gets its color from colorOn(cor) instead.
  const color = readableColor(cor, colors);
  // The type is tested with a ternary because an empty string before && would be rendered straight
  // into a View, and React Native accepts text only inside a Text. The alert can use &&, as
  // alertaDoEvento gives undefined and not an empty string.
  return (
    <SharedContainerListagemComponent onPress={onPress}>
      <View style={styles.linha}>
        <SharedTextoBody1Component style={styles.texto}>{evento.nmDisciplina}</SharedTextoBody1Component>
        {evento.dsPlanoDeEstudoTipoEvento ? (
          <View style={[styles.selo, {backgroundColor: cor}]}>
            <SharedTextoCaptionComponent style={[styles.tipo, {color: colorOn(cor)}]}>
              {evento.dsPlanoDeEstudoTipoEvento}
            </SharedTextoCaptionComponent>
          </View>
        ) : null}
      </View>
      <View style={styles.linha}>
        <SharedIconComponent name={icone} size={20} color={color} />
        <SharedTextoBody1Component
          cor={flUnica ? cor : undefined}
          style={[styles.texto, flUnica && styles.dia]}>
          {datas}
        </SharedTextoBody1Component>
        <SharedTextoBody1Component style={styles.hora}>{hora}</SharedTextoBody1Component>
      </View>
      <View style={styles.linha}>
        <View style={styles.texto}>
          <SharedTextoBody1Component>{evento.dsPlanoDeEstudoSubTipoEvento}</SharedTextoBody1Component>
          {alerta && <SharedTextoCaptionComponent cor={cor}>{alerta}</SharedTextoCaptionComponent>}
          {flPedeProvaSubstitutiva(evento) && (
            <SharedTextoCaptionComponent cor={Colors.redRibbon}>
              {
                'Para solicitar, acesse o Norvel pelo navegador. No menu lateral, vá em Serviços > Solicitação de Serviços, e selecione a "Prova Substitutiva" desejada.'
              }
            </SharedTextoCaptionComponent>
          )}
        </View>
        <IndicadorDaLinha flBuscando={flBuscando} />
      </View>
    </SharedContainerListagemComponent>
  );
}

/**
 * The limits in percent leave room for the text beside them: a long type can't push out the
 * subject, nor can a time with a note after it push out the dates.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 6},
  texto: {flex: 1},
  hora: {maxWidth: '60%', textAlign: 'right'},
  dia: {fontWeight: 'bold'},
  selo: {maxWidth: '50%', borderRadius: 10, paddingHorizontal: 10, paddingVertical: 4},
  tipo: {fontWeight: 'bold'},
});

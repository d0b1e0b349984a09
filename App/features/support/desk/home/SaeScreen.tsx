/*
 * Entry screen of the support desk: a coloured header, three fixed notices and two tiles, one
 * leading to the form for a new ticket and one to the list of existing tickets. It loads no data
 * and keeps no state of its own. What it received through the route is handed on to whichever
 * screen the student opens, and each tap is logged before the navigation starts.
 */
import {StyleSheet, View} from 'react-native';

import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {readableWidth} from '@/shared/screens/readableWidth';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoH4Component} from '@/shared/texts/SharedTextoH4Component';
import {Colors} from '@/theme/Colors';
import {Images} from '@/theme/Images';
import {Metrics} from '@/theme/Metrics';
import {useTemaService} from '@/theme/useTemaService';
import {AvisoDoAtendimento} from './AvisoDoAtendimento';
import {TileDoAtendimento} from './TileDoAtendimento';

const {logEvent, useLogOpening} = screenEvents('SaeScreen');

/**
 * The promise of logEvent is dropped with void, so navigation never waits for the log entry.
 */
const clicou = (itemTela: string) => void logEvent('CLICOU', {tipoConteudo: 'BOTÃO', itemTela});

export default function SaeScreen({route: {params}}: ScreenProps<'SaeScreen'>) {
  useLogOpening();
  const {colors} = useTemaService();
  // The route may come without params, in which case undefined is passed on to the next screen.
  const flOrigemRegraAcesso = params?.flOrigemRegraAcesso;
  return (
    <ScreenFrame isFullWidth>
      <View style={[styles.topo, {backgroundColor: colors.isDarkMode ? colors.surface : Colors.cello}]}>
        <Images.logoWhite />
        <SharedTextoH4Component accessibilityRole="header" textAlign="center" style={styles.titulo}>
          Atendimento Eletrônico
        </SharedTextoH4Component>
      </View>
      <View style={[readableWidth, styles.conteudo]}>
        <AvisoDoAtendimento
          icone="info-outline"
          titulo="Estamos modernizando o sistema"
          texto="Alguns serviços internos podem demorar um pouco mais do que o habitual. Se você já abriu uma solicitação, ela será atendida em breve."
        />
        <AvisoDoAtendimento
          icone="headset"
          titulo="Atendimento ágil e personalizado, direto no polo!"
          texto="Solicite análise de pagamentos, reembolso e aproveitamento de valor no seu polo de apoio presencial."
        />
        <AvisoDoAtendimento
          icone="receipt"
          titulo="Como registrar sua solicitação"
          texto="Descreva sua solicitação de forma clara e objetiva. Acompanhe o status em “Meus Pedidos”."
        />
        <View style={styles.tiles}>
          <TileDoAtendimento
            icone="add"
            titulo="Novo Pedido"
            onPress={() => {
              // The logged name is independent of the visible label "Novo Pedido", so rewording
              // the tile leaves the log entries comparable.
              clicou('BOTÃO NOVO ATENDIMENTO');
              navigate('NovoSaeScreen', {flOrigemRegraAcesso});
            }}
          />
          <TileDoAtendimento
            icone="search"
            titulo="Meus Pedidos"
            onPress={() => {
              clicou('BOTÃO PESQUISAR ATENDIMENTO');
              navigate('ListaSaeScreen', {flOrigemRegraAcesso});
            }}
          />
        </View>
      </View>
    </ScreenFrame>
  );
}

/**
 * The logo and the title in topo are white in both themes, so whatever background the header gets
 * has to be dark enough for them. The two tiles share one row with a gap of 10.
 */
const styles = StyleSheet.create({
  topo: {
    minHeight: 150,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    padding: Metrics.doubleBaseMargin,
    borderBottomLeftRadius: 60,
    borderBottomRightRadius: 60,
  },
  titulo: {color: Colors.white},
  conteudo: {padding: Metrics.doubleBaseMargin},
  tiles: {flexDirection: 'row', gap: 10, marginTop: 14},
});

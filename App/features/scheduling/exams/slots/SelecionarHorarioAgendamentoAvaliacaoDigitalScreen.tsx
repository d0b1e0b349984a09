import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {dateUtil} from '../../../../core/dates/dateUtil';
import type {ScreenProps} from '../../../../core/navigation/routeTypes';
import {juntar} from '../../../../core/texts/juntar';
import {capitalizeFirst} from '../../../../core/texts/names';
import {FalhaDaCarga} from '../../../../shared/screens/FalhaDaCarga';
import {Tela} from '../../../../shared/screens/Tela';
import {SharedTituloTelaComponent} from '../../../../shared/texts/SharedTituloTelaComponent';
import {DiaDaAvaliacao} from './DiaDaAvaliacao';
import {type DiaEscolhido, FolhasDoDia} from './FolhasDoDia';
import {HorariosPlaceHolderComponent} from './HorariosPlaceHolderComponent';
import {PickerDePolo} from './PickerDePolo';
import {useSelecionarHorarioAgendamentoAvaliacaoDigitalScreen} from './useSelecionarHorarioAgendamentoAvaliacaoDigitalScreen';

const {ddmmyy} = dateUtil();

/** The screen on which the student chooses where and when to take an exam. */
export default function SelecionarHorarioAgendamentoAvaliacaoDigitalScreen({
  route: {
    params: {agendamento},
  },
}: ScreenProps<'SelecionarHorarioAgendamentoAvaliacaoDigitalScreen'>) {
  const {poloSelecionado, polos, horarios, onSelecionarPolo} =
    useSelecionarHorarioAgendamentoAvaliacaoDigitalScreen(agendamento);
  const [escolhido, setEscolhido] = useState<DiaEscolhido>();
  const {nmDisciplina, dsSitDetalhe, dsTipoOportunidade, dhInicioRealizacao, dhFimRealizacao} = agendamento;
  const periodo = juntar(' a ', ddmmyy(dhInicioRealizacao), ddmmyy(dhFimRealizacao));
  const flFalhou = poloSelecionado ? horarios.flFalhou : polos.flFalhou;
  const flCarregando = polos.flFetching || horarios.flFetching || !(horarios.data || flFalhou);

  return (
    <>
      <Tela style={styles.tela}>
        <SharedTituloTelaComponent
          dsTitulo={capitalizeFirst(juntar(' | ', nmDisciplina, dsSitDetalhe).toLowerCase())}
          dsSubtitulo={juntar(' - ', dsTipoOportunidade, `realização da avaliação entre ${periodo}`)}
          flAdicionarPadding={false}
        />
        <PickerDePolo
          polos={polos.data ?? []}
          poloSelecionado={poloSelecionado}
          onSelecionarPolo={onSelecionarPolo}
        />
        <FalhaDaCarga carga={polos} />
        {flCarregando ? (
          <HorariosPlaceHolderComponent />
        ) : (
          <>
            <FalhaDaCarga carga={horarios} />
            <View style={styles.grade}>
              {horarios.data?.map(dia => (
                <View key={dia.dtAvaliacao} style={styles.celula}>
                  <DiaDaAvaliacao
                    dia={dia}
                    onPress={() => poloSelecionado && setEscolhido({dia, polo: poloSelecionado})}
                  />
                </View>
              ))}
            </View>
          </>
        )}
      </Tela>
      {escolhido && (
        <FolhasDoDia
          agendamento={agendamento}
          escolhido={escolhido}
          dias={escolhido.polo === poloSelecionado ? horarios.data : undefined}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tela: {gap: 15},
  grade: {flexDirection: 'row', flexWrap: 'wrap', margin: -5},
  celula: {width: '33.333%', padding: 5},
});

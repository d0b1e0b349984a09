/*
 * Shows the days on which an exam can be taken at the selected study centre, and opens the sheets
 * for the day that is tapped. The hook loads the centres, selects one and loads its days; a pick
 * in the centre field starts the last step again. Until there are days or a failure to show,
 * loading blocks take the place of the grid. The tapped day is kept here together with its centre,
 * apart from the lists, which may change under the open sheets.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {dateUtil} from '@/core/dates/dateUtil';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {joinPresent} from '@/core/texts/joinPresent';
import {capitalizeFirst} from '@/core/texts/names';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {DiaDaAvaliacao} from './DiaDaAvaliacao';
import {type DiaEscolhido, FolhasDoDia} from './FolhasDoDia';
import {HorariosPlaceHolderComponent} from './HorariosPlaceHolderComponent';
import {PickerDePolo} from './PickerDePolo';
import {useSelecionarHorarioAgendamentoAvaliacaoDigitalScreen} from './useSelecionarHorarioAgendamentoAvaliacaoDigitalScreen';

const {ddmmyy} = dateUtil();

export default function SelecionarHorarioAgendamentoAvaliacaoDigitalScreen({
  route: {
    params: {agendamento},
  },
}: ScreenProps<'SelecionarHorarioAgendamentoAvaliacaoDigitalScreen'>) {
  const {poloSelecionado, polos, horarios, onSelecionarPolo} =
    useSelecionarHorarioAgendamentoAvaliacaoDigitalScreen(agendamento);
  // Each tap stores a new object, which is what makes `FolhasDoDia` open its sheet even for the
  // same day. Newer days are passed on as long as the stored centre is the very object now
  // selected; after another pick, the sheet keeps the day as it was tapped.
  const [escolhido, setEscolhido] = useState<DiaEscolhido>();
  const {nmDisciplina, dsSitDetalhe, dsTipoOportunidade, dhInicioRealizacao, dhFimRealizacao} = agendamento;
  const periodo = joinPresent(' a ', ddmmyy(dhInicioRealizacao), ddmmyy(dhFimRealizacao));
  // Without a selected centre no days are requested, so a failure can then come from the list of
  // centres alone.
  const hasFailed = poloSelecionado ? horarios.hasFailed : polos.hasFailed;
  // The last part covers the moments when nothing is being fetched but no answer exists either,
  // such as the first render, before the effects have started the loads.
  const flCarregando = polos.flFetching || horarios.flFetching || !(horarios.data || hasFailed);

  return (
    <>
      <ScreenFrame style={styles.tela}>
        <SharedTituloTelaComponent
          dsTitulo={capitalizeFirst(joinPresent(' | ', nmDisciplina, dsSitDetalhe).toLowerCase())}
          dsSubtitulo={joinPresent(' - ', dsTipoOportunidade, `realização da avaliação entre ${periodo}`)}
          flAdicionarPadding={false}
        />
        <PickerDePolo
          polos={polos.data ?? []}
          poloSelecionado={poloSelecionado}
          onSelecionarPolo={onSelecionarPolo}
        />
        <LoadFailure load={polos} />
        {flCarregando ? (
          <HorariosPlaceHolderComponent />
        ) : (
          <>
            <LoadFailure load={horarios} />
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
      </ScreenFrame>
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

/**
 * The margin of -5 cancels the padding of the outer cells, so the tiles line up with the rest of
 * the screen and are 10 apart.
 */
const styles = StyleSheet.create({
  tela: {gap: 15},
  grade: {flexDirection: 'row', flexWrap: 'wrap', margin: -5},
  celula: {width: '33.333%', padding: 5},
});

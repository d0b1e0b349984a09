/*
 * Heads the proficiency track with the name of the course and, below it, the approval or the
 * deadline of the student. Both components read the shared context and so need no props. Prazo
 * shows the first case that applies, which may also be a placeholder, nothing at all or an offer
 * to load again.
 */
import {StyleSheet, View} from 'react-native';

import {brasiliaTimeNote} from '@/core/dates/brasiliaTimeNote';
import {dateUtil} from '@/core/dates/dateUtil';
import {AlertText} from '@/shared/alerts/AlertText';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '@/shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';
import {SharedTituloDescricaoColunaPlaceHolderComponent} from '@/shared/lists/SharedTituloDescricaoColunaPlaceHolderComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {FALHA_DA_TRILHA, PARABENS} from './textosDaTrilha';
import {useTrilhaProficiencia} from './TrilhaProficienciaContext';

export function CabecalhoDaTrilha() {
  // Data takes precedence over flFetching, so a name that is already there stays visible during
  // another load. After a failure without data neither the name nor the placeholder appears.
  const {carga} = useTrilhaProficiencia();
  return (
    <View style={styles.cabecalho}>
      {carga.data ? (
        <SharedTextoH6Component accessibilityRole="header">{carga.data.nmCurso}</SharedTextoH6Component>
      ) : (
        carga.flFetching && <SharedTextoLinhaUnicaPlaceHolderComponent />
      )}
      <Prazo />
    </View>
  );
}

/**
 * The order of the checks matters. Approval hides a deadline that may still exist, and a known
 * deadline is shown even while a search is running. The last line is reached only if the course
 * has loaded without failure, no search is running and there is still no deadline.
 */
function Prazo() {
  const {carga, isAlunoAprovado, prazo, flBuscandoPrazo} = useTrilhaProficiencia();
  if (isAlunoAprovado) return <AlertText tipo="success" texto={PARABENS} />;
  if (prazo)
    return (
      <View>
        <SharedTextoBody1Component>Prazo para finalização do curso:</SharedTextoBody1Component>
        <SharedTextoBody1Component>
          {dateUtil().ddmmyyhhmmss(prazo.dhFinaliza)}
          {brasiliaTimeNote(prazo.dhFinaliza)}
        </SharedTextoBody1Component>
      </View>
    );
  if (flBuscandoPrazo) return <SharedTituloDescricaoColunaPlaceHolderComponent />;
  // After a failure the list of topics already offers to load again.
  if (carga.flFetching || carga.hasFailed) return null;
  // Without a deadline the student can't send answers.
  return <SemConteudoComponentRefresh texto={FALHA_DA_TRILHA} onRefresh={() => void carga.fetch()} />;
}

const styles = StyleSheet.create({cabecalho: {gap: 10, paddingBottom: 20}});

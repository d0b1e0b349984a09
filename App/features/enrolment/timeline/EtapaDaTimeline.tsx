/*
 * Draws one step of the timeline: the icon and the connecting line on the left, the content on the
 * right. INTRO shows the data of the application; for the other steps `CorpoComTitulo` looks up
 * the body by the step's id and puts a title above it. The flags in `rowData` decide the colours,
 * the lock and when a body starts afresh.
 */
import {StyleSheet, View} from 'react-native';

import {LockIcon} from '@/shared/buttons/LockIcon';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {getCorTitulo, isBloqueada} from './corDaEtapa';
import {corpoDaEtapa} from './corpoDaEtapa';
import {DadosDaInscricao} from './DadosDaInscricao';
import type {
  EtapaTimelineCaptacao,
  IdEtapa,
  PropsDaEtapa,
  SituacaoDaInscricao,
} from './EtapaTimelineCaptacao';

/** The icon's amber is more transparent, which would be too pale for text. */
const TITULO_BLOQUEADO = 'rgba(255, 196, 0, 0.75)';

/**
 * Steps that aren't listed have no key and so are never mounted anew for this reason.
 */
const EM_ANALISE: Partial<Record<IdEtapa, readonly (keyof SituacaoDaInscricao)[]>> = {
  // Once the proof is accepted, this step asks about credit transfer.
  COMP_VINC: ['flComprovanteVinculoEmAnalise', 'flAproveitamentoEmAnalise'],
  APROV: ['flAproveitamentoEmAnalise'],
  PGTO: ['flSelfieAguardandoAnalise'],
};

interface Props extends PropsDaEtapa {
  flUltima: boolean;
}

export function EtapaDaTimeline({flUltima, ...props}: Props) {
  const {rowData} = props;
  const {icone} = getCorTitulo(rowData);
  return (
    <View style={styles.etapa}>
      <View style={styles.trilho}>
        <SharedIconComponent type="MaterialCommunityIcons" size={27} {...icone} />
        {!flUltima && <View style={[styles.linha, {backgroundColor: rowData.lineColor}]} />}
      </View>
      <View style={styles.detalhe}>
        {rowData.id === 'INTRO' ? (
          <DadosDaInscricao inscricao={props.inscricao} />
        ) : (
          <CorpoComTitulo {...props} id={rowData.id} />
        )}
      </View>
    </View>
  );
}

/**
 * `id` is passed separately because the check for INTRO narrows only the id, not `rowData`.
 */
function CorpoComTitulo({id, ...props}: PropsDaEtapa & {id: keyof typeof corpoDaEtapa}) {
  const Corpo = corpoDaEtapa[id];
  // Joins the names of the flags that are set. For PGTO the key goes from empty to
  // "flSelfieAguardandoAnalise" and back to empty after the decision, and each change discards the
  // body's state.
  const emAnalise = EM_ANALISE[id]?.filter(flag => props.rowData[flag]).join();
  return (
    <>
      <Titulo etapa={props.rowData} />
      {/* If the step weren't mounted anew, it would offer the same files again after a refusal. */}
      <Corpo key={emAnalise} {...props} />
    </>
  );
}

function Titulo({etapa}: {etapa: EtapaTimelineCaptacao}) {
  const flBloqueada = isBloqueada(etapa);
  const color = flBloqueada ? TITULO_BLOQUEADO : getCorTitulo(etapa).cdCor;
  return (
    <View style={styles.titulo}>
      <SharedTextoH6Component accessibilityRole="header" style={[styles.texto, {color}]}>
        {etapa.title}
      </SharedTextoH6Component>
      {flBloqueada && <LockIcon color={color} />}
    </View>
  );
}

/**
 * The rail is as wide as the icon, 27. The bottom padding lies inside `detalhe`, so the line also
 * spans the gap to the next step.
 */
const styles = StyleSheet.create({
  etapa: {flexDirection: 'row', gap: 12},
  trilho: {width: 27, alignItems: 'center'},
  linha: {width: 2, flexGrow: 1},
  detalhe: {flex: 1, paddingBottom: 24, gap: 8},
  titulo: {flexDirection: 'row', alignItems: 'center', gap: 6},
  texto: {flexShrink: 1, fontWeight: 'bold'},
});

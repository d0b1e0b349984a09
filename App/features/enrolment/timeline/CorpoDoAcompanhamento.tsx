/*
 * Chooses what the enrolment screen shows: an error with a retry, a placeholder, the welcome for a
 * new student, or the menu with the steps. The cases are tested in that order and the first match
 * wins. The data and handlers come from the hooks of the screen and are passed down, with nothing
 * stored here.
 */
import type {Codigo} from '@/api/types';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {Colors} from '@/theme/Colors';
import {BoasVindasAluno} from './BoasVindasAluno';
import {EtapaDaTimeline} from './EtapaDaTimeline';
import type {PropsDaEtapa} from './EtapaTimelineCaptacao';
import {MenuCaptacaoComponent} from './MenuCaptacaoComponent';
import {PainelDasEtapas} from './PainelDasEtapas';
import {TimelinePlaceHolderComponent} from './TimelinePlaceHolderComponent';
import type {useMenuDaInscricao} from './useMenuDaInscricao';
import type {useSituacaoDaInscricao} from './useSituacaoDaInscricao';

/**
 * Taken from the hook's result, so a change there shows up here as a type error.
 */
type Situacao = ReturnType<typeof useSituacaoDaInscricao>;
type Menu = Pick<ReturnType<typeof useMenuDaInscricao>, 'abaAtiva' | 'onAbaPress'>;
type DaTela = Pick<PropsDaEtapa, 'inscricao' | 'toastRef' | 'onAbrirPagamentoCartao'>;

interface Props extends Situacao, Menu, DaTela {
  onAcessarAreaAluno: (nrAluno: Codigo | null | undefined) => void;
}

export function CorpoDoAcompanhamento({inscricao, timeline, novoAluno, ...state}: Props) {
  // Comes before the loading check, so an error stays visible even if `flFetching` is true as
  // well.
  if (state.flPossuiErro)
    return (
      <PainelDasEtapas>
        <SemConteudoComponentRefresh textColor={Colors.white} onRefresh={() => void state.fetchAll()} />
      </PainelDasEtapas>
    );
  if (state.flFetching)
    return (
      <PainelDasEtapas>
        <TimelinePlaceHolderComponent />
      </PainelDasEtapas>
    );
  // The object decides, not its number: a new student without `nrAluno` is welcomed too.
  // `onAcessarAreaAluno` arrives through the spread.
  if (novoAluno) return <BoasVindasAluno {...state} inscricao={inscricao} nrAluno={novoAluno.nrAluno} />;
  return (
    <>
      <MenuCaptacaoComponent abaAtiva={state.abaAtiva} onAbaPress={state.onAbaPress} />
      <PainelDasEtapas>
        {timeline.map((etapa, posicao) => (
          <EtapaDaTimeline
            key={etapa.id}
            flUltima={posicao === timeline.length - 1}
            rowData={etapa}
            inscricao={inscricao}
            dadosAproveitamento={etapa.dadosAproveitamento}
            onAlterarAproveitamento={state.onAlterarAproveitamento}
            onAtualizarDadosVestibular={state.onAtualizarDadosVestibular}
            onEnviado={state.onEnviado}
            toastRef={state.toastRef}
            onAbrirPagamentoCartao={state.onAbrirPagamentoCartao}
          />
        ))}
      </PainelDasEtapas>
    </>
  );
}

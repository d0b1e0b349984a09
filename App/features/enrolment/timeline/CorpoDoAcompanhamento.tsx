import type {InscricaoCaptacao} from '../../../api/gateway/candidatoTypes';
import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import {Colors} from '../../../theme/Colors';
import {BoasVindasAluno} from './BoasVindasAluno';
import {EtapaDaTimeline} from './EtapaDaTimeline';
import {MenuCaptacaoComponent} from './MenuCaptacaoComponent';
import {PainelDasEtapas} from './PainelDasEtapas';
import {TimelinePlaceHolderComponent} from './TimelinePlaceHolderComponent';
import type {useCaptacaoAcompanhamentoFinalizarMatriculaState} from './useCaptacaoAcompanhamentoFinalizarMatriculaState';

type Estado = ReturnType<typeof useCaptacaoAcompanhamentoFinalizarMatriculaState>;

interface Props extends Omit<
  Estado,
  'meuCursoRef' | 'bonusRef' | 'pagamentoCartaoRef' | 'cdHtml' | 'onFecharFolha' | 'onVoltar'
> {
  inscricao: InscricaoCaptacao;
}

/** The steps, or what stands in their place: a failure, a load, or the welcome of a new student. */
export function CorpoDoAcompanhamento({inscricao, timeline, novoAluno, ...state}: Props) {
  if (state.flPossuiErro)
    return (
      <PainelDasEtapas>
        <SemConteudoComponentRefresh corDoTexto={Colors.white} onRefresh={() => void state.fetchAll()} />
      </PainelDasEtapas>
    );
  if (state.flFetching)
    return (
      <PainelDasEtapas>
        <TimelinePlaceHolderComponent />
      </PainelDasEtapas>
    );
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
            toastRef={state.toastRef}
            onAbrirPagamentoCartao={state.onAbrirPagamentoCartao}
          />
        ))}
      </PainelDasEtapas>
    </>
  );
}

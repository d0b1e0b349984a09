/*
 * Loads the student's current choice and shows the block that fits it: a first choice, a change of
 * choice, or a notice that choosing isn't possible yet. The hook provides both the load and the
 * sending, and situacaoDa decides which block applies. Below the block stands the time span for
 * choosing, if there is a period.
 */
import {View} from 'react-native';

import {dateUtil} from '@/core/dates/dateUtil';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {comInternet} from './comInternet';
import {type Escolha, situacaoDa} from './escolha';
import {LinhasCarregando} from './LinhasCarregando';
import type {Modulo, PeriodoOfertado} from './modulos';
import {PrimeiraEscolha} from './PrimeiraEscolha';
import {RegulamentoCartavia} from './RegulamentoCartavia';
import {TrocaDeEscolha} from './TrocaDeEscolha';
import {useFormParticipacaoCartaviaComponentState} from './useFormParticipacaoCartaviaComponentState';

export function FormParticipacaoCartaviaComponent({ingresso}: {ingresso?: Modulo}) {
  // Everything but the load is handed on to Blocos unchanged.
  const {carga, ...envio} = useFormParticipacaoCartaviaComponentState();
  const {data: escolha, flFetching, hasFailed} = carga;
  // The choice is hidden while it loads again, because it may have changed.
  return (
    <SharedContainerListagemComponent>
      {flFetching && <LinhasCarregando />}
      <LoadFailure load={carga} defaultFailureText="Ocorreu um erro ao buscar seus dados." />
      {escolha && !flFetching && !hasFailed && <Blocos escolha={escolha} ingresso={ingresso} {...envio} />}
    </SharedContainerListagemComponent>
  );
}

/**
 * Takes the sending part from the hook's own return type, so both stay in step when the hook
 * changes.
 */
interface BlocosProps extends Omit<ReturnType<typeof useFormParticipacaoCartaviaComponentState>, 'carga'> {
  escolha: Escolha;
  ingresso?: Modulo;
}

function Blocos({escolha, ingresso, flEnviando, onEnviarPress}: BlocosProps) {
  const {periodo, flImpressao} = escolha;
  // For 'concluido' none of the blocks below matches, so only the time span remains.
  const situacao = situacaoDa(escolha, ingresso);
  // Returns before the time span is shown, because the period on offer isn't yet one this student
  // can choose for.
  if (situacao === 'cedoDemais') return <CedoDemais />;
  // The argument is the wanted format, true for printed books. A change sends the opposite of the
  // current one: with flImpressao true, false is sent. Without a period nothing is sent.
  const enviar = (flNova: boolean) => periodo && void onEnviarPress(periodo, flNova);
  return (
    <View style={{gap: 16}}>
      {situacao === 'semPeriodo' && (
        <SharedTextoCaptionComponent>Sem período cadastrado.</SharedTextoCaptionComponent>
      )}
      {situacao === 'primeiraEscolha' && <PrimeiraEscolha flEnviando={flEnviando} onEnviar={enviar} />}
      {situacao === 'troca' && (
        <TrocaDeEscolha
          flImpressao={flImpressao}
          flEnviando={flEnviando}
          onTrocar={() => enviar(!flImpressao)}
        />
      )}
      {periodo && <Prazo periodo={periodo} />}
    </View>
  );
}

/**
 * Shown to a newcomer whose first module to choose for is later than the one on offer.
 */
const CedoDemais = () => (
  <View>
    <SharedTextoSpanComponent>
      Ops, ainda não está disponível para que você realize a escolha. Até que esteja disponível, você poderá
      estudar normalmente pelo Livro Digital{comInternet(' + Internet Patrocinada')}!
    </SharedTextoSpanComponent>
    <RegulamentoCartavia />
  </View>
);

/**
 * Also appears with 'semPeriodo' when only the next period is known, so the student sees when
 * choosing starts. Unreadable dates become "- -".
 */
function Prazo({periodo: {ano, semestre, dtInicio, dtFim}}: {periodo: PeriodoOfertado}) {
  const {ddmmyy} = dateUtil();
  return (
    <SharedTextoCaptionComponent>
      {`**Você poderá fazer sua escolha entre receber ou não o material físico no módulo ${semestre}/${ano}` +
        ` entre os dias ${ddmmyy(dtInicio) || '- -'} e ${ddmmyy(dtFim) || '- -'}.`}
    </SharedTextoCaptionComponent>
  );
}

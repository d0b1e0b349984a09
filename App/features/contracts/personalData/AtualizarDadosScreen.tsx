/*
 * Lays out the screen on which students update or confirm their personal data. The state hook
 * supplies the loads, the values and the handlers; the screen shows either the failed loads, a
 * placeholder or the form. The sections of the form all receive the same state and get the props
 * of their fields from its `campo`, so none of them keeps values of its own.
 */
import {useRef} from 'react';
import type {ScrollViewInstance} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {CampoSelecao} from '../forms/CampoSelecao';
import {FalhaDasCargas} from '../forms/FalhaDasCargas';
import {opcoes} from '../forms/opcoes';
import {isVazio} from '../forms/valores';
import {CadastroCarregando} from './CadastroCarregando';
import {DadosPessoais} from './DadosPessoais';
import {EnderecoEContato} from './EnderecoEContato';
import {Escolaridade} from './Escolaridade';
import {Secao} from './Secao';
import {TopoDoCadastro} from './TopoDoCadastro';
import {type CadastroState, useAtualizarDadosState} from './useAtualizarDadosState';

const CANAIS = opcoes('Whatsapp', 'E-mail', 'Notificação Norvel App', 'SMS');

export default function AtualizarDadosScreen({route: {params}}: ScreenProps<'AtualizarDadosScreen'>) {
  // Shared by the frame, which attaches it, and the state hook, which thereby reaches the scroll
  // view.
  const tela = useRef<ScrollViewInstance>(null);
  const state = useAtualizarDadosState(params, tela);
  // One failed load is enough to hide the form, even if `flPronto` is set; the failure is shown in
  // its place.
  const hasFailed = state.cargas.some(carga => carga.hasFailed);
  return (
    <ScreenFrame ref={tela}>
      {hasFailed && <FalhaDasCargas cargas={state.cargas} />}
      {!hasFailed && !state.flPronto && <CadastroCarregando />}
      {!hasFailed && state.flPronto && (
        <Formulario {...state} flOrigemRegraAcesso={Boolean(params?.flOrigemRegraAcesso)} />
      )}
    </ScreenFrame>
  );
}

/**
 * Rendered only when all is ready, so the sections can count on a loaded record.
 * `flOrigemRegraAcesso` comes from the route and not from the state, and only the top needs it.
 */
function Formulario({flOrigemRegraAcesso, ...state}: CadastroState & {flOrigemRegraAcesso: boolean}) {
  // The button stays disabled until `canalComunicacao` is filled in. No other field disables it
  // here; `loading` shows that a send is under way.
  const {campo, registro, flConcluido} = state;
  return (
    <>
      <TopoDoCadastro flConcluido={flConcluido} flOrigemRegraAcesso={flOrigemRegraAcesso} />
      <DadosPessoais {...state} />
      <EnderecoEContato {...state} />
      <Escolaridade {...state} />
      <Secao titulo="Qual é o melhor canal de comunicação para a drovenalia enviar informações importantes para você *">
        <CampoSelecao {...campo('canalComunicacao', 'Canal de comunicação *')} opcoes={CANAIS} />
      </Secao>
      <SharedCheckboxComponent
        flUsarContainer
        status={state.flSms}
        dsCheckbox="Desejo receber SMS e informações da instituição."
        onPress={state.onSmsPress}
      />
      <SharedButtonComponent
        disabled={isVazio(registro.canalComunicacao)}
        loading={state.flSalvando}
        onPress={state.onConfirmarPress}>
        Confirmar dados
      </SharedButtonComponent>
    </>
  );
}

/*
 * Shows the personal data step: a placeholder while the application is being started, a retry
 * after a failure, and otherwise the form. `useMeusDadosState` supplies both the start and the
 * form's actions, while the typed values live in the shared flow and are read there by each field.
 */
import {maskCpf, maskPhone} from '@/core/texts/masks';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {Colors} from '@/theme/Colors';
import {useDadosPessoais} from '../../flow/CaptacaoInscricaoContext';
import {BotaoDeSeguir} from '../BotaoDeSeguir';
import {PaginaEscura} from '../PaginaEscura';
import {CampoPessoal} from './CampoPessoal';
import {ConsentimentoComponent} from './ConsentimentoComponent';
import {useMeusDadosState} from './useMeusDadosState';

export default function CaptacaoInscricaoFormularioMeusDadosScreen() {
  // The three values that concern the start are taken out here, and the rest goes to `Formulario`
  // as it is.
  const {flFetching, flFetchingErro, iniciarToken, ...formulario} = useMeusDadosState();
  // Checked before the failure, so that a retry under way shows the placeholder even if the
  // earlier failure is still recorded.
  if (flFetching)
    return (
      <PaginaEscura>
        <SharedListagemPlaceHolderComponent qtItens={4} height={45} />
      </PaginaEscura>
    );
  // `iniciarToken` runs the whole start again, not just the part that failed.
  if (flFetchingErro)
    return (
      <PaginaEscura>
        <SemConteudoComponentRefresh
          texto="Ocorreu um erro ao inicializar as informações."
          textButton="Tentar novamente"
          textColor={Colors.white}
          onRefresh={iniciarToken}
        />
      </PaginaEscura>
    );
  return (
    <PaginaEscura titulo="Preencher meus dados">
      <Formulario {...formulario} />
    </PaginaEscura>
  );
}

/**
 * Derived from the hook, so a value added there reaches the form without a second declaration.
 */
type Estado = Omit<ReturnType<typeof useMeusDadosState>, 'flFetching' | 'flFetchingErro' | 'iniciarToken'>;

/**
 * A component of its own, so its subscription to the typed data exists only while the form is on
 * the page.
 */
function Formulario({erro, flAceiteTermos, flSalvando, ...formulario}: Estado) {
  // Says only that no field is empty. The content is checked after the press, so "1" as CPF
  // enables the button and then brings up an error.
  const [flPreenchido] = useDadosPessoais(dados => Object.values(dados).every(Boolean));
  return (
    <>
      <CampoPessoal campo="nomeCompleto" rotulo="Nome completo" erro={erro} />
      <CampoPessoal campo="cpf" rotulo="CPF" mask={maskCpf} erro={erro} />
      <CampoPessoal
        campo="telefone"
        rotulo="Telefone"
        keyboardType="phone-pad"
        mask={maskPhone}
        erro={erro}
      />
      <CampoPessoal
        campo="email"
        rotulo="E-mail"
        keyboardType="email-address"
        autoCapitalize="none"
        erro={erro}
      />
      <ConsentimentoComponent
        flAceito={flAceiteTermos}
        onAceitar={formulario.onAceitar}
        onAbrirPolitica={formulario.onAbrirPoliticaPrivacidadePress}
      />
      <BotaoDeSeguir
        loading={flSalvando}
        disabled={!flPreenchido || !flAceiteTermos || flSalvando}
        onPress={() => void formulario.onSeguirEmFrente()}>
        Seguir em frente
      </BotaoDeSeguir>
    </>
  );
}

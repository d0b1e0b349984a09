/*
 * The form for the legal guardian of a student under 18, whose name, CPF and e-mail are used for
 * signing the contract. The state hook supplies the record, the lists and the handlers, while this
 * component only lays out the fields. Spreading `campo(name)` binds a field to its property: text
 * and date fields report through `onMudar`, selection fields through `onEscolher`. The country
 * decides whether state and city are chosen from lists or typed.
 */
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {formatarCep} from '@/core/texts/documents';
import {FormButton} from '@/shared/buttons/FormButton';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {FieldRow} from '@/shared/fields/FieldRow';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {CampoData} from '../forms/CampoData';
import {CampoSelecao} from '../forms/CampoSelecao';
import {CampoTexto} from '../forms/CampoTexto';
import {CargaDoFormulario} from '../forms/CargaDoFormulario';
import {FalhaDasCargas} from '../forms/FalhaDasCargas';
import {ateDigitos} from '../forms/valores';
import {mascaraCpf, mascaraTelefone} from './responsavel';
import {useResponsavelState} from './useResponsavelState';

/**
 * Keeps digits only, up to eleven: '12.345-6' becomes '123456', and a letter in the number is
 * dropped.
 */
const mascaraRg = ateDigitos(11);

export default function DocumentosAssinaturaCadastroResponsavelScreen(
  props: ScreenProps<'DocumentosAssinaturaCadastroResponsavelScreen'>,
) {
  // `marca` is appended to the labels of state and CEP, whose marking isn't fixed as it is for the
  // other fields. What isn't named here stays in `state` and serves the buttons at the end.
  const {carga, campo, marca, flBrasil, flSemEstado, paises, estados, cidades, ...state} =
    useResponsavelState(props);
  // The fields are drawn only once the record is there. A repeated load therefore also replaces
  // the form with the spinner until it ends.
  if (carga.flFetching || carga.hasFailed) return <CargaDoFormulario carga={carga} />;
  // For Brazil, state and city are selection fields, and the city stays disabled while no state is
  // chosen. For another country both become free text, limited to 2 and 30 characters. The three
  // lists load apart from the record, so a failure among them shows a retry below these fields and
  // leaves the rest of the form usable. While saving, the back button is disabled as well.
  return (
    <ScreenFrame>
      <SharedTituloTelaComponent
        dsTitulo="Dados do responsável"
        dsSubtitulo="Atenção! É necessário o cadastro do responsável legal, pois o aluno tem idade inferior a 18 anos. Atenção no preenchimento dos campos Nome, CPF e e-mail, pois eles serão utilizados para a assinatura digital do seu contrato."
      />
      <CampoTexto {...campo('nmComplResp')} rotulo="Nome do responsável *" />
      <FieldRow minWidth={200}>
        <CampoData {...campo('dtNasc')} rotulo="Data de nascimento *" />
        <CampoTexto {...campo('nrCpf')} rotulo="CPF *" mask={mascaraCpf} />
      </FieldRow>
      <FieldRow minWidth={200}>
        <CampoTexto {...campo('nrRg')} rotulo="RG *" mask={mascaraRg} />
        <CampoData {...campo('dtRgExp')} rotulo="Data de expedição do RG *" />
      </FieldRow>
      <FieldRow minWidth={200}>
        <CampoTexto {...campo('dsRgEmissor')} rotulo="Órgão expedidor do RG *" maxLength={15} />
        <CampoTexto
          {...campo('nrTitEleitor')}
          rotulo="Título de eleitor *"
          keyboardType="number-pad"
          maxLength={20}
        />
      </FieldRow>
      <FieldRow minWidth={100}>
        <CampoTexto {...campo('nrDddFone')} rotulo="DDD *" keyboardType="phone-pad" maxLength={2} />
        <CampoTexto {...campo('nrFone')} rotulo="Telefone *" mask={mascaraTelefone} />
      </FieldRow>
      <FieldRow minWidth={100}>
        <CampoTexto {...campo('nrDddCelular')} rotulo="DDD *" keyboardType="phone-pad" maxLength={2} />
        <CampoTexto {...campo('nrCelular')} rotulo="Celular *" mask={mascaraTelefone} />
      </FieldRow>
      <CampoTexto
        {...campo('dsEmail')}
        rotulo="E-mail *"
        keyboardType="email-address"
        autoCapitalize="none"
      />
      <CampoTexto {...campo('dsProfissao')} rotulo="Profissão *" />
      <CampoSelecao {...campo('pais.escolhido')} rotulo="País *" opcoes={paises.data} />
      <FieldRow>
        {flBrasil ? (
          <CampoSelecao {...campo('dsUf')} rotulo={`Estado${marca}`} opcoes={estados.data} />
        ) : (
          <CampoTexto {...campo('dsUf')} rotulo="Estado" maxLength={2} />
        )}
        {flBrasil ? (
          <CampoSelecao
            {...campo('cdEndMunicipio')}
            rotulo="Cidade *"
            opcoes={cidades.data}
            disabled={flSemEstado}
          />
        ) : (
          <CampoTexto {...campo('cdEndMunicipio')} rotulo="Cidade *" maxLength={30} />
        )}
      </FieldRow>
      <FalhaDasCargas cargas={[paises, estados, cidades]} />
      <CampoTexto {...campo('dsEndereco')} rotulo="Endereço *" />
      <FieldRow>
        <CampoTexto {...campo('nrEnd')} rotulo="Número *" maxLength={15} />
        <CampoTexto {...campo('nrCep')} rotulo={`CEP${marca}`} mask={formatarCep} />
      </FieldRow>
      <CampoTexto {...campo('dsEndCompl')} rotulo="Complemento" />
      <CampoTexto {...campo('dsBairro')} rotulo="Bairro *" />
      <FormButton
        missingText={state.dsFalta}
        disabled={!state.flValido}
        loading={state.flSalvando}
        onPress={state.onConfirmarDadosPress}
        otherButton={
          <SharedButtonComponent mode="outlined" disabled={state.flSalvando} onPress={state.onVoltarPress}>
            Voltar
          </SharedButtonComponent>
        }>
        Confirmar dados
      </FormButton>
    </ScreenFrame>
  );
}

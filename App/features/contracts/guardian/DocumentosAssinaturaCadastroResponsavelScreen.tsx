import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {formatarCep} from '../../../core/texts/documents';
import {BotaoDoFormulario} from '../../../shared/buttons/BotaoDoFormulario';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {Tela} from '../../../shared/screens/Tela';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {CampoData} from '../forms/CampoData';
import {CampoSelecao} from '../forms/CampoSelecao';
import {CampoTexto} from '../forms/CampoTexto';
import {CargaDoFormulario} from '../forms/CargaDoFormulario';
import {FalhaDasCargas} from '../forms/FalhaDasCargas';
import {Linha} from '../../../shared/fields/Linha';
import {ateDigitos} from '../forms/valores';
import {mascaraCpf, mascaraTelefone} from './responsavel';
import {useResponsavelState} from './useResponsavelState';

const mascaraRg = ateDigitos(11);

/** The form for the legal guardian, who signs the contract of a student under 18. */
export default function DocumentosAssinaturaCadastroResponsavelScreen(
  props: ScreenProps<'DocumentosAssinaturaCadastroResponsavelScreen'>,
) {
  const {carga, campo, marca, flBrasil, flSemEstado, paises, estados, cidades, ...state} =
    useResponsavelState(props);
  if (carga.flFetching || carga.flFalhou) return <CargaDoFormulario carga={carga} />;
  return (
    <Tela>
      <SharedTituloTelaComponent
        dsTitulo="Dados do responsável"
        dsSubtitulo="Atenção! É necessário o cadastro do responsável legal, pois o aluno tem idade inferior a 18 anos. Atenção no preenchimento dos campos Nome, CPF e e-mail, pois eles serão utilizados para a assinatura digital do seu contrato."
      />
      <CampoTexto {...campo('nmComplResp')} rotulo="Nome do responsável *" />
      <Linha largura={200}>
        <CampoData {...campo('dtNasc')} rotulo="Data de nascimento *" />
        <CampoTexto {...campo('nrCpf')} rotulo="CPF *" mascara={mascaraCpf} />
      </Linha>
      <Linha largura={200}>
        <CampoTexto {...campo('nrRg')} rotulo="RG *" mascara={mascaraRg} />
        <CampoData {...campo('dtRgExp')} rotulo="Data de expedição do RG *" />
      </Linha>
      <Linha largura={200}>
        <CampoTexto {...campo('dsRgEmissor')} rotulo="Órgão expedidor do RG *" maxLength={15} />
        <CampoTexto
          {...campo('nrTitEleitor')}
          rotulo="Título de eleitor *"
          keyboardType="number-pad"
          maxLength={20}
        />
      </Linha>
      <Linha largura={100}>
        <CampoTexto {...campo('nrDddFone')} rotulo="DDD *" keyboardType="phone-pad" maxLength={2} />
        <CampoTexto {...campo('nrFone')} rotulo="Telefone *" mascara={mascaraTelefone} />
      </Linha>
      <Linha largura={100}>
        <CampoTexto {...campo('nrDddCelular')} rotulo="DDD *" keyboardType="phone-pad" maxLength={2} />
        <CampoTexto {...campo('nrCelular')} rotulo="Celular *" mascara={mascaraTelefone} />
      </Linha>
      <CampoTexto
        {...campo('dsEmail')}
        rotulo="E-mail *"
        keyboardType="email-address"
        autoCapitalize="none"
      />
      <CampoTexto {...campo('dsProfissao')} rotulo="Profissão *" />
      <CampoSelecao {...campo('pais.escolhido')} rotulo="País *" opcoes={paises.data} />
      <Linha>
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
      </Linha>
      <FalhaDasCargas cargas={[paises, estados, cidades]} />
      <CampoTexto {...campo('dsEndereco')} rotulo="Endereço *" />
      <Linha>
        <CampoTexto {...campo('nrEnd')} rotulo="Número *" maxLength={15} />
        <CampoTexto {...campo('nrCep')} rotulo={`CEP${marca}`} mascara={formatarCep} />
      </Linha>
      <CampoTexto {...campo('dsEndCompl')} rotulo="Complemento" />
      <CampoTexto {...campo('dsBairro')} rotulo="Bairro *" />
      <BotaoDoFormulario
        dsFalta={state.dsFalta}
        disabled={!state.flValido}
        loading={state.flSalvando}
        onPress={state.onConfirmarDadosPress}
        outro={
          <SharedButtonComponent mode="outlined" disabled={state.flSalvando} onPress={state.onVoltarPress}>
            Voltar
          </SharedButtonComponent>
        }>
        Confirmar dados
      </BotaoDoFormulario>
    </Tela>
  );
}

import {formatarCep} from '../../../core/texts/documents';
import {maskCpf, maskDate} from '../../../core/texts/mascaras';
import {BotaoDoFormulario} from '../../../shared/buttons/BotaoDoFormulario';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import type {Carga} from '../../../shared/screens/Carga';
import {CampoSelecao} from '../forms/CampoSelecao';
import {CampoTexto} from '../forms/CampoTexto';
import {FalhaDasCargas} from '../forms/FalhaDasCargas';
import {Linha} from '../../../shared/fields/Linha';
import {ESTADOS_CIVIS, type Opcao} from '../forms/opcoes';
import {ateDigitos} from '../forms/valores';
import {DadosConjuge} from './DadosConjuge';
import type {useFormularioDevedor} from './useFormularioDevedor';

const SEXOS = [
  {valor: 'F', rotulo: 'Feminino'},
  {valor: 'M', rotulo: 'Masculino'},
];
const mascaraRg = ateDigitos(11);
const mascaraNumero = ateDigitos(15);

interface Props {
  formulario: ReturnType<typeof useFormularioDevedor>;
  nacionalidades: Carga<Opcao[]>;
  paises: Carga<Opcao[]>;
  flSalvando: boolean;
  onAdicionarPress: () => void;
}

export function FormularioDevedor({formulario, nacionalidades, paises, flSalvando, onAdicionarPress}: Props) {
  const {campo, flBrasil, flConjuge, flEdicao, flSemPais, flSemEstado, estados, cidades} = formulario;
  const marca = flBrasil ? ' *' : '';
  return (
    <>
      <CampoTexto
        {...campo('nmDevedor')}
        rotulo="Nome *"
        placeholder="Nome do devedor solidário"
        maxLength={100}
      />
      <Linha>
        <CampoTexto
          {...campo('dtNascimento')}
          rotulo="Data de Nascimento *"
          placeholder="Data de Nascimento"
          mascara={maskDate}
        />
        <CampoSelecao {...campo('dsNacionalidade')} rotulo="Nacionalidade *" opcoes={nacionalidades.data} />
      </Linha>
      <Linha>
        <CampoTexto
          {...campo('dsEmail')}
          rotulo="E-mail *"
          placeholder="Digite o seu e-mail pessoal"
          keyboardType="email-address"
          autoCapitalize="none"
          maxLength={100}
        />
        <CampoSelecao {...campo('tpSexo')} rotulo="Sexo" opcoes={SEXOS} />
      </Linha>
      <Linha>
        <CampoSelecao {...campo('dsEstadoCivil')} rotulo="Estado Civil *" opcoes={ESTADOS_CIVIS} />
        <CampoSelecao {...campo('nmPais')} rotulo="País *" opcoes={paises.data} />
      </Linha>
      <FalhaDasCargas cargas={[nacionalidades, paises, ...(flBrasil ? [estados, cidades] : [])]} />
      <Linha>
        <CampoTexto
          {...campo('dsCpf')}
          rotulo="CPF *"
          placeholder="Informe o CPF"
          mascara={flBrasil ? maskCpf : undefined}
          maxLength={14}
          disabled={flSemPais}
        />
        <CampoTexto
          {...campo('dsRg')}
          rotulo="RG *"
          placeholder="Informe o RG"
          keyboardType="phone-pad"
          mascara={mascaraRg}
          disabled={flSemPais}
        />
      </Linha>
      <Linha largura={200}>
        <CampoTexto
          {...campo('dsOrgaoExp')}
          rotulo={`Órgão Expedidor${marca}`}
          placeholder="Órgão expedidor do RG"
          maxLength={15}
          disabled={flSemPais}
        />
        <CampoTexto
          {...campo('dsEstadoExp')}
          rotulo="Estado Expedidor (sigla)"
          placeholder="Estado expedidor do RG"
          autoCapitalize="characters"
          maxLength={3}
          disabled={flSemPais}
        />
      </Linha>
      <Linha>
        {flBrasil ? (
          <CampoSelecao {...campo('dsEstado')} rotulo="Estado (sigla) *" opcoes={estados.data} />
        ) : (
          <CampoTexto
            {...campo('dsEstado')}
            rotulo="Estado (sigla)"
            autoCapitalize="characters"
            maxLength={3}
            disabled={flSemPais}
          />
        )}
        {flBrasil ? (
          <CampoSelecao
            {...campo('dsMunicipio')}
            rotulo="Cidade *"
            opcoes={cidades.data}
            disabled={flSemEstado}
          />
        ) : (
          <CampoTexto {...campo('dsMunicipio')} rotulo="Cidade" maxLength={30} disabled={flSemPais} />
        )}
      </Linha>
      <CampoTexto
        {...campo('dsEndereco')}
        rotulo="Endereço *"
        placeholder="Informe seu endereço"
        maxLength={50}
        disabled={flSemPais}
      />
      <Linha>
        <CampoTexto
          {...campo('dsBairro')}
          rotulo="Bairro *"
          placeholder="Informe seu bairro"
          maxLength={50}
          disabled={flSemPais}
        />
        <CampoTexto
          {...campo('nrResidencia')}
          rotulo="Número *"
          placeholder="Informe o número"
          mascara={mascaraNumero}
          disabled={flSemPais}
        />
      </Linha>
      <Linha>
        <CampoTexto
          {...campo('dsCep')}
          rotulo={`CEP${marca}`}
          placeholder="Informe o CEP"
          mascara={flBrasil ? formatarCep : undefined}
          maxLength={9}
          disabled={flSemPais}
        />
        <CampoTexto
          {...campo('dsComplemento')}
          rotulo="Complemento"
          placeholder="Complemento"
          maxLength={50}
          disabled={flSemPais}
        />
      </Linha>
      {flConjuge && <DadosConjuge campo={campo} flBrasil={flBrasil} />}
      <BotaoDoFormulario
        dsFalta={formulario.dsFalta}
        disabled={!formulario.flValido}
        loading={flSalvando}
        onPress={onAdicionarPress}
        outro={
          <SharedButtonComponent mode="outlined" disabled={flSalvando} onPress={formulario.limpar}>
            Cancelar
          </SharedButtonComponent>
        }>
        {flEdicao ? 'Salvar' : 'Adicionar'}
      </BotaoDoFormulario>
    </>
  );
}

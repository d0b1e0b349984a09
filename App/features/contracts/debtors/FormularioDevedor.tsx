/*
 * Draws the form for one debtor, new or being edited. The values, the checks and the dependent
 * lists come from useFormularioDevedor through `formulario`, while the nationalities and countries
 * are loaded by the screen's state. The country steers the form: it decides which fields are open,
 * which are required, which have a mask, and whether state and city are chosen or typed. The
 * button at the end hands over to `onAdicionarPress`, which reads the record from the same hook,
 * so no data is passed back from here.
 */
import {formatarCep} from '@/core/texts/documents';
import {maskCpf, maskDate} from '@/core/texts/masks';
import {FormButton} from '@/shared/buttons/FormButton';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {FieldRow} from '@/shared/fields/FieldRow';
import type {LoadState} from '@/shared/screens/LoadState';
import {CampoSelecao} from '../forms/CampoSelecao';
import {CampoTexto} from '../forms/CampoTexto';
import {FalhaDasCargas} from '../forms/FalhaDasCargas';
import {ESTADOS_CIVIS, type Opcao} from '../forms/opcoes';
import {ateDigitos} from '../forms/valores';
import {DadosConjuge} from './DadosConjuge';
import type {useFormularioDevedor} from './useFormularioDevedor';

/**
 * `valor` is what goes into the record. A new debtor starts with 'F', and the label has no
 * asterisk because conferirDevedor does not ask for this field.
 */
const SEXOS = [
  {valor: 'F', rotulo: 'Feminino'},
  {valor: 'M', rotulo: 'Masculino'},
];
const mascaraRg = ateDigitos(11);
const mascaraNumero = ateDigitos(15);

interface Props {
  /**
   * Taken from the hook's return type, so a change there shows up here as a type error.
   */
  formulario: ReturnType<typeof useFormularioDevedor>;
  /**
   * The whole load state and not just its data, because FalhaDasCargas needs to know of a failure
   * too.
   */
  nacionalidades: LoadState<Opcao[]>;
  paises: LoadState<Opcao[]>;
  flSalvando: boolean;
  /**
   * Serves new and edited debtors alike; enviarDevedor tells them apart by their id.
   */
  onAdicionarPress: () => void;
}

/**
 * Fields whose rules depend on the country stay disabled until one is chosen, and the city in
 * Brazil also waits for a state, because its options are loaded for that state. Brazil offers
 * lists for both; elsewhere they are free text, so failed loads of states and cities are reported
 * only for Brazil. The length limits count the mask's own characters: 87013-000 needs all 9 of the
 * CEP.
 */
export function FormularioDevedor({formulario, nacionalidades, paises, flSalvando, onAdicionarPress}: Props) {
  const {campo, flBrasil, flConjuge, flEdicao, flSemPais, flSemEstado, estados, cidades} = formulario;
  // Marks the fields that are required in Brazil only, such as the CEP. It has to agree with
  // `NO_BRASIL` in devedor.ts, which does the actual check; state and city carry the asterisk in
  // their own Brazilian variants.
  const marca = flBrasil ? ' *' : '';
  // The main button stays disabled until the record is valid, and `missingText` is there to say
  // what is lacking. Cancelling is blocked during a save, so the form can't be emptied while its
  // record is on the way. Otherwise it drops the draft as well and returns to an empty new debtor,
  // also in the middle of an edit.
  return (
    <>
      <CampoTexto
        {...campo('nmDevedor')}
        rotulo="Nome *"
        placeholder="Nome do devedor solidário"
        maxLength={100}
      />
      <FieldRow>
        <CampoTexto
          {...campo('dtNascimento')}
          rotulo="Data de Nascimento *"
          placeholder="Data de Nascimento"
          mask={maskDate}
        />
        <CampoSelecao {...campo('dsNacionalidade')} rotulo="Nacionalidade *" opcoes={nacionalidades.data} />
      </FieldRow>
      <FieldRow>
        <CampoTexto
          {...campo('dsEmail')}
          rotulo="E-mail *"
          placeholder="Digite o seu e-mail pessoal"
          keyboardType="email-address"
          autoCapitalize="none"
          maxLength={100}
        />
        <CampoSelecao {...campo('tpSexo')} rotulo="Sexo" opcoes={SEXOS} />
      </FieldRow>
      <FieldRow>
        <CampoSelecao {...campo('dsEstadoCivil')} rotulo="Estado Civil *" opcoes={ESTADOS_CIVIS} />
        <CampoSelecao {...campo('nmPais')} rotulo="País *" opcoes={paises.data} />
      </FieldRow>
      <FalhaDasCargas cargas={[nacionalidades, paises, ...(flBrasil ? [estados, cidades] : [])]} />
      <FieldRow>
        <CampoTexto
          {...campo('dsCpf')}
          rotulo="CPF *"
          placeholder="Informe o CPF"
          mask={flBrasil ? maskCpf : undefined}
          maxLength={14}
          disabled={flSemPais}
        />
        <CampoTexto
          {...campo('dsRg')}
          rotulo="RG *"
          placeholder="Informe o RG"
          keyboardType="phone-pad"
          mask={mascaraRg}
          disabled={flSemPais}
        />
      </FieldRow>
      <FieldRow minWidth={200}>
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
      </FieldRow>
      <FieldRow>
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
      </FieldRow>
      <CampoTexto
        {...campo('dsEndereco')}
        rotulo="Endereço *"
        placeholder="Informe seu endereço"
        maxLength={50}
        disabled={flSemPais}
      />
      <FieldRow>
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
          mask={mascaraNumero}
          disabled={flSemPais}
        />
      </FieldRow>
      <FieldRow>
        <CampoTexto
          {...campo('dsCep')}
          rotulo={`CEP${marca}`}
          placeholder="Informe o CEP"
          mask={flBrasil ? formatarCep : undefined}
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
      </FieldRow>
      {flConjuge && <DadosConjuge campo={campo} flBrasil={flBrasil} />}
      <FormButton
        missingText={formulario.dsFalta}
        disabled={!formulario.flValido}
        loading={flSalvando}
        onPress={onAdicionarPress}
        otherButton={
          <SharedButtonComponent mode="outlined" disabled={flSalvando} onPress={formulario.limpar}>
            Cancelar
          </SharedButtonComponent>
        }>
        {flEdicao ? 'Salvar' : 'Adicionar'}
      </FormButton>
    </>
  );
}

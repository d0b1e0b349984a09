/*
 * Lays out the address fields, with the CEP first because its lookup fills in others. Text goes
 * straight into `cadastro`, except for the CEP, which passes through `onCep` to start the lookup.
 * While that runs, the fields it will overwrite are disabled or replaced by placeholders, so
 * nothing typed there gets lost. The number stays editable, as the lookup doesn't supply it, and
 * so does the CEP, where a newer entry supersedes the running lookup.
 */
import {formatarCep} from '@/core/texts/documents';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {FieldRow} from '@/shared/fields/FieldRow';
import {SharedRetanguloPlaceHolderComponent} from '@/shared/lists/SharedRetanguloPlaceHolderComponent';
import type {ValorDoCadastro} from './Cadastro';
import {CampoDoCadastro} from './CampoDoCadastro';
import {TentarNovamente} from './TentarNovamente';
import type {Endereco} from './useEndereco';

/**
 * Limits the field when the country isn't Brazil. For Brazil `formatarCep` shapes the text
 * instead, as in "87050-390".
 */
const MAIOR_CEP = 9;

export function EnderecoComponent({cadastro, endereco}: {cadastro: ValorDoCadastro; endereco: Endereco}) {
  const {isBrasil, flConsultandoCep} = endereco;
  return (
    <>
      <CampoDoCadastro
        cadastro={cadastro}
        campo="cdCep"
        rotulo="CEP"
        placeholder="Informe o CEP"
        onMudar={endereco.onCep}
        {...(isBrasil ? {mask: formatarCep} : {maxLength: MAIOR_CEP})}
      />
      {endereco.flConsultandoCepErro && (
        <TentarNovamente texto="não encontramos o CEP," onPress={endereco.repetirCep} />
      )}
      <CampoDoCadastro
        cadastro={cadastro}
        campo="dsLogradouroCompleto"
        rotulo="Endereço"
        placeholder="Informe o endereço"
        disabled={flConsultandoCep}
      />
      <FieldRow rowGap={12}>
        <CampoDoCadastro
          cadastro={cadastro}
          campo="dsComplemento"
          rotulo="Complemento"
          placeholder="Complemento"
          disabled={flConsultandoCep}
        />
        <CampoDoCadastro cadastro={cadastro} campo="dsNumero" rotulo="Número" placeholder="Número" />
      </FieldRow>
      <EstadoECidade endereco={endereco} />
      <CampoDoCadastro
        cadastro={cadastro}
        campo="nmBairro"
        rotulo="Bairro"
        placeholder="Bairro"
        disabled={flConsultandoCep}
      />
    </>
  );
}

/**
 * The menus hand back a position along with the list, and the item is taken from that list. The
 * state is passed on whole, because its name is needed too, and the city as its `idCidade`.
 */
function EstadoECidade({endereco}: {endereco: Endereco}) {
  // `nmEstado` may be known when `estados.data` doesn't contain the state. `cidade` is undefined
  // until the list for the state contains the stored city, so the menu shows no city before then.
  // Without a state, the city menu is disabled and a failed city list offers no retry.
  const {estado, nmEstado, estados, cidade, cidades, flConsultandoCep} = endereco;
  return (
    <>
      {flConsultandoCep || estados.flFetching ? (
        <SharedRetanguloPlaceHolderComponent />
      ) : (
        <CustomSelectMenu
          placeholder="Estado"
          data={estados.data}
          value={nmEstado}
          valueExtractor={item => item.nmEstado}
          labelExtractor={item => item.nmEstado}
          onChangeText={(_, posicao, lista) => endereco.onEstado(lista[posicao])}
        />
      )}
      {estados.hasFailed && (
        <TentarNovamente texto="não conseguimos consultar os estados," onPress={() => void estados.fetch()} />
      )}
      {flConsultandoCep || cidades.flFetching ? (
        <SharedRetanguloPlaceHolderComponent />
      ) : (
        <CustomSelectMenu
          placeholder="Cidade"
          disabled={!estado}
          data={cidades.data}
          value={cidade?.nmCidade}
          valueExtractor={({nmCidade}) => nmCidade}
          labelExtractor={({nmCidade}) => nmCidade}
          onChangeText={(_, posicao, lista) => endereco.onCidade(lista[posicao].idCidade)}
        />
      )}
      {estado && cidades.hasFailed && (
        <TentarNovamente texto="não conseguimos consultar as cidades," onPress={() => void cidades.fetch()} />
      )}
    </>
  );
}

/*
 * Asks for country, state and city, for any trio of fields that the caller names. In Brazil state
 * and city are chosen from lists; for another country both are typed as text into the same two
 * fields.
 */
import {FieldRow} from '@/shared/fields/FieldRow';
import type {LoadState} from '@/shared/screens/LoadState';
import {CampoSelecao} from '../forms/CampoSelecao';
import {CampoTexto} from '../forms/CampoTexto';
import {FalhaDasCargas} from '../forms/FalhaDasCargas';
import type {Opcao} from '../forms/opcoes';
import {isBrasil} from '../forms/useLugares';
import type {NomeDoCampo} from './cadastro';
import type {CadastroState} from './useAtualizarDadosState';

interface Props extends CadastroState {
  /**
   * The name of the field and its label, in the order in which `campo` takes them.
   */
  pais: [NomeDoCampo, string];
  estado: [NomeDoCampo, string];
  cidade: [NomeDoCampo, string];
  /** The labels of state and city for a country other than Brazil. */
  noExterior: [string, string];
  /**
   * Given apart from `listas`, which holds one list of cities for birth and one for residence. A
   * failure to load it is shown right below the fields, and only in Brazil, where the list is
   * used.
   */
  cidades: LoadState<Opcao[]>;
}

/** Room for the label "Estado Nascimento *" and the arrow of its list. */
const LARGURA = 200;

export function Lugar({campo, registro, listas, cidades, noExterior, ...nomes}: Props) {
  // Each pair is spread into `campo`. Abroad only the name at index 0 is used, with a label from
  // `noExterior`.
  const [pais, estado, cidade] = [nomes.pais, nomes.estado, nomes.cidade];
  return (
    <>
      <CampoSelecao {...campo(...pais)} opcoes={listas.paises.data} />
      {isBrasil(registro[pais[0]]) ? (
        <>
          <FieldRow minWidth={LARGURA}>
            <CampoSelecao {...campo(...estado)} opcoes={listas.estados.data} />
            <CampoSelecao {...campo(...cidade)} opcoes={cidades.data} />
          </FieldRow>
          <FalhaDasCargas cargas={[cidades]} />
        </>
      ) : (
        <FieldRow minWidth={LARGURA}>
          <CampoTexto {...campo(estado[0], noExterior[0])} placeholder="Estado" maxLength={50} />
          <CampoTexto {...campo(cidade[0], noExterior[1])} placeholder="Cidade" maxLength={50} />
        </FieldRow>
      )}
    </>
  );
}

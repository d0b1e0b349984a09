/*
 * The search form above the ticket list: protocol number, status, subject and a range of two days,
 * followed by the buttons to search and to clear. It is fully controlled, since the values, the
 * error flags and the actions come from the hook of the list screen, and each field reports its
 * change as a partial object that the hook merges. Filtro and Dia hold what the two menus and the
 * two date fields have in common.
 */
import {StyleSheet, View} from 'react-native';
import {Divider} from 'react-native-paper';

import type {Load} from '@/core/hooks/useLoad';
import {maskDate} from '@/core/texts/masks';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import type {ListaSaeState} from './useListaSaeScreenState';

/**
 * Picked from the return type of the hook, so renaming or retyping something there shows up here
 * as a type error.
 */
type Props = Pick<
  ListaSaeState,
  | 'status'
  | 'assuntos'
  | 'falhaDosFiltros'
  | 'campos'
  | 'mudar'
  | 'flDeInvalida'
  | 'flAteInvalida'
  | 'buscar'
  | 'limpar'
>;

/**
 * The two date flags stay together in datas. The loading state of the search button follows the
 * two filter loads, not the search itself.
 */
export function FormularioDaBusca({
  status,
  assuntos,
  falhaDosFiltros,
  campos,
  mudar,
  buscar,
  limpar,
  ...datas
}: Props) {
  return (
    <View style={styles.campos}>
      <SharedTituloTelaComponent
        dsTitulo="Pesquisar solicitação"
        dsSubtitulo="Para pesquisar uma solicitação basta inserir o código do protocolo ou utilize os filtros."
        flAdicionarPadding={false}
      />
      <CustomTextInput
        mode="outlined"
        label="Número de Protocolo"
        placeholder="Ex: 2026004712"
        keyboardType="numeric"
        value={campos.idSolicitacao}
        onChangeText={idSolicitacao => mudar({idSolicitacao})}
      />
      <Filtro
        nome="status"
        carga={status}
        escolhido={campos.status}
        onEscolher={escolhido => mudar({status: escolhido})}
      />
      <Filtro
        nome="assunto"
        carga={assuntos}
        escolhido={campos.assunto}
        onEscolher={escolhido => mudar({assunto: escolhido})}
      />
      <LoadFailure load={falhaDosFiltros} defaultFailureText="Não foi possível carregar os filtros." />
      <View style={styles.datas}>
        <Dia rotulo="Data inicial" valor={campos.de} erro={datas.flDeInvalida} onMudar={de => mudar({de})} />
        <Dia
          rotulo="Data final"
          valor={campos.ate}
          erro={datas.flAteInvalida}
          onMudar={ate => mudar({ate})}
        />
      </View>
      <Divider />
      <SharedButtonComponent loading={status.flFetching || assuntos.flFetching} onPress={buscar}>
        Pesquisar
      </SharedButtonComponent>
      <SharedButtonComponent mode="outlined" onPress={limpar}>
        Limpar
      </SharedButtonComponent>
    </View>
  );
}

interface FiltroProps<Item> {
  nome: 'status' | 'assunto';
  carga: Load<Item[]>;
  escolhido?: Item;
  onEscolher: (item: Item) => void;
}

/**
 * The first text of each pair is shown while the options load, the second once the load has ended,
 * whether it succeeded or not.
 */
const ROTULOS = {
  status: ['Carregando status...', 'Selecione um status'],
  assunto: ['Carregando assuntos...', 'Selecione um assunto'],
};

/**
 * Item is inferred from carga, so choosing a status yields a whole status object and choosing a
 * subject a whole subject object. The menu displays descricao, but the hook needs the id that
 * comes with it.
 */
function Filtro<Item extends {descricao: string}>({nome, carga, escolhido, onEscolher}: FiltroProps<Item>) {
  const {data, flFetching} = carga;
  return (
    <CustomSelectMenu
      data={data}
      placeholder={ROTULOS[nome][flFetching ? 0 : 1]}
      disabled={flFetching}
      value={escolhido?.descricao}
      labelExtractor={item => item.descricao || '-'}
      valueExtractor={item => item}
      onChangeText={onEscolher}
    />
  );
}

interface DiaProps {
  rotulo: string;
  valor?: string;
  /**
   * Decided by isDiaRecusado: "31/02/2023" is marked as soon as it is complete, "31/0" only after
   * a search with it.
   */
  erro: boolean;
  onMudar: (valor: string) => void;
}

const Dia = ({rotulo, valor, erro, onMudar}: DiaProps) => (
  <View style={styles.dia}>
    <CustomTextInput
      mode="outlined"
      label={rotulo}
      placeholder={rotulo}
      mask={maskDate}
      value={valor}
      error={erro}
      errorMessage="Data inválida"
      onChangeText={onMudar}
    />
  </View>
);

const styles = StyleSheet.create({
  campos: {gap: 12},
  datas: {flexDirection: 'row', gap: 12},
  dia: {flex: 1},
});

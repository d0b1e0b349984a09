/*
 * A menu for one required choice of the ticket form, together with the loading and failure states
 * of its options.
 */
import type {Load} from '@/core/hooks/useLoad';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';

interface Props<Item> {
  rotulo: string;
  carga: Load<Item[]>;
  escolhida?: Item;
  onEscolher: (item: Item) => void;
}

export function SelecaoDoAtendimento<Item extends {descricao: string}>({
  rotulo,
  carga,
  escolhida,
  onEscolher,
}: Props<Item>) {
  // After a failure without data, the menu is left out, as it would have nothing to offer. If a
  // reload fails but earlier options remain, they can still be chosen beside the failure message.
  const {data = [], flFetching, hasFailed} = carga;
  if (flFetching) return <SharedActivityIndicatorComponent />;
  return (
    <>
      <LoadFailure load={carga} defaultFailureText="Não foi possível carregar as informações." />
      {(!hasFailed || data.length > 0) && (
        <CustomSelectMenu
          data={data}
          placeholder={rotulo}
          value={escolhida?.descricao}
          labelExtractor={item => item.descricao || '-'}
          valueExtractor={item => item}
          onChangeText={onEscolher}
        />
      )}
    </>
  );
}

/*
 * Leads through a day's attendance for an internship: choose the place, start, finish, and finally
 * a note that all is recorded. Which step shows depends on today's attendance record and, before
 * there is one, on the chosen kind of address. The steps share the incoming props, the arrival
 * data and a way to read the day again.
 */
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {FinalizarEstagioComponent} from './FinalizarEstagioComponent';
import {IniciarEstagioComponent} from './IniciarEstagioComponent';
import type {LancarPresencaProps} from './lancarPresencaProps';
import {OndeVoceEsta} from './OndeVoceEsta';
import {isFinalizada} from './registroDePresenca';
import {useEstagioLancarPresencaComponentState} from './useEstagioLancarPresencaComponentState';

export function EstagioLancarPresencaComponent(props: LancarPresencaProps) {
  const {hoje, chegada, tipoEndereco, setTipoEndereco} = useEstagioLancarPresencaComponentState(props);
  const passo = {...props, ...chegada, relerDia: () => void hoje.fetch()};
  // Stands before the loading wrapper, so reading the day again doesn't swap the start form for a
  // placeholder. As soon as a record exists, the later steps take over.
  if (tipoEndereco && !hoje.data?.frequencia)
    return <IniciarEstagioComponent {...passo} tipoEndereco={tipoEndereco} />;
  return (
    <LoadedContent
      load={hoje}
      placeholder={<SharedListagemPlaceHolderComponent qtItens={4} />}
      defaultFailureText="Não foi possível carregar os dados da frequência.">
      {({frequencia}) => {
        // The day was read and has no record, so the place has to be chosen first.
        if (!frequencia) return <OndeVoceEsta onEscolher={setTipoEndereco} />;
        if (isFinalizada(frequencia))
          return <SemConteudoComponent texto="Tudo certo! Você já registrou as frequências para hoje." />;
        return <FinalizarEstagioComponent {...passo} frequencia={frequencia} />;
      }}
    </LoadedContent>
  );
}

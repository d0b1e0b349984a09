/*
 * Combines loading, removing and adding the course photos into one state. A removed photo is
 * hidden at once, before the server answers, and the upload hook gets the same reload function, so
 * both act on one list.
 */
import {useState} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import {useLoad} from '@/core/hooks/useLoad';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {buscarFotos, type Foto} from './buscarFotos';
import {useEnvioDeFoto} from './useEnvioDeFoto';

export function useSelfieComponentState() {
  const ava = avaApi();
  const main = mainApi();
  const {setMensagem} = useSharedMensagemModalProvider();
  const carga = useLoad(() => buscarFotos(ava, main));
  // Ids stay here after a successful removal, because the loaded list still contains the photo.
  const [removidas, setRemovidas] = useState<readonly Codigo[]>([]);
  const fotos = carga.data?.filter(
    ({ID_PLANO_DE_ESTUDO_FOTOS: id}) => id === undefined || id === null || !removidas.includes(id),
  );

  const remover = async (idPlanoDeEstudoFotos: Codigo) => {
    setRemovidas(antes => [...antes, idPlanoDeEstudoFotos]);
    const {ok, data} = await ava.deleteFotoProjetoDeVida({idPlanoDeEstudoFotos});
    // An ok answer can still report failure, with the text "false" in `msg`.
    if (ok && data?.msg !== 'false') return;
    // The server may have removed the photo although its answer got lost.
    await carga.fetch();
    // Only after the reload: if the server did remove the photo, it doesn't reappear for a moment.
    setRemovidas(antes => antes.filter(id => id !== idPlanoDeEstudoFotos));
  };

  const onRemoverPress = ({ID_PLANO_DE_ESTUDO_FOTOS: id}: Foto) =>
    setMensagem({
      flExibir: true,
      flBottomSheet: true,
      dsTitulo: 'ATENÇÃO!',
      dsMensagem: 'Deseja remover a foto?.',
      dsBotaoPrimario: 'Cancelar',
      flExibirBotaoSecundario: true,
      dsBotaoSecundario: 'Excluir',
      // Without an id, confirming does nothing.
      onBotaoSecundarioPress: () => void (id && remover(id)),
    });

  return {carga, fotos, onRemoverPress, ...useEnvioDeFoto(carga.fetch)};
}

import {useNavigation} from '@react-navigation/native';

import {useMainApi} from '../../../api/main/MainApi';
import {useLoad} from '../../../core/hooks/useLoad';
import {announceSave, useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';
import {useSend} from '../../../core/hooks/useSend';
import {replace} from '../../../core/navigation/navigate';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {buscarEscolha} from './escolha';
import type {Modulo} from './modulos';

const salva = {dsTitulo: 'Sucesso!', dsMensagem: 'As informações foram salvas!'};
const incerta = {
  dsTitulo: 'Atenção!',
  dsMensagem: 'Não foi possível confirmar a sua escolha. Confira a escolha atual antes de tentar novamente.',
};

export function useFormParticipacaoCartaviaComponentState() {
  const api = useMainApi();
  const {setMensagem} = useSharedMensagemModalProvider();
  const navigation = useNavigation();
  const carga = useLoad(() => buscarEscolha(api));
  const {send, flEnviando} = useSend(api.postEscolhaCartavia);
  useReloadAfterSave(carga);

  /** The server may have saved the choice without saying so: either way the screen that opens shows what it has. */
  async function onEnviarPress({ano, semestre}: Modulo, flImpressao: boolean) {
    const resposta = await send({nmRegra: 'CARTAVIA', flImpressao, ano, semestre});
    if (!resposta) return;
    // The sheet that holds the form may have been closed meanwhile: its screen counts.
    if (!navigation.isFocused()) return announceSave();
    setMensagem({flExibir: true, ...(resposta.ok ? salva : incerta), dsBotaoPrimario: 'Ok'});
    replace('CartaviaScreen');
  }

  return {carga, flEnviando, onEnviarPress};
}

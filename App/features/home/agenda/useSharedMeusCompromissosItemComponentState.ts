import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';

import {navigate} from '../../../core/navigation/navigate';
import {dialog} from '../../../core/platform/dialog';
import {naSessao} from '../../../core/session/naSessao';
import {toast} from '../../../shared/toasts/toast';
import {ToastUtil} from '../../../shared/toasts/ToastUtil';
import {FALHA_DISCIPLINA, useBuscarDisciplina} from '../../subjects/public/useBuscarDisciplina';
import {buscarDadosCadaItem, type Compromisso} from './compromisso';

export function useSharedMeusCompromissosItemComponentState() {
  const buscarDisciplina = useBuscarDisciplina();
  // The sheet with the item has closed when the answer comes: what counts is the screen below it.
  const navigation = useContext(NavigationContext);

  const onAcessarDisciplina = async (cdShortName: string | undefined) => {
    const isCurrent = naSessao();
    const disciplina = await buscarDisciplina(cdShortName);
    if (!isCurrent() || navigation?.isFocused() === false) return;
    if (disciplina) navigate('DisciplinaScreen', {disciplina});
    else ToastUtil.mostrar({...FALHA_DISCIPLINA, config: ToastUtil.getErrorConfig, ref: toast});
  };

  const onCardPress = (compromisso: Compromisso) => {
    const {isProvaSubstitutiva, isApresentarBotaoAgendar} = buscarDadosCadaItem(compromisso);
    if (isProvaSubstitutiva) {
      dialog.alert(
        'ATENÇÃO!',
        'Para solicitar a Prova Substitutiva, acesse o Norvel pelo navegador. No menu lateral, vá em Serviços > Solicitação de Serviços, e selecione a "Prova Substitutiva" desejada.',
      );
    } else if (!isApresentarBotaoAgendar) {
      void onAcessarDisciplina(compromisso.cdShortName);
    }
  };

  return {buscarDadosCadaItem, onCardPress};
}

/*
 * Decides what a press on a commitment's card does, from the values `buscarDadosCadaItem` derives
 * for it. A substitute exam only explains where to request it, and other items open their subject
 * by its short name.
 */
import {dialog} from '@/core/platform/dialog';
import {useAbrirDisciplina} from '@/features/subjects/public/useAbrirDisciplina';
import {buscarDadosCadaItem, type Compromisso} from './compromisso';

export function useSharedMeusCompromissosItemComponentState() {
  const {abrirPorShortname} = useAbrirDisciplina({flExigeTemplate: true});

  const onCardPress = (compromisso: Compromisso) => {
    const {isProvaSubstitutiva, isApresentarBotaoAgendar} = buscarDadosCadaItem(compromisso);
    if (isProvaSubstitutiva) {
      dialog.alert(
        'ATENÇÃO!',
        'Para solicitar a Prova Substitutiva, acesse o Norvel pelo navegador. No menu lateral, vá em Serviços > Solicitação de Serviços, e selecione a "Prova Substitutiva" desejada.',
      );
    } else if (!isApresentarBotaoAgendar) {
      // An item that shows the schedule button gets past both branches, so pressing its card does
      // nothing.
      void abrirPorShortname(compromisso.cdShortName);
    }
  };

  return {buscarDadosCadaItem, onCardPress};
}

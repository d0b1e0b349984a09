/*
 * Opens alert dialogs on request and shows alert texts and boxes of several kinds below. One state
 * value names the open dialog, so two can't be open at once.
 */
import {useState} from 'react';

import {AlertMessage} from '@/shared/alerts/AlertMessage';
import {AlertText, type AlertTextType} from '@/shared/alerts/AlertText';
import {ConfirmationMessage} from '@/shared/alerts/ConfirmationMessage';
import {
  SharedCaixaAlertaComponent,
  SharedCaixaAlertaComponentTipos,
} from '@/shared/alerts/SharedCaixaAlertaComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * Written out by hand, because a union type leaves no values at run time. A kind missing here
 * still compiles but isn't shown; a misspelt one doesn't compile.
 */
const tipos: AlertTextType[] = [
  'primary',
  'secondary',
  'success',
  'danger',
  'warning',
  'info',
  'light',
  'dark',
];

/**
 * The boxes come from the entries of SharedCaixaAlertaComponentTipos, so a new kind there appears
 * here by itself, with its key as the text.
 */
export default function AlertsPage() {
  // undefined means that no dialog is open. A dialog is mounted only while its name is set, which
  // is why visible can be passed as a constant.
  const [aberto, setAberto] = useState<'alerta' | 'pergunta' | 'aviso'>();
  // Serves confirming and cancelling alike, so confirming has no other effect here.
  const fechar = () => setAberto(undefined);
  return (
    <Pagina>
      <Exemplo titulo="Cartões">
        <SharedButtonComponent onPress={() => setAberto('alerta')}>Alerta</SharedButtonComponent>
        <SharedButtonComponent onPress={() => setAberto('pergunta')}>Confirmação</SharedButtonComponent>
        <SharedButtonComponent onPress={() => setAberto('aviso')}>Só confirmar</SharedButtonComponent>
      </Exemplo>
      {aberto === 'alerta' && (
        <AlertMessage modalVisible mensagem="Não foi possível carregar as notas." onPress={fechar} />
      )}
      {aberto === 'pergunta' && (
        <ConfirmationMessage
          visible
          mensagem="Deseja realmente excluir a participação?"
          btnCancelText="Não"
          btnConfirmText="Confirmar"
          onPressCancel={fechar}
          onPressConfirm={fechar}
        />
      )}
      {aberto === 'aviso' && (
        <ConfirmationMessage
          visible
          titulo="Sucesso"
          mensagem="Anexo removido com sucesso"
          btnConfirmText="OK"
          onPressConfirm={fechar}
          hideCancel
        />
      )}
      <Exemplo titulo="AlertText">
        {tipos.map(tipo => (
          <AlertText key={tipo} tipo={tipo} texto={`Questionário em andamento (${tipo})`} />
        ))}
      </Exemplo>
      <Exemplo titulo="SharedCaixaAlertaComponent">
        {Object.entries(SharedCaixaAlertaComponentTipos).map(([nome, tipo]) => (
          <SharedCaixaAlertaComponent key={nome} tipo={tipo} dsTexto={nome} flUsarBorda />
        ))}
        <SharedCaixaAlertaComponent dsTexto="Sem borda" />
      </Exemplo>
    </Pagina>
  );
}

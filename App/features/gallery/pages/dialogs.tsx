/*
 * Shows three buttons that each open a dialog through dialog.alert: a lone title, a question with
 * two answers, and a three-button question over a long text. The page keeps no state and the
 * button entries carry no press handlers, so an answer given in a dialog changes nothing on the
 * page.
 */
import {dialog} from '@/core/platform/dialog';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * The trailing space inside the sentence keeps the forty joined copies apart; without it each full
 * stop would touch the next copy.
 */
const long = 'Este texto é longo demais para a tela e rola dentro do diálogo. '.repeat(40);

export default function DialogsPage() {
  return (
    <Pagina>
      <Exemplo titulo="Aviso">
        <SharedButtonComponent mode="text" onPress={() => dialog.alert('Link inválido ou não suportado')}>
          Mostrar aviso
        </SharedButtonComponent>
      </Exemplo>
      <Exemplo titulo="Pergunta">
        <SharedButtonComponent
          mode="text"
          onPress={() =>
            dialog.alert(
              'Deseja minimizar?',
              'Deseja realmente minimizar o app?',
              [{text: 'Cancelar', style: 'cancel'}, {text: 'Sim, desejo'}],
              {cancelable: true},
            )
          }>
          Mostrar pergunta
        </SharedButtonComponent>
      </Exemplo>
      <Exemplo titulo="Três botões e um texto longo">
        <SharedButtonComponent
          mode="text"
          onPress={() =>
            dialog.alert('Remover o arquivo deste aparelho?', long, [
              {text: 'Cancelar', style: 'cancel'},
              {text: 'Perguntar mais tarde'},
              {text: 'Remover', style: 'destructive'},
            ])
          }>
          Mostrar texto longo
        </SharedButtonComponent>
      </Exemplo>
    </Pagina>
  );
}

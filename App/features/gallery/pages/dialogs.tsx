import {Button} from 'react-native-paper';

import {dialog} from '../../../core/platform/dialog';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

const long = 'Este texto é longo demais para a tela e rola dentro do diálogo. '.repeat(40);

export default function DialogsPage() {
  return (
    <Pagina>
      <Exemplo titulo="Aviso">
        <Button onPress={() => dialog.alert('Link inválido ou não suportado')}>Mostrar aviso</Button>
      </Exemplo>
      <Exemplo titulo="Pergunta">
        <Button
          onPress={() =>
            dialog.alert(
              'Deseja minimizar?',
              'Deseja realmente minimizar o app?',
              [{text: 'Cancelar', style: 'cancel'}, {text: 'Sim, desejo'}],
              {cancelable: true},
            )
          }>
          Mostrar pergunta
        </Button>
      </Exemplo>
      <Exemplo titulo="Três botões e um texto longo">
        <Button
          onPress={() =>
            dialog.alert('Remover o arquivo deste aparelho?', long, [
              {text: 'Cancelar', style: 'cancel'},
              {text: 'Perguntar mais tarde'},
              {text: 'Remover', style: 'destructive'},
            ])
          }>
          Mostrar texto longo
        </Button>
      </Exemplo>
    </Pagina>
  );
}

/*
 * Tries out what the page asks of the phone: its position, sharing text, saving and opening a PDF,
 * and drawing a QR code. Only the position feeds state; the other actions hand their result to
 * another app or viewer. The shared text and the QR code use the same string, so the two can be
 * compared.
 */
import {useState} from 'react';
import {Text} from 'react-native-paper';
import QRCode from 'react-native-qrcode-svg';

import {position} from '@/core/platform/phone/position';
import {share} from '@/core/platform/phone/share';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {abrirArquivo} from '@/shared/files/abrirArquivo';
import {savePdf} from '@/shared/files/saveFile';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

const CODIGO = '00020126580014br.gov.bcb.pix0136123e4567-e12b-12d1-a456-426655440000520400005303986';
const COMPROVANTE =
  '<h1>Comprovante de finalização</h1><table border="1"><tr><td>Nota</td><td>8,5</td></tr></table>';

export default function PhonePage() {
  const [lugar, setLugar] = useState('Ainda não perguntado');
  // Shows 'latitude, longitude' when a position comes back and 'Sem posição' when the answer is
  // empty. The test is on the object as a whole, so a coordinate of 0 still counts as a position.
  const localizar = async () => {
    const achada = await position.current();
    setLugar(achada ? `${achada.latitude}, ${achada.longitude}` : 'Sem posição');
  };
  // The PDF has to be saved before it can be opened, because abrirArquivo takes what savePdf
  // resolves to. If saving rejects, nothing is opened.
  const imprimir = async () =>
    abrirArquivo(await savePdf('comprovante.pdf', COMPROVANTE, {folder: 'Documents', keepOlder: true}));

  return (
    <Pagina>
      <Exemplo titulo="Posição">
        <Text testID="lugar">{lugar}</Text>
        <SharedButtonComponent onPress={localizar}>Localizar</SharedButtonComponent>
      </Exemplo>
      <Exemplo titulo="Texto para outros aplicativos">
        <SharedButtonComponent onPress={() => share.text(CODIGO, 'Código PIX para pagamento')}>
          Compartilhar
        </SharedButtonComponent>
      </Exemplo>
      <Exemplo titulo="Página em PDF, na pasta Documents">
        <SharedButtonComponent onPress={imprimir}>Imprimir</SharedButtonComponent>
      </Exemplo>
      <Exemplo titulo="Código QR">
        <QRCode value={CODIGO} size={200} quietZone={16} />
      </Exemplo>
    </Pagina>
  );
}

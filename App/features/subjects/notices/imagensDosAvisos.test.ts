/*
 * Pins down which address imagemDoAviso takes from a message. Only the first one counts, so a page
 * before a picture gives undefined, and a line break doesn't end an address, which spoils the
 * extension.
 */
import {imagemDoAviso} from './imagensDosAvisos';

test.each([
  ['<img src="https://a.b/foto.png" width="3">', 'https://a.b/foto.png'],
  ['Veja http://a.b/x.y/foto.jpeg agora, ou https://a.b/outra.png', 'http://a.b/x.y/foto.jpeg'],
  ['https://a.b/pagina.html e https://a.b/foto.png', undefined],
  ['<img src="https://a.b/DSC_0042.JPG" width="3">', 'https://a.b/DSC_0042.JPG'],
  ['<p><img src="https://a.b/foto.png"></p>', 'https://a.b/foto.png'],
  ["<img src='https://a.b/foto.png'/>", 'https://a.b/foto.png'],
  ['https://a.b/foto.png\nfim', undefined],
  ['Sem imagem.', undefined],
  [null, undefined],
])('the picture of %p is %p', (dsMensagem, dsUrl) => expect(imagemDoAviso(dsMensagem)).toBe(dsUrl));

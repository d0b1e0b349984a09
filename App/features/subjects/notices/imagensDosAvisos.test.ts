import {imagemDoAviso} from './imagensDosAvisos';

test.each([
  ['<img src="https://a.b/foto.png" width="3">', 'https://a.b/foto.png'],
  ['Veja http://a.b/x.y/foto.jpeg agora, ou https://a.b/outra.png', 'http://a.b/x.y/foto.jpeg'],
  ['https://a.b/pagina.html e https://a.b/foto.png', undefined],
  ['https://a.b/foto.PNG', undefined],
  ['<img src="https://a.b/foto.png"></p>', undefined],
  ['https://a.b/foto.png\nfim', undefined],
  ['Sem imagem.', undefined],
  [null, undefined],
])('the picture of %p is %p', (dsMensagem, dsUrl) => expect(imagemDoAviso(dsMensagem)).toBe(dsUrl));

/*
 * Feeds pairs of a file name and the beginning of its content to `fitsName`: the first table must
 * be accepted, the second refused.
 */
import {fitsName} from './fileStart';

test.each([
  ['boleto.pdf', '%PDF-1.4'],
  ['boleto.PDF', '\n\n%PDF-1.4'],
  ['aula.mp3', 'ID3'],
  ['redacao.rtf', '{\\rtf1'],
  ['notas.xls', '<html xmlns:x="urn:schemas-microsoft-com:office:excel">'],
  ['notas.xls', '<table><tr>'],
  ['pagina.html', '<!doctype html>'],
  ['index.php', '<html>'],
  ['dados.json', '{"a": 1}'],
  ['exercicio.txt', '<!DOCTYPE html>'],
])('%s may begin with %j', (name, start) => expect(fitsName(name, start)).toBe(true));

// An empty start is refused under any name. A name without an extension gets no exemption either,
// so "anexo" fails with "[]", which looks like a JSON record.
test.each([
  ['boleto.pdf', ''],
  ['boleto.pdf', 'Boleto indisponível'],
  ['boleto.pdf', '{"erro": "%"}'],
  ['aula.mp3', ''],
  ['aula.mp3', 'ï»¿\r\n<!DOCTYPE html>'],
  ['foto.jpg', '<?xml version="1.0"?>\n<!DOCTYPE html PUBLIC>'],
  ['FOTOS.ZIP', '<h1>Em manutenção</h1>'],
  ['slides.pptx', ' {"message": "Falha"}'],
  ['anexo', '[]'],
])('%s is none that begins with %j', (name, start) => expect(fitsName(name, start)).toBe(false));

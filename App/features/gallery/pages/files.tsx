/*
 * Offers a button for each way of fetching or opening a file through useDownloadState, including
 * slow, empty and failing cases. The small factories build press handlers that pass this page's
 * callbacks along, and those callbacks write their outcome into ultimo, shown at the top. Each
 * report overwrites the one before it, so only the latest is visible.
 */
import {useState} from 'react';
import {Text} from 'react-native-paper';

import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {useDownloadState} from '@/shared/files/useDownloadState';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * Swaps a final '/main' for '/files'. The $ anchors the match to the end, so a base URL that ends
 * in anything else, even '/main/', comes through unchanged.
 */
const arquivos = EnvironmentConfig.baseURL.replace(/\/main$/, '/files');

export default function FilesPage() {
  const {abrirSomenteLink, baixarAbrirArquivo, download, downloadPost, downloadSimples} = useDownloadState();
  const [ultimo, setUltimo] = useState('');
  const falha = (mensagem?: string) => setUltimo(`Falha: ${mensagem ?? 'sem texto'}`);
  // The end callback also covers failure: with a message it reports a failed end, and with none,
  // or an empty one, it reports a plain 'Fim'.
  const fim = (mensagem?: string) => setUltimo(mensagem ? `Fim com falha: ${mensagem}` : 'Fim');

  // Returns a handler instead of starting the download, so building the table below during a
  // render fetches nothing.
  const aula = (disciplina: string) => () =>
    downloadSimples(`${arquivos}/${disciplina}/aula1.mp3`, 'aula1.mp3', falha, fim, () =>
      setUltimo('Início'),
    );
  // The file name holds a colon, an ordinal sign and quotes, characters that some file systems
  // refuse.
  const abrir = (endereco: string) => () =>
    baixarAbrirArquivo({
      dsUrl: `${arquivos}/${endereco}`,
      fileName: 'plano: 1º "semestre".pdf',
      onFailure: falha,
      onEnd: fim,
    });
  const declarar = (pagina: string) => () =>
    downloadPost({
      dsUrl: `${arquivos}/formulario/${pagina}`,
      fields: {nmCurso: 'Direito & Letras', vAno: 2025},
      fileName: 'declaração.pdf',
      // A document and an HTML page arrive through separate callbacks, so the text tells which
      // kind of answer came back.
      onAnswer: () => setUltimo('Documento'),
      onHtml: () => setUltimo('Página'),
      onFailure: falha,
    });

  // Outer keys become the section titles and inner keys the button labels, and both serve as React
  // keys. The download entries pass no callbacks, so pressing them leaves ultimo untouched.
  const exemplos = {
    download: {
      Boleto: () => download(`${arquivos}/boletos/boleto.pdf`, 'pdf', false, undefined, 'boleto.pdf'),
      'Arquivo lento': () => download(`${arquivos}/casos/lento.bin`, 'bin'),
      'Arquivo que emudece': () => download(`${arquivos}/casos/calado.bin`, 'bin'),
      'Sem link': () => download('', 'pdf'),
    },
    downloadSimples: {'Aula de Cálculo': aula('calculo'), 'Aula de História': aula('historia')},
    baixarAbrirArquivo: {
      'Plano de ensino': abrir('casos/charset.pdf'),
      'Página em vez de plano': abrir('planos/plano.html'),
    },
    downloadPost: {
      Declaração: declarar('pdf'),
      'Declaração indisponível': declarar('html-charset'),
      'Declaração com erro': declarar('erro'),
      'Declaração vazia': declarar('vazio'),
    },
    abrirSomenteLink: {
      'Link proibido': () => abrirSomenteLink(' java\nscript:alert(1)', falha),
    },
  };

  return (
    <Pagina>
      <Text testID="ultimo">{ultimo || 'Nada ainda'}</Text>
      {Object.entries(exemplos).map(([operacao, botoes]) => (
        <Exemplo key={operacao} titulo={operacao}>
          {Object.entries(botoes).map(([nome, onPress]) => (
            <SharedButtonComponent key={nome} onPress={onPress}>
              {nome}
            </SharedButtonComponent>
          ))}
        </Exemplo>
      ))}
    </Pagina>
  );
}

import type {AulaSobDemanda, GrupoAulasConceituais} from '@/api/main/ensino/aulasTypes';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {linhasConceituais, linhasSobDemanda} from './linhasDeAulas';

const host = EnvironmentConfig.baseWebClassDownloadURL.replace(/\/$/, '');
const semHost = (endereco: string) => endereco.replace(host, '');

test('files of a class stand in the order audio, video, subtitle, each with its address; others have no button', () => {
  const arquivo = (extensao: string, nomeArquivo: string | null) => ({nomeArquivo, tipo: {extensao}});
  const grupo: GrupoAulasConceituais = {
    avaDownload: 12,
    cdLegenda: 'SEM3',
    arquivoItemList: [
      {
        id: 1,
        arquivoItemTipoList: [
          arquivo('VTT', null),
          arquivo('PDF', 'x.pdf'),
          arquivo('MP4', 'módulo 1/a#1.mp4'),
          arquivo('MP3', 'a.mp3'),
        ],
      },
      {id: 2, visualizado: 1},
    ],
  };
  const [primeira, segunda] = linhasConceituais([grupo]);
  expect(primeira.arquivos.map(({dsLabel, linkSecundario}) => [dsLabel, semHost(linkSecundario)])).toEqual([
    ['Áudio', '/conceituais/audio/12/a.mp3'],
    ['Vídeo', '/conceituais/video/12/módulo 1/a%231.mp4'],
    ['Legenda', ''],
  ]);
  expect(primeira).toMatchObject({legenda: 'Semana 3', flVisualizada: false});
  expect(segunda).toMatchObject({arquivos: [], flVisualizada: true});
});

const GRAVADA = {valor: 5, descricao: 'Sob demanda'};
const listAudio = [
  {idAgenda: 1, idAudioAgenda: 2, audio: 'a.mp3'},
  {idAgenda: 1, idAudioAgenda: 3, audio: 'b.mp3'},
];

test.each<[Partial<AulaSobDemanda>, object]>([
  [{status: GRAVADA, listAudio}, {arquivos: [{nmArquivo: 'a.mp3'}]}],
  [{status: {valor: 3}, listAudio}, {arquivos: [{nmArquivo: 'a.mp3'}]}],
  [{status: {valor: 4}, listAudio}, {arquivos: []}],
  [{listAudio}, {arquivos: [], titulo: ''}],
  [{dataFormatada: '09/03/2026'}, {titulo: '09/03/2026'}],
  [
    {dataFormatada: 'a definir', status: GRAVADA},
    {titulo: 'Sob demanda', legenda: 'Sob demanda'},
  ],
  [{flLiberaAcesso: 0}, {flLiberada: false}],
  [{flLiberaAcesso: null}, {flLiberada: true}],
])('the row of a transmission with %j', (aula, linha) => {
  expect(linhasSobDemanda([{id: 1, aula: 7, ...aula}])).toMatchObject([{cdAula: 7, ...linha}]);
});

import type {
  ArquivoAula,
  AulaConceitual,
  AulaSobDemanda,
  GrupoAulasConceituais,
} from '@/api/main/ensino/aulasTypes';
import type {Texto} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';
import {dateUtil} from '@/core/dates/dateUtil';
import {filePath, path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {StatusTransmissaoAula} from '@/features/player/public/StatusTransmissaoAula';
import {TipoArquivoAula} from '@/features/player/public/TipoArquivoAula';
import {toDate} from '@/shared/fields/calendarDay';
import type {ArquivoDaLinha, LinhaAula} from './LinhaAula';

const {legenda, video, audio} = TipoArquivoAula;

/** In the order in which a row shows them. */
const BOTOES = {
  MP3: {icone: 'headphones', ...audio},
  MP4: {icone: 'video', ...video},
  VTT: {icone: 'subtitles', ...legenda},
};

const host = () => raw(EnvironmentConfig.baseWebClassDownloadURL.replace(/\/+$/, ''));

export const linhasConceituais = (grupos: GrupoAulasConceituais[]): LinhaAula[] =>
  grupos.flatMap(grupo =>
    recordsOf(grupo.arquivoItemList).map(aula => ({
      cdAula: aula.id,
      cdGrupo: grupo.avaDownload,
      titulo: aula.descricaoArquivo ?? '',
      legenda: (grupo.cdLegenda ?? '').replace('SEM', 'Semana '),
      flVisualizada: aula.visualizado === 1,
      flLiberada: true,
      arquivos: arquivosDaAula(aula, grupo),
      dados: {cdTipo: 'CONCEITUAL', aula, grupo},
    })),
  );

function arquivosDaAula({arquivoItemTipoList}: AulaConceitual, {avaDownload}: GrupoAulasConceituais) {
  const arquivos = recordsOf(arquivoItemTipoList);
  return Object.entries(BOTOES).flatMap(([extensao, botao]) =>
    arquivos
      .filter(({tipo}) => tipo?.extensao === extensao)
      .map(({nomeArquivo, linkDownload, tipo}: ArquivoAula): ArquivoDaLinha => {
        const nome = nomeArquivo ? filePath(nomeArquivo) : undefined;
        return {
          icone: botao.icone,
          dsLabel: botao.dsLabel,
          nmArquivo: nomeArquivo ?? '',
          linkPrincipal: linkDownload ?? '',
          linkSecundario: path`${host()}/conceituais/${botao.cdPath}/${avaDownload}/${nome}`.text,
          dsTipo: tipo?.descricao ?? '',
        };
      }),
  );
}

export const linhasSobDemanda = (aulas: AulaSobDemanda[]): LinhaAula[] =>
  aulas.map(aula => ({
    cdAula: aula.aula,
    cdGrupo: aula.id,
    titulo: dataDaAula(aula.dataFormatada) || (aula.status?.descricao ?? ''),
    legenda: aula.status?.descricao ?? '',
    flVisualizada: aula.visualizado === 1,
    flLiberada: aula.flLiberaAcesso !== 0,
    arquivos: audioDaAula(aula),
    dados: {cdTipo: 'SOB_DEMANDA', aula, grupo: aula},
  }));

const dataDaAula = (dataFormatada: Texto | undefined) => dateUtil().ddmmyy(toDate(dataFormatada));

const COM_AUDIO: (number | undefined)[] = [
  StatusTransmissaoAula.SOB_DEMANDA,
  StatusTransmissaoAula.TRANSMITINDO_AOVIVO,
];

function audioDaAula({aula, status, listAudio}: AulaSobDemanda): ArquivoDaLinha[] {
  if (!COM_AUDIO.includes(status?.valor)) return [];
  return recordsOf(listAudio)
    .slice(0, 1)
    .map(gravacao => ({
      icone: BOTOES.MP3.icone,
      dsLabel: audio.dsLabel,
      nmArquivo: gravacao.audio ?? '',
      linkPrincipal: gravacao.linkDownload ?? '',
      linkSecundario: path`${host()}/sobdemanda/${audio.cdPath}/${aula}/${filePath(gravacao.audio ?? '')}`
        .text,
      dsTipo: audio.dsLabel,
      audio: gravacao,
    }));
}

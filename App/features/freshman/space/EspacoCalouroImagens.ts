/*
 * Builds the addresses of the pictures in this area from one base address and one folder. The
 * names are first brought to the composed form of Unicode, so that an accented letter is encoded
 * as one character however it was typed here. Then encodeURI turns a space into %20 but leaves the
 * slashes between folders alone.
 */
import type {ImageURISource} from 'react-native';

import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

// The files on the server have these names, with spaces and accents.
const imagem = (arquivo: string): ImageURISource => ({
  uri: `${EnvironmentConfig.baseNorvelStatic}/img/espaco-calouro/${encodeURI(arquivo.normalize('NFC'))}`,
});

/**
 * A function, unlike the other entries, because there is one picture for each unit: 2 gives
 * Gestao-Tempo-4-2.png.
 */
const gestaoTempo = (unidade: number) => imagem(`conteudos-pedagogicos/Gestao-Tempo-4-${unidade}.png`);

export const EspacoCalouroImagens = {
  header: imagem('header.png'),
  ambientacao: {
    boasVindas: imagem('ambientacao/Capa-BOAS-VINDAS.png'),
    mediador: imagem('ambientacao/Capa-MEDIADOR.png'),
    atendimento: imagem('ambientacao/Capa-ATENDIMENTO.png'),
  },
  pedagogico: {
    padrao: imagem('conteudos-pedagogicos/Capa-560X748-NORVEL.png'),
    gestaoTempo,
  },
  diferenciais: {
    internacionalizacao: imagem('diferenciais/Capa-Diferenciais-Internacionalização.png'),
    carteirinha: imagem('diferenciais/Capa-Diferenciais-carterinha.png'),
    carreiras: imagem('diferenciais/Capa-Diferenciais-Drovenalia Carreiras.png'),
    bibliotecaDigital: imagem('diferenciais/Capa-Diferenciais-Biblioteca.png'),
    office: imagem('diferenciais/Capa-Diferenciais-office.png'),
    monitoriaTavessa: imagem('diferenciais/Capa-Diferenciais-Monitoria Tavessa.png'),
  },
  stories: {
    boasVindasZuli: imagem('fake-stories/Capa-stories-boa-vindas-Zuli.png'),
    instagram: imagem('fake-stories/Capa-stories-instagram.png'),
  },
};

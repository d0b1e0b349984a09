/*
 * Builds a video page's address from its number and file name, on the configured host.
 */
import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

const host = raw(EnvironmentConfig.baseLinkWebClass);

export const getLinkVyra = (id: number, nmArquivo: string) =>
  path`${host}/aula/ava/aula-download/Default.aspx?id=${id}&v=${nmArquivo}&cc=0&cca=0&autoplay=0`.text;

import type {PoloCaptacao} from '@/api/gateway/captacaoTypes';
import {path, raw} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {joinPresent} from '@/core/texts/joinPresent';

export function enderecoDoPolo({dsEndereco, nmNumero, cdCep, cidade, ...polo}: PoloCaptacao): string {
  // Some answers have state and country in the study centre itself, others in its city.
  const estado = polo.estado ?? cidade?.estado;
  const pais = polo.pais ?? cidade?.pais ?? estado?.pais;
  return joinPresent(
    ', ',
    joinPresent(',', dsEndereco, nmNumero, cdCep),
    joinPresent(' - ', cidade?.nmCidade, estado?.nmEstado),
    pais?.nmPais,
  );
}

export const buscaNoMapa = (endereco: string): string =>
  path`${raw(EnvironmentConfig.urlPesquisaEndereco)}?q=${endereco}`.text;

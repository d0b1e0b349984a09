import type {PoloCaptacao} from '../../../api/gateway/captacaoTypes';
import {path, raw} from '../../../core/http/path';
import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';
import {juntar} from '../../../core/texts/juntar';

/** A study centre's address as a map search understands it. */
export function enderecoDoPolo({dsEndereco, nmNumero, cdCep, cidade, ...polo}: PoloCaptacao): string {
  // State and country stand beside the city or within it.
  const estado = polo.estado ?? cidade?.estado;
  const pais = polo.pais ?? cidade?.pais ?? estado?.pais;
  return juntar(
    ', ',
    juntar(',', dsEndereco, nmNumero, cdCep),
    juntar(' - ', cidade?.nmCidade, estado?.nmEstado),
    pais?.nmPais,
  );
}

export const buscaNoMapa = (endereco: string): string =>
  path`${raw(EnvironmentConfig.urlPesquisaEndereco)}?q=${endereco}`.text;

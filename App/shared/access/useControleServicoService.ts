import {MainApi} from '../../api/main/MainApi';
import {once} from '../../api/once';
import {keyValue} from '../../core/platform/storage/keyValue';
import type {ControleServico} from '../../core/session/types';
import {isServicoAtivo} from './isServicoAtivo';

const tpPlataforma = 'APP';
const api = once(() => MainApi.create());

const service = {
  /** Fetches the list and remembers it for the next start; nothing when that fails. */
  async buscarServicosParaStorage(): Promise<ControleServico[] | undefined> {
    const {ok, data} = await api().getControleServicoByPlataforma({tpPlataforma});
    if (!ok || !data) return undefined;
    keyValue.set('controleServicos', JSON.stringify(data)).catch(() => undefined);
    return data;
  },
  /** Asks for one switch: `entity` of the answer's data is its state. */
  buscarFlagsPorCodigo: (nmServico: string) => api().getControleServicoByName({nmServico, tpPlataforma}),
  isServicoAtivo,
};

/** The switches that the university sets for the services of the app. */
export const useControleServicoService = () => service;

import type {Codigo} from '../../../api/types';
import {operations} from '../../../core/hooks/operations';
import {saysNone} from '../../../core/http/saysNone';
import {keptForStudent} from '../../../core/session/keptForStudent';
import {naSessao} from '../../../core/session/naSessao';
import type {DadosAulaPlayer} from '../../player/public/EstadoPlayerAula';
import {useAulasSobDemandaService} from '../../player/public/useAulasSobDemandaService';
import {useAulasConceituaisService} from './useAulasConceituaisService';

export interface AulaVista {
  cdUsuario: string;
  cdTipo: DadosAulaPlayer['cdTipo'];
  cdAula: Codigo;
}

const VALIDADE = 30 * 24 * 60 * 60 * 1000;
const doAluno = keptForStudent<AulaVista>('aulasVistas', VALIDADE);

/** Nothing after a sign-out: what was to be sent would land under the next student. */
async function abrirVistas() {
  const isCurrent = naSessao();
  const vistas = await doAluno();
  return isCurrent() ? vistas : undefined;
}
type Vistas = Awaited<ReturnType<typeof doAluno>>;

const chaveDa = ({cdTipo, cdAula}: AulaVista) => `${cdTipo} ${cdAula}`;

/** Tells the university which classes were watched. Until it has heard of one, the phone remembers it. */
export function useAulasVistas() {
  const conceituais = useAulasConceituaisService();
  const sobDemanda = useAulasSobDemandaService();

  const enviar = (vistas: Vistas, aula: AulaVista) =>
    operations.join(`aula vista ${chaveDa(aula)}`, async () => {
      const {marcarAulaComoVisualizado} = aula.cdTipo === 'CONCEITUAL' ? conceituais : sobDemanda;
      const answer = await marcarAulaComoVisualizado(aula.cdUsuario, aula.cdAula);
      // One that it refuses would be refused each time.
      if (answer.ok || saysNone(answer)) await vistas.forget(chaveDa(aula));
    });

  return {
    marcarVista: async (aula: AulaVista): Promise<void> => {
      const vistas = await abrirVistas();
      if (!vistas) return;
      void vistas.keep(chaveDa(aula), aula);
      await enviar(vistas, aula);
    },
    /** Sends again what has failed: all of which the university may not know yet. */
    reenviarVistas: async (): Promise<AulaVista[]> => {
      const vistas = await abrirVistas();
      const pendentes = vistas?.all() ?? [];
      for (const aula of pendentes) void enviar(vistas!, aula);
      return pendentes;
    },
  };
}

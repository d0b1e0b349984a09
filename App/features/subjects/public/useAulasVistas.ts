import type {Codigo} from '@/api/types';
import {operations} from '@/core/hooks/operations';
import {saysNone} from '@/core/http/saysNone';
import {captureSession} from '@/core/session/captureSession';
import {keptForStudent} from '@/core/session/keptForStudent';
import type {DadosAulaPlayer} from '@/features/player/public/EstadoPlayerAula';
import {useAulasSobDemandaService} from '@/features/player/public/useAulasSobDemandaService';
import {useAulasConceituaisService} from './useAulasConceituaisService';

export interface AulaVista {
  cdUsuario: string;
  cdTipo: DadosAulaPlayer['cdTipo'];
  cdAula: Codigo;
}

const VALIDADE = 30 * 24 * 60 * 60 * 1000;
const doAluno = keptForStudent<AulaVista>('aulasVistas', VALIDADE);

/**
 * Opens the phone's record of the student's watched classes. Gives undefined if the session has changed meanwhile:
 * the classes would otherwise be reported as watched by the next student.
 */
async function abrirVistas() {
  const isCurrent = captureSession();
  const vistas = await doAluno();
  return isCurrent() ? vistas : undefined;
}
type Vistas = Awaited<ReturnType<typeof doAluno>>;

const chaveDa = ({cdTipo, cdAula}: AulaVista) => `${cdTipo} ${cdAula}`;

/**
 * Reports to the university which classes the student has watched. The phone remembers each class until its report
 * has succeeded.
 */
export function useAulasVistas() {
  const conceituais = useAulasConceituaisService();
  const sobDemanda = useAulasSobDemandaService();

  const enviar = (vistas: Vistas, aula: AulaVista) =>
    operations.join(`aula vista ${chaveDa(aula)}`, async () => {
      const {marcarAulaComoVisualizado} = aula.cdTipo === 'CONCEITUAL' ? conceituais : sobDemanda;
      const answer = await marcarAulaComoVisualizado(aula.cdUsuario, aula.cdAula);
      // A class that the server refuses is forgotten too, because the server would refuse it every time.
      if (answer.ok || saysNone(answer)) await vistas.forget(chaveDa(aula));
    });

  return {
    marcarVista: async (aula: AulaVista): Promise<void> => {
      const vistas = await abrirVistas();
      if (!vistas) return;
      void vistas.keep(chaveDa(aula), aula);
      await enviar(vistas, aula);
    },
    /**
     * Sends the failed reports again. Gives the classes in these reports, so that a list can show them as watched
     * although the university doesn't know it yet.
     */
    reenviarVistas: async (): Promise<AulaVista[]> => {
      const vistas = await abrirVistas();
      const pendentes = vistas?.all() ?? [];
      for (const aula of pendentes) void enviar(vistas!, aula);
      return pendentes;
    },
  };
}
